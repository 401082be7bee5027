#include "game/TrainingBar.h"

DESCRIBE(TrainingBar, QELObjectUI) {}
