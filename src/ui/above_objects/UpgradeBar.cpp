/*
 * Counts a build or upgrade down to an end in server time and then calls CompleteUpgrade on the
 * building of the same object. Init works only in the base scene; onFrame refreshes bar and text
 * while widgets are held.
 */
#include "ui/above_objects/UpgradeBar.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(UpgradeBar, QELObjectUI) {}

void UpgradeBar::Init(float yOffset, int endTime, int totalTime) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!dynamic_cast<BuildSceneManager*>(scene.get())) return;
  mYOffset = yOffset;
  mTotalTime = totalTime;
  mEndTime = endTime;
  if (!mObjectUI) InitObjectUI(ObjectUIType::UpgradeBar);
  mActiveNextFrame = true;
  // An Init while the bar is running changes the times and the offset but keeps the parts already
  // found.
  if (!mObjectUI || mSlider) return;
  mSlider = mObjectUI->ui->find<Slider>("Progress Bar");
  mTime = mObjectUI->ui->find<Label>("Time");
}

void UpgradeBar::onFrame() {
  QELObjectUI::onFrame();
  StayBelowHud();
  if (!mObjectUI) return;
  mLeftTime = mEndTime - serverNow();
  const float share = static_cast<float>(mLeftTime) / static_cast<float>(mTotalTime);
  // With 75 of 300 seconds left the bar stands at 0.75. For a total of 0 the share is not used and
  // the bar is full.
  mSlider->value(mTotalTime > 0 ? 1 - share : 1);
  mTime->text(QELUtility::ConvertToString(mLeftTime));
  if (mLeftTime >= 1) return;
  // Keeps leftTime from returning a negative number once the end has passed.
  mLeftTime = 0;
  Ref(get<QELBuilding>())->CompleteUpgrade();
}

void UpgradeBar::Clear() {
  QELObjectUI::Clear();
  mSlider = nullptr;
  mTime = nullptr;
}
