/*
 * Declares BOReload and BOShifter as siblings; neither derives from the other.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOReload : public BuildingOperate {
 public:
  DESCRIBED(BOReload)
};

class BOShifter : public BuildingOperate {
 public:
  DESCRIBED(BOShifter)
};
