/*
 * Fills the widgets of the TrainingBar kind with a picture, a share and a free text where the time
 * would stand. Init does not set mActiveNextFrame, so newly taken widgets stay hidden until Show.
 */
#include "ui/above_objects/UIExpBar.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(UIExpBar, QELObjectUI) {}

void UIExpBar::Clear() {
  QELObjectUI::Clear();
  mIcon = nullptr;
  mSlider = nullptr;
  mTxtDesc = nullptr;
}

void UIExpBar::Init(float yOffset, int curExp, int totalExp, const std::string& spriteName,
                    const std::string& desc) {
  mYOffset = yOffset;
  if (!mObjectUI) InitObjectUI(ObjectUIType::TrainingBar);
  if (!mObjectUI) return;
  if (!mSlider) {
    mIcon = mObjectUI->ui->find<Image>("IconRoot/Icon");
    mSlider = mObjectUI->ui->find<Slider>("Progress Bar");
    mTxtDesc = mObjectUI->ui->find<Label>("Time");
  }
  mIcon->picture(spriteName);
  mIcon->naturalSize();
  // 30 of 120 gives 0.25; a total below 1 gives 0.01 and avoids a division by zero.
  mSlider->value(totalExp < 1 ? 0.01f : float(curExp) / float(totalExp));
  if (mTxtDesc) mTxtDesc->text(desc);
}
