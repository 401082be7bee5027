/*
 * Counts a research down against server time and calls CompleteResearch on the Laboratory of the
 * same object when no time is left. Init takes the widgets and looks up their parts, onFrame
 * refreshes them, and Clear lets go of both.
 */
#include "ui/above_objects/ResearchBar.h"

#include "base/scene/BuildSceneManager.h"
#include "base/training/Laboratory.h"
#include "base_ui/research/ResearchUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(ResearchBar, QELObjectUI) {}

void ResearchBar::Init(float yOffset, int researchEndTime, int researchTime, int objectID) {
  if (!QELCamera::ActiveScene<BuildSceneManager>()) return;
  mYOffset = yOffset;
  mTotalTime = researchTime;
  mEndTime = researchEndTime;
  if (!mObjectUI) InitObjectUI(ObjectUIType::ResearchBar);
  if (!mObjectUI) return;
  mActiveNextFrame = true;
  // The slider stands for all three parts: they are found together here and dropped together in
  // Clear.
  if (!mSlider) {
    mIcon = mObjectUI->ui->find<Image>("IconRoot/Icon");
    mSlider = mObjectUI->ui->find<Slider>("Progress Bar");
    mTime = mObjectUI->ui->find<Label>("Time");
  }
  mIcon->picture(researchName(objectID));
  mIcon->naturalSize();
}

std::string ResearchBar::timeText() const { return mTime ? mTime->text() : ""; }

void ResearchBar::onFrame() {
  QELObjectUI::onFrame();
  // Must follow the base class's onFrame, which sets the position that this corrects.
  StayBelowHud();
  if (!mObjectUI) return;
  mLeftTime = mEndTime - serverNow();
  // With 50 of 200 seconds left the bar stands at 0.75; a total of 0 gives a full bar.
  mSlider->value(mTotalTime > 0 ? 1 - float(mLeftTime) / float(mTotalTime) : 1);
  mTime->text(QELUtility::ConvertToString(mLeftTime));
  if (mLeftTime <= 0) Ref(get<Laboratory>())->CompleteResearch();
}

void ResearchBar::Clear() {
  QELObjectUI::Clear();
  mSlider = nullptr;
  mTime = nullptr;
  mIcon = nullptr;
}
