// What the home base does once the player has agreed to spend gems.
#pragma once

#include "ui/dialogs/GemPromptBox.h"

class Hut;
class Laboratory;
class QELBuilding;

// Pays for a building that has been placed but not yet confirmed. It stores no price:
// payDiamondCount asks the building, so it must not be called once mBuilding is empty.
struct BuildSceneManager_CConfirmBuild : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CConfirmBuild(QELBuilding* building, Hut* idleHut);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override;

 private:
  Ref<QELBuilding> mBuilding;
  Ref<Hut> mIdleHut;  // none for what needs no builder
  DESCRIBED(BuildSceneManager_CConfirmBuild)
};

// Pays for the next level of a standing building. The price comes from the building at each call,
// as for a new one, but Confirm checks stillNeeded itself before it does anything.
struct BuildSceneManager_CConfirmUpgrade : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CConfirmUpgrade(QELBuilding* building, Hut* idleHut);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override;

 private:
  Ref<QELBuilding> mBuilding;
  Ref<Hut> mIdleHut;
  DESCRIBED(BuildSceneManager_CConfirmUpgrade)
};

// Starts a research for gems. Price and level are fixed when the object is made and aren't looked
// up again.
struct BuildSceneManager_CCResearch : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CCResearch(QELObjectID objectID, int cost, Laboratory* lab, int id, int level);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override { return mCostDimond; }

 private:
  QELObjectID mOBjectId;
  int mCostDimond;
  // Tests as false once the laboratory is gone, which is what stillNeeded looks at first.
  Ref<Laboratory> mLab;
  int mId;     // in the tables
  int mLevel;  // so far
  DESCRIBED(BuildSceneManager_CCResearch)
};

// The next three finish at once what is under way.
struct BuildSceneManager_CConfirmUseDiamond_Upgrade : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CConfirmUseDiamond_Upgrade(int count, QELBuilding* building);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override { return mCount; }

 private:
  // The price at the moment of asking. It doesn't fall while the upgrade runs on behind the
  // prompt, so the player pays what was shown.
  int mCount;
  Ref<QELBuilding> mBuilding;
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Upgrade)
};

// Finishes a training queue. Its stillNeeded depends on the kind of building and on whether the
// queues are shared.
struct BuildSceneManager_CConfirmUseDiamond_Train : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CConfirmUseDiamond_Train(int count, QELBuilding* building);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override { return mCount; }

 private:
  int mCount;
  Ref<QELBuilding> mBuilding;  // trains troops or spells
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Train)
};

struct BuildSceneManager_CConfirmUseDiamond_Research : GemPromptBox_IConfirmUseDiamond {
  BuildSceneManager_CConfirmUseDiamond_Research(int count, Laboratory* lab);
  void Confirm() override;
  bool stillNeeded() const override;
  int payDiamondCount() const override { return mCount; }

 private:
  int mCount;
  // Typed as a laboratory, since the research it finishes is known only there.
  Ref<Laboratory> mBuilding;
  DESCRIBED(BuildSceneManager_CConfirmUseDiamond_Research)
};
