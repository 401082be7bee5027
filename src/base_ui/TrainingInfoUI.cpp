#include "base_ui/TrainingInfoUI.h"

DESCRIBE(TrainingInfoMessage, Component) {}

DESCRIBE(TrainingInfoUI, Component) {}
