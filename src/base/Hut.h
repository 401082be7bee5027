/*
 * Declares a single building class derived directly from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class Hut : public QELBuilding {
 public:
  DESCRIBED(Hut)
};
