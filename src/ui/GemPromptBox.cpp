#include "ui/GemPromptBox.h"

DESCRIBE(GemPromptBox, QuvUIBase) {}

DESCRIBE(GemPromptBox_ExchangeResConf) {}

DESCRIBE(GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(PayByServerInterface) {}
