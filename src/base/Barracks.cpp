#include "base/Barracks.h"

DESCRIBE(Barracks, TrainingBuilding) {}
