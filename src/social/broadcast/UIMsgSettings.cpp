#include "social/broadcast/UIMsgSettings.h"

DESCRIBE(UIMsgSettings, AUiPop) {}

DESCRIBE(UIPlayerMsgSettings, AUiPop) {}
