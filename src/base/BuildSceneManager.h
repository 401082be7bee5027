/*
 * Declares BuildSceneManager on top of LowLimitSceneManager and gives the confirmation types short
 * names inside the class.
 */
#pragma once

#include "game/LowLimitSceneManager.h"

/* C++ cannot forward declare a class nested in another that is not yet defined, so these are
   top-level types with a prefix. The aliases in the class work on incomplete types, but code that
   creates one of them must include base/CConfirmBuild.h. */
struct BuildSceneManager_CCResearch;
struct BuildSceneManager_CConfirmBuild;
struct BuildSceneManager_CConfirmUpgrade;
struct BuildSceneManager_CConfirmUseDiamond_Research;
struct BuildSceneManager_CConfirmUseDiamond_Train;
struct BuildSceneManager_CConfirmUseDiamond_Upgrade;

class BuildSceneManager : public LowLimitSceneManager {
 public:
  using CCResearch = BuildSceneManager_CCResearch;
  using CConfirmBuild = BuildSceneManager_CConfirmBuild;
  using CConfirmUpgrade = BuildSceneManager_CConfirmUpgrade;
  using CConfirmUseDiamond_Research = BuildSceneManager_CConfirmUseDiamond_Research;
  using CConfirmUseDiamond_Train = BuildSceneManager_CConfirmUseDiamond_Train;
  using CConfirmUseDiamond_Upgrade = BuildSceneManager_CConfirmUseDiamond_Upgrade;
  DESCRIBED(BuildSceneManager)
};
