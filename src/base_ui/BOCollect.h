/*
 * Declares three building operations that derive separately from BuildingOperate and share no
 * other base.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOCollect : public BuildingOperate {
 public:
  DESCRIBED(BOCollect)
};

class BOGetDailyAward : public BuildingOperate {
 public:
  DESCRIBED(BOGetDailyAward)
};

class BOGetDailyIron : public BuildingOperate {
 public:
  DESCRIBED(BOGetDailyIron)
};
