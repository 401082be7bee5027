/*
 * Derives a building type from QELBuilding and adds its description.
 */
#pragma once

#include "game/QELBuilding.h"

class RallyPoint : public QELBuilding {
 public:
  DESCRIBED(RallyPoint)
};
