/*
 * Declares DarkOilFactory as a TrainingBuilding and marks it as a described type.
 */
#pragma once

#include "base/TrainingBuilding.h"

class DarkOilFactory : public TrainingBuilding {
 public:
  DESCRIBED(DarkOilFactory)
};
