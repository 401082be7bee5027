/*
 * Two records that add no fields to what DefencePredefinedData holds.
 */
#pragma once

#include "battle/defences/DefencePredefinedData.h"

struct TrapPredefinedData : DefencePredefinedData {
  DESCRIBED(TrapPredefinedData)
};

struct TrapTimePredefinedData : TrapPredefinedData {
  DESCRIBED(TrapTimePredefinedData)
};
