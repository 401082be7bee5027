// Built-in values of traps. The game goes by the building table instead.
#pragma once

#include "unmade/config/DefencePredefinedData.h"

struct TrapPredefinedData : DefencePredefinedData {
  std::vector<QELObjectID> immunityID;  // kinds that it never harms
  DESCRIBED(TrapPredefinedData)
};

struct TrapTimePredefinedData : TrapPredefinedData {
  int LastTimeDay = 0, LastTimeHour = 0, LastTimeMinute = 0;  // how long it works
  DESCRIBED(TrapTimePredefinedData)
};
