/*
 * Declares three building operations that share only their base, BuildingOperate, and do not build
 * on each other.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOAccelerate : public BuildingOperate {
 public:
  DESCRIBED(BOAccelerate)
};

class BOMoreUpgrades : public BuildingOperate {
 public:
  DESCRIBED(BOMoreUpgrades)
};

class BOSetHero : public BuildingOperate {
 public:
  DESCRIBED(BOSetHero)
};
