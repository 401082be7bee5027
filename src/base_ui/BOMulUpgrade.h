/*
 * Declares four independent building operations for working on several buildings together; each
 * handles its own click.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

class BOMulRotate : public BuildingOperate {
 public:
  DESCRIBED(BOMulRotate)
};

class BOMulUpgrade : public BuildingOperate {
 public:
  DESCRIBED(BOMulUpgrade)
};

class BOSelectLvVol : public BuildingOperate {
 public:
  DESCRIBED(BOSelectLvVol)
};

class BOSelectVol : public BuildingOperate {
 public:
  DESCRIBED(BOSelectVol)
};
