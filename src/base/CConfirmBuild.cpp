#include "base/CConfirmBuild.h"

DESCRIBE(BuildSceneManager_CCResearch, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BuildSceneManager_CConfirmBuild, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BuildSceneManager_CConfirmUpgrade, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Research, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Train, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Upgrade, GemPromptBox_IConfirmUseDiamond) {}
