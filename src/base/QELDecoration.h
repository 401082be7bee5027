#pragma once

#include "game/QELBuilding.h"

class QELDecoration : public QELBuilding {
 public:
  DESCRIBED(QELDecoration)
};
