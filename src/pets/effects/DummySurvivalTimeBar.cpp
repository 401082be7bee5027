/*
 * Counts the time since Init, shows the part that is left on a slider, and clears itself once the
 * duration has passed.
 */
#include "pets/effects/DummySurvivalTimeBar.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Slider.h"
#include "ui/above_objects/ObjectUI.h"

namespace QelPet {

DESCRIBE(DummySurvivalTimeBar, QELObjectUI) {}

void DummySurvivalTimeBar::onFrame() {
  QELObjectUI::onFrame();
  mElpaseTime += Clock::frameTime();
  if (mElpaseTime > mDuration) Clear();
  // After 1 of 4 seconds this is 1 - 0.25 = 0.75. Past the end, Clear has just dropped mSlider, so
  // no value below 0 is set.
  if (mSlider) mSlider->value(1 - mElpaseTime / mDuration);
}

void DummySurvivalTimeBar::Clear() {
  QELObjectUI::Clear();
  mSlider = nullptr;
}

void DummySurvivalTimeBar::Init(float yOffset, float duration) {
  mYOffset = yOffset;
  mDuration = duration;
  mElpaseTime = 0;
  mActiveNextFrame = true;
  if (!mObjectUI) InitObjectUI(ObjectUIType::DummySurvivalTime);
  if (!mSlider && mObjectUI && mObjectUI->ui) mSlider = mObjectUI->ui->firstBelow<Slider>(true);
}

}  // namespace QelPet
