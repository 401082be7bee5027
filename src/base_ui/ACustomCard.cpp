/*
 * Describes a card component that is also a Gof::IQelObserver: its two settings for multiple
 * presses are listed as parts, and press, drag and click as handlers, next to the states of a
 * touch.
 */
#include "base_ui/ACustomCard.h"

namespace QuvUI {

DESCRIBE(ITouchListener) {}

DESCRIBE(ACustomCard, Component, Gof::IQelObserver) {
  PARTS(multiThreshold, multiPressTime);
  HANDLERS(OnPress, OnDrag, OnClick);
}

void ACustomCard::SetObserver(const std::shared_ptr<Gof::QelObserverProxy>& /*proxy*/) {
  NOT_BUILT();
}

void ACustomCard::ClearObserver() { NOT_BUILT(); }

void ACustomCard::onDestroy() { NOT_BUILT(); }

void ACustomCard::onFrame() { NOT_BUILT(); }

void ACustomCard::OnPress(bool /*isDown*/) { NOT_BUILT(); }

void ACustomCard::OnDrag(Vec2 /*pixels*/) { NOT_BUILT(); }

void ACustomCard::OnClick() { NOT_BUILT(); }

DESCRIBE_ENUM(ACustomCard::TouchSK) { MEMBERS(None, Pressed, Continues, Dragging, Click, Done); }

}  // namespace QuvUI
