/*
 * Declares four confirmation prompts as sibling structs on GemPromptBox_IConfirmUseDiamond. None
 * derives from another, so behaviour common to all four has to sit in that base.
 */
#pragma once

#include "ui/GemPromptBox.h"

struct EmpireAndRankUI_CConfirmCreateEmpire : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(EmpireAndRankUI_CConfirmCreateEmpire)
};

struct EmpireAndRankUI_CConfirmDonate : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(EmpireAndRankUI_CConfirmDonate)
};

struct EmpireAndRankUI_CConfirmLevelUp : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(EmpireAndRankUI_CConfirmLevelUp)
};

struct EmpireAndRankUI_CConfirmLevelUpByRes : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(EmpireAndRankUI_CConfirmLevelUpByRes)
};
