/*
 * Passes a tap or a selection on to the receiver, if one is set.
 */
#include "tutorial/TutClickMessagerSender.h"

DESCRIBE(ITutMessageHandler) {}

DESCRIBE(TutClickMessagerSender, Component) {
  PARTS(mMessageReceiver);
  HANDLERS(OnClick, Select);
}

void TutClickMessagerSender::OnClick() {
  if (mMessageReceiver) mMessageReceiver->OnTargetTapped();
}
