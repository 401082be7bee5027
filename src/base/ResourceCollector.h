/*
 * Declares the collector base class, itself derived from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

class ResourceCollector : public QELBuilding {
 public:
  DESCRIBED(ResourceCollector)
};
