#pragma once

#include "base_ui/BuildingOperate.h"

class BORequestArmy : public BuildingOperate {
 public:
  DESCRIBED(BORequestArmy)
};
