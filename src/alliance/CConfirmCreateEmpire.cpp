#include "alliance/CConfirmCreateEmpire.h"

DESCRIBE(EmpireAndRankUI_CConfirmCreateEmpire, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(EmpireAndRankUI_CConfirmDonate, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(EmpireAndRankUI_CConfirmLevelUp, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(EmpireAndRankUI_CConfirmLevelUpByRes, GemPromptBox_IConfirmUseDiamond) {}
