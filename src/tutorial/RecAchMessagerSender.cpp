/*
 * One sender sits on the target and reports to the receiver; the other sends what it catches to
 * the target's node by handler name, and so reaches the first.
 */
#include "tutorial/RecAchMessagerSender.h"

#include "engine/object/Node.h"

DESCRIBE(IRecAchMessageHandler) {}

DESCRIBE(RecAchMessagerSender, Component) {
  PARTS(mMessageReceiver);
  HANDLERS(OnPress, OnClick);
}

void RecAchMessagerSender::OnPress(bool press) {
  if (mMessageReceiver) mMessageReceiver->OnTargetPressed(press);
}

void RecAchMessagerSender::OnClick() {
  if (mMessageReceiver) mMessageReceiver->OnTargetTapped();
}

DESCRIBE(RecAchGlobalSender, Component) {
  PARTS(mMessageReceiver, tgtGo);
  HANDLERS(OnPress, OnClick);
}

// Without a present target the press is swallowed.
void RecAchGlobalSender::OnPress(bool press) {
  if (tgtGo) tgtGo->node().send("OnPress", press);
}

void RecAchGlobalSender::OnClick() {
  if (tgtGo) tgtGo->node().send("OnClick");
}
