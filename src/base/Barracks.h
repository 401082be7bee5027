/*
 * Declares Barracks as a TrainingBuilding and marks it as a described type.
 */
#pragma once

#include "base/TrainingBuilding.h"

class Barracks : public TrainingBuilding {
 public:
  DESCRIBED(Barracks)
};
