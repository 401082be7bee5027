/*
 * Declares the operation with its server event nested inside and its config row outside.
 */
#pragma once

#include "base_ui/BuildingOperate.h"
#include "net/ZVSnsEvent.h"

/* Declared ahead because the alias in the class needs the name before the definition below. */
struct BOClearArmy_EmpireAccConf;

class BOClearArmy : public BuildingOperate {
 public:
  using EmpireAccConf = BOClearArmy_EmpireAccConf;
  struct UseAccSupportEvent : ZVSnsEvent {
    DESCRIBED(UseAccSupportEvent)
  };
  DESCRIBED(BOClearArmy)
};

struct BOClearArmy_EmpireAccConf {
  DESCRIBED(BOClearArmy_EmpireAccConf)
};
