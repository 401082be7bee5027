#include "base_ui/training/IntegratedTrainingManager.h"

DESCRIBE_ENUM(TrainingSK) { MEMBERS(); }

DESCRIBE(IntegratedTrainingManager) {}
