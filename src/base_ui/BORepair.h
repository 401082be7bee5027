/*
 * Declares BORepair and BORepairAll as siblings under BuildingOperate, sharing no other base.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BORepair : public BuildingOperate {
 public:
  DESCRIBED(BORepair)
};

class BORepairAll : public BuildingOperate {
 public:
  DESCRIBED(BORepairAll)
};
