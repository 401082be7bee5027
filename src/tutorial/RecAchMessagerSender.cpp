#include "tutorial/RecAchMessagerSender.h"

DESCRIBE(IRecAchMessageHandler) {}

DESCRIBE(RecAchMessagerSender, Component) {
  PARTS(mMessageReceiver);
  HANDLERS(OnPress, OnClick);
}

void RecAchMessagerSender::OnPress(bool /*press*/) { NOT_BUILT(); }

void RecAchMessagerSender::OnClick() { NOT_BUILT(); }

DESCRIBE(RecAchGlobalSender, Component) {
  PARTS(mMessageReceiver, tgtGo);
  HANDLERS(OnPress, OnClick);
}

void RecAchGlobalSender::OnPress(bool /*press*/) { NOT_BUILT(); }

void RecAchGlobalSender::OnClick() { NOT_BUILT(); }
