/*
 * Turns touch events into calls of OnCardClick. The handlers leave their news in mState, and
 * onFrame acts on it, once per frame at most. The card is also kept registered with one observer
 * proxy at a time.
 */
#include "base_ui/shared_training/ACustomCard.h"

#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"

namespace QuvUI {

DESCRIBE(ITouchListener) {}

DESCRIBE(ACustomCard, Component, Gof::IQelObserver) {
  PARTS(multiThreshold, multiPressTime);
  HANDLERS(OnPress, OnDrag, OnClick);
}

void ACustomCard::SetObserver(const std::shared_ptr<Gof::QelObserverProxy>& proxy) {
  ClearObserver();
  mProxy = proxy;
  if (mProxy) mProxy->AddObserver(this);
}

void ACustomCard::ClearObserver() {
  if (mProxy) mProxy->RemoveObserver(this);
  mProxy = nullptr;
}

// The proxy was given a bare pointer to this card, so the card has to sign off before it is gone.
void ACustomCard::onDestroy() { ClearObserver(); }

void ACustomCard::onFrame() {
  if (mState == TouchSK::Click) {
    mState = TouchSK::Done;
    OnCardClick();
    return;
  }
  if (mState != TouchSK::Pressed && mState != TouchSK::Continues) return;
  mElapseTime += Clock::frameTime();
  if (mElapseTime <= (mState == TouchSK::Pressed ? multiThreshold : multiPressTime)) return;
  // Time beyond multiPressTime is carried over, so repeats do not drift: 1.02 seconds leave 0.02
  // for the next round.
  mElapseTime = mState == TouchSK::Pressed ? 0 : mElapseTime - multiPressTime;
  mState = TouchSK::Continues;
  OnCardClick();
}

void ACustomCard::OnPress(bool isDown) {
  mElapseTime = 0;
  mState = isDown ? TouchSK::Pressed : TouchSK::Done;
}

// Nobody holds a card down without moving a little.
void ACustomCard::OnDrag(Vec2 /*pixels*/) {
  const UiTouch* const touch = UiCamera::currentTouch();
  if (!touch || touch->moved) mState = TouchSK::Dragging;
}

void ACustomCard::OnClick() { mState = TouchSK::Click; }

DESCRIBE_ENUM(ACustomCard::TouchSK) { MEMBERS(None, Pressed, Continues, Dragging, Click, Done); }

}  // namespace QuvUI
