#include "base_ui/TrainingUI.h"

DESCRIBE(TrainingUI, QuvUIBase) {}

DESCRIBE_ENUM(TrainingUI::ContinuesTapMode) { MEMBERS(); }

DESCRIBE(TrainingUI::ContinuesTap) {}

DESCRIBE(TrainingUI_TrainingCardConf) {}

DESCRIBE(TrainingUI_UseAccTrainingEvent, ZVSnsEvent) {}

DESCRIBE(TrainingUI_UseAccTrainingEvent_ServerData) {}
