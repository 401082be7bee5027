#include "base/TrainingBuilding.h"

DESCRIBE_ENUM(TrainingBuilding_TrainState) { MEMBERS(); }

DESCRIBE(TrainingBuilding, QELBuilding) {}
