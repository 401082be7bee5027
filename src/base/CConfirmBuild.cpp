/*
 * Defines the objects that stand behind the prompts for spending diamonds. Confirm takes no
 * arguments, so whatever an action needs is stored by the constructor when the prompt is made.
 * Building and upgrading keep the building and an idle hut and have their own payDiamondCount,
 * while the others are given a number at construction. The constructors only store what they get
 * and check nothing.
 */
#include "base/CConfirmBuild.h"

#include "base/Hut.h"
#include "base/Laboratory.h"
#include "core/PayByServerInterfaceAttribute.h"

DESCRIBE(BuildSceneManager_CConfirmBuild, GemPromptBox_IConfirmUseDiamond) {}

// Keeps the building to place together with the hut that was idle when the prompt was created.
BuildSceneManager_CConfirmBuild::BuildSceneManager_CConfirmBuild(QELBuilding* building,
                                                                 Hut* idleHut)
    : mBuilding(building), mIdleHut(idleHut) {}

void BuildSceneManager_CConfirmBuild::Confirm() { NOT_BUILT(); }

int BuildSceneManager_CConfirmBuild::payDiamondCount() const { NOT_BUILT(); }

// Carries the PayByServerInterfaceAttribute mark, as CCResearch does; the other four confirmation
// types have none.
DESCRIBE(BuildSceneManager_CConfirmUpgrade, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Takes the same pair in the same order as CConfirmBuild, but the two types are not related beyond
// their common base.
BuildSceneManager_CConfirmUpgrade::BuildSceneManager_CConfirmUpgrade(QELBuilding* building,
                                                                     Hut* idleHut)
    : mBuilding(building), mIdleHut(idleHut) {}

void BuildSceneManager_CConfirmUpgrade::Confirm() { NOT_BUILT(); }

int BuildSceneManager_CConfirmUpgrade::payDiamondCount() const { NOT_BUILT(); }

DESCRIBE(BuildSceneManager_CCResearch, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// The cost stands before the lab, and id and level after it. Both of the latter are int, so
// swapping them compiles without a warning: with 50, lab, 7, 3 the cost is 50, mId is 7 and mLevel
// is 3.
BuildSceneManager_CCResearch::BuildSceneManager_CCResearch(QELObjectID objectID, int cost,
                                                           Laboratory* lab, int id, int level)
    : mOBjectId(objectID), mCostDimond(cost), mLab(lab), mId(id), mLevel(level) {}

void BuildSceneManager_CCResearch::Confirm() { NOT_BUILT(); }

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Upgrade, GemPromptBox_IConfirmUseDiamond) {}

// The count is fixed here, so a later change of the price does not reach a prompt that already
// exists.
BuildSceneManager_CConfirmUseDiamond_Upgrade::BuildSceneManager_CConfirmUseDiamond_Upgrade(
    int count, QELBuilding* building)
    : mCount(count), mBuilding(building) {}

void BuildSceneManager_CConfirmUseDiamond_Upgrade::Confirm() { NOT_BUILT(); }

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Train, GemPromptBox_IConfirmUseDiamond) {}

BuildSceneManager_CConfirmUseDiamond_Train::BuildSceneManager_CConfirmUseDiamond_Train(
    int count, QELBuilding* building)
    : mCount(count), mBuilding(building) {}

void BuildSceneManager_CConfirmUseDiamond_Train::Confirm() { NOT_BUILT(); }

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Research, GemPromptBox_IConfirmUseDiamond) {}

// The laboratory is stored as mBuilding, the member name used by the upgrade and train variants,
// and not as mLab as in CCResearch.
BuildSceneManager_CConfirmUseDiamond_Research::BuildSceneManager_CConfirmUseDiamond_Research(
    int count, Laboratory* lab)
    : mCount(count), mBuilding(lab) {}

void BuildSceneManager_CConfirmUseDiamond_Research::Confirm() { NOT_BUILT(); }
