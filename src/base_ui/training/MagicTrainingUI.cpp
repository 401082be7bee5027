#include "base_ui/training/MagicTrainingUI.h"

DESCRIBE_ENUM(ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(ContinuesTap) {}

DESCRIBE(MagicTrainingUI, QuvUIBase) {}
