/*
 * Describes the inbox refresh button, tuned by an angle, a duration and an interval.
 */
#include "alliance/InboxRefreshButton.h"

DESCRIBE(InboxRefreshButton, Component) {
  PARTS(m_RotateAngle, m_Duration, m_Interval);
  HANDLERS(OnClick);
}

void InboxRefreshButton::OnClick() { NOT_BUILT(); }

void InboxRefreshButton::ResetInboxRefreshButton() { NOT_BUILT(); }

void InboxRefreshButton::AutoClickInboxRefreshButton() { NOT_BUILT(); }

void InboxRefreshButton::onStart() { NOT_BUILT(); }

void InboxRefreshButton::onFrame() { NOT_BUILT(); }

// The non-const reference lets a caller replace the held Ref as well as read it.
Ref<InboxRefreshButton>& InboxRefreshButton::sBtnRefrsh() { NOT_BUILT(); }
