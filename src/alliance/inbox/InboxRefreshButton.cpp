/*
 * Asks for the mails on a click and turns the button while its component is enabled. OnClick()
 * enables it, onFrame() disables it after the turn, and clicks in between are ignored. The static
 * methods reach the button that onStart() stored last.
 */
#include "alliance/inbox/InboxRefreshButton.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "net/session/SnsGameManager.h"

DESCRIBE(InboxRefreshButton, Component) {
  PARTS(m_RotateAngle, m_Duration, m_Interval);
  HANDLERS(OnClick, OnUpdateLanguage);
}

void InboxRefreshButton::OnClick() {
  if (enabled()) return;  // it turns
  const auto now = static_cast<float>(Clock::realNow());
  if (now - mLastRefreshTime >= m_Interval) {
    SnsGameManager::instance()->UpdateAllMails();
    mLastRefreshTime = now;
  }
  mTime = 0;
  enabled(true);
}

void InboxRefreshButton::OnUpdateLanguage() { SnsGameManager::instance()->UpdateAllMails(); }

void InboxRefreshButton::ResetInboxRefreshButton() {
  // With the time at -300 and an interval of 300, now + 300 meets the interval at any moment.
  if (sBtnRefrsh()) sBtnRefrsh()->mLastRefreshTime = -sBtnRefrsh()->m_Interval;
}

void InboxRefreshButton::AutoClickInboxRefreshButton() {
  if (!sBtnRefrsh()) return;
  ResetInboxRefreshButton();
  sBtnRefrsh()->OnClick();
}

void InboxRefreshButton::onStart() {
  sBtnRefrsh() = this;
  mLastRefreshTime = static_cast<float>(Clock::realNow());
  enabled(false);
}

void InboxRefreshButton::onFrame() {
  mTime += Clock::frameTime();
  // A duration of 0 ends the turn in the first frame and avoids the division. Otherwise 0.5 of 2
  // seconds gives 0.25, or 270 of 1080 degrees.
  const float share = std::clamp(m_Duration > 0 ? mTime / m_Duration : 1, 0.0f, 1.0f);
  node().localAngles({0, 0, share * m_RotateAngle});
  if (share < 1) return;
  node().localRotation({});
  enabled(false);
}

Ref<InboxRefreshButton>& InboxRefreshButton::sBtnRefrsh() {
  static Static<Ref<InboxRefreshButton>> button;
  return *button;
}
