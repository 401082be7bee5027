#include "base/DarkOilFactory.h"

DESCRIBE(DarkOilFactory, TrainingBuilding) {}
