/*
 * Shows a hero's picture, progress and remaining time above a building. Init does nothing unless
 * the home scene is the active one; it stores the times, requests the interface if there is none
 * yet and looks up its parts. From then on onFrame works out the time left from the server's
 * clock. Clear drops the parts, so that a later Init looks them up anew.
 */
#include "unmade/ui/above_objects/CallBar.h"

#include "base/scene/BuildSceneManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(CallBar, QELObjectUI) {}

void CallBar::Init(float yOffset, int callEndTime, int callTime, int objectID) {
  const QELCamera* const view = QELCamera::instance();
  const Ref<BuildSceneManager> home = view ? view->buildSceneManager() : nullptr;
  if (!home || view->activeSceneManager().get() != home.get()) return;
  mYOffset = yOffset;
  mTotalTime = callTime;
  mEndTime = callEndTime;
  if (!mObjectUI) InitObjectUI(ObjectUIType::CallBar);
  mActiveNextFrame = true;
  if (!mObjectUI) return;
  if (!mIcon) mIcon = mObjectUI->ui->find<Image>("IconRoot/Icon");
  if (!mSlider) mSlider = mObjectUI->ui->find<Slider>("Progress Bar");
  if (!mTime) mTime = mObjectUI->ui->find<Label>("Time");
  const auto hero = Conf::HeroConfManager::Instance()->GetData(QELObjectID(objectID));
  if (!mIcon || !hero) return;
  mIcon->picture(hero->name);
  mIcon->naturalSize();
}

std::string CallBar::timeText() const { return mTime ? mTime->text() : ""; }

void CallBar::onFrame() {
  QELObjectUI::onFrame();
  if (!mObjectUI) return;
  mLeftTime = mEndTime - serverNow();
  // With 15 of 60 seconds left the bar stands at 1 - 15 / 60 = 0.75. A total of 0 counts as
  // finished, which also avoids a division by zero.
  if (mSlider) mSlider->value(mTotalTime > 0 ? 1 - float(mLeftTime) / float(mTotalTime) : 1);
  if (mTime) mTime->text(QELUtility::ConvertToString(mLeftTime));
}

void CallBar::Clear() {
  QELObjectUI::Clear();
  mIcon = nullptr;
  mSlider = nullptr;
  mTime = nullptr;
}
