/*
 * Declares the six diamond confirmation types that BuildSceneManager exposes under short names.
 * They all derive directly from GemPromptBox_IConfirmUseDiamond, so a prompt can handle them
 * through that one interface, and none of them builds on another.
 */
#pragma once

#include "ui/GemPromptBox.h"

struct BuildSceneManager_CCResearch : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CCResearch)
};

struct BuildSceneManager_CConfirmBuild : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CConfirmBuild)
};

struct BuildSceneManager_CConfirmUpgrade : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CConfirmUpgrade)
};

struct BuildSceneManager_CConfirmUseDiamond_Research : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Research)
};

struct BuildSceneManager_CConfirmUseDiamond_Train : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Train)
};

struct BuildSceneManager_CConfirmUseDiamond_Upgrade : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Upgrade)
};
