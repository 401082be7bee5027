/*
 * Shows what a building trains and calls CompleteTrain when the time is up. Init and ReinitEndTime
 * set start and end by server time; onFrame works out the time left from these and the building's
 * CurAccRatio, and the getters read what it stored last.
 */
#include "ui/above_objects/TrainingBar.h"

#include "base/scene/BuildSceneManager.h"
#include "base/training/TrainingBuilding.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(TrainingBar, QELObjectUI) {}

void TrainingBar::Init(float yOffset, int leftTime, int trainTime, int objectID) {
  // The configured name of the unit serves as the name of its picture; without a configuration it
  // is empty.
  const auto conf = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(objectID));
  Init(yOffset, leftTime, trainTime, conf ? conf->name : "");
}

void TrainingBar::Init(float yOffset, int leftTime, int trainTime, const std::string& icon) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!dynamic_cast<BuildSceneManager*>(scene.get())) return;
  mYOffset = yOffset;
  mTotalTime = trainTime;
  ReinitEndTime(leftTime);
  mBuilding = get<QELBuilding>();
  if (!mObjectUI) InitObjectUI(ObjectUIType::TrainingBar);
  if (!mObjectUI) return;
  mActiveNextFrame = true;
  if (!mSlider) {
    mIcon = mObjectUI->ui->find<Image>("IconRoot/Icon");
    mSlider = mObjectUI->ui->find<Slider>("Progress Bar");
    mTime = mObjectUI->ui->find<Label>("Time");
  }
  mIcon->picture(icon);
  mIcon->naturalSize();
}

// Moves the start to now. This matters when the ratio changes, since onFrame applies the current
// ratio to all the time since the start: going from 1 to 2 after 20 of 100 seconds would otherwise
// make the time left jump from 80 to 60.
void TrainingBar::ReinitEndTime(int leftTime) {
  mStartTime = serverNow();
  mEndTime = mStartTime + leftTime;
}

float TrainingBar::sliderValue() const { return mSlider ? mSlider->value() : 0; }

std::string TrainingBar::timeText() const { return mTime ? mTime->text() : ""; }

void TrainingBar::onFrame() {
  QELObjectUI::onFrame();
  StayBelowHud();
  if (!mObjectUI) return;
  const int elapsed = serverNow() - mStartTime;
  // With 100 seconds to go at the start, a ratio of 2 and 20 seconds elapsed, 60 are left.
  mLeftTime = mEndTime - mStartTime - mBuilding->CurAccRatio() * elapsed;
  mSlider->value(mTotalTime > 0 ? 1 - static_cast<float>(mLeftTime) / float(mTotalTime) : 1);
  mTime->text(QELUtility::ConvertToString(mLeftTime));
  if (mLeftTime > 0) return;
  // The time may have run past the end; with 0 here trainedTime returns exactly the total.
  mLeftTime = 0;
  if (auto* school = get<TrainingBuilding>()) school->CompleteTrain();
}

void TrainingBar::Clear() {
  QELObjectUI::Clear();
  mSlider = nullptr;
  mTime = nullptr;
  mIcon = nullptr;
}
