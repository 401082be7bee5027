/*
 * Moves and fades a building's button between a low and a high position. Init binds the building
 * and puts the button low and invisible, Play sets a delay and a target, and onLateFrame waits,
 * moves and finally calls OnOperateFlyEnd. Init has to come first, because the movement reads its
 * settings from the CommomUI found there.
 */
#include "base_ui/building_buttons/BuildingOperate.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Widget.h"
#include "game/buildings/QELBuilding.h"
#include "ui/hud/CommomUI.h"

DESCRIBE(BuildingOperate, Component) {
  PARTS(eType);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BuildingOperate::Init(QELBuilding* building) {
  mBuilding = building;
  // Done on the first Init only; widgets added below the node later are not in the list and do not
  // fade.
  if (!mCommonUI) {
    for (Widget* widget : node().allBelow<Widget>(true)) mWidgets.push_back(widget);
    mCommonUI = node().nearestAbove<CommomUI>();
    mCollider = get<BoxCollider>();
  }
  for (const Ref<Widget>& widget : mWidgets) widget->alpha(0);
  const Vec3 place = node().localPosition();
  node().localPosition({place.x, mCommonUI->m_BOLowPosition, place.z});
}

void BuildingOperate::Play(float waitDur, float targetValue) {
  mWaitingDuration = waitDur;
  mCachedTargetValue = targetValue;
  mPlay = true;
  // Takes no clicks in flight; OnOperateFlyEnd switches the collider on again, so an override has
  // to see to that too.
  if (mCollider) mCollider->enabled(false);
}

void BuildingOperate::Reset() { mCurrentValue = mTargetValue = 0; }

void BuildingOperate::onLateFrame() {
  if (!mPlay) return;
  if (mWaitingDuration >= 0) {
    mWaitingDuration -= Clock::frameTime();
    if (mWaitingDuration < 0) mTargetValue = mCachedTargetValue;
  } else if (mCurrentValue == mTargetValue) {
    // Cleared before the call, so that a Play started from OnOperateFlyEnd is not cancelled.
    mPlay = false;
    return OnOperateFlyEnd();
  }
  if (mCurrentValue == mTargetValue) return;
  const CommomUI& hud = *mCommonUI;
  const float step = hud.m_BOFlyDeltaValue * Clock::frameTime();
  // The clamp cuts the last step to what is left: at 0.75 with target 1 and step 0.5 it adds 0.25,
  // so the value does not overshoot and the test for the end can succeed.
  mCurrentValue += num::clamp(mTargetValue - mCurrentValue, -step, step);
  const Vec3 place = node().localPosition();
  const float way = hud.m_BOAnimationCurve.at(mCurrentValue);
  node().localPosition(
      {place.x, hud.m_BOLowPosition + way * (hud.m_BOHighPosition - hud.m_BOLowPosition), place.z});
  const float alpha = hud.m_BOAlphaAnimationCurve.at(mCurrentValue);
  for (const Ref<Widget>& widget : mWidgets) widget->alpha(alpha);
}

void BuildingOperate::OnOperateFlyEnd() {
  if (mCollider) mCollider->enabled(true);
  mCommonUI->OnOperateFlyEnd(this, mTargetValue);
}
