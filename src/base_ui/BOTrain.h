/*
 * Declares BOMagicTrain, BOResearch and BOTrain, each deriving directly from BuildingOperate.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOMagicTrain : public BuildingOperate {
 public:
  DESCRIBED(BOMagicTrain)
};

class BOResearch : public BuildingOperate {
 public:
  DESCRIBED(BOResearch)
};

class BOTrain : public BuildingOperate {
 public:
  DESCRIBED(BOTrain)
};
