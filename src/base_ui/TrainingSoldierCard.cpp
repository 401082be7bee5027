#include "base_ui/TrainingSoldierCard.h"

DESCRIBE(TrainingMagicCard, Component) {}

DESCRIBE(TrainingSoldierCard, Component) {}
