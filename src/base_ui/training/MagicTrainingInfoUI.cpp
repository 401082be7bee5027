#include "base_ui/training/MagicTrainingInfoUI.h"

DESCRIBE(MagicTrainingInfoUI, Component) {}
