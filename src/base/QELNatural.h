#pragma once

#include "game/QELBuilding.h"

class QELNatural : public QELBuilding {
 public:
  DESCRIBED(QELNatural)
};
