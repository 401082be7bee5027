#pragma once

#include "game/QELBuilding.h"

class Defence : public QELBuilding {
 public:
  DESCRIBED(Defence)
};
