/*
 * Declares the storage base class and three kinds derived directly from it.
 */
#pragma once

#include "game/QELBuilding.h"

class ResourceGarage : public QELBuilding {
 public:
  DESCRIBED(ResourceGarage)
};

class Barn : public ResourceGarage {
 public:
  DESCRIBED(Barn)
};

class GoldStorage : public ResourceGarage {
 public:
  DESCRIBED(GoldStorage)
};

class IronStorage : public ResourceGarage {
 public:
  DESCRIBED(IronStorage)
};
