/*
 * Publishes itself as the one live chooser when it wakes and ties the VIP button to the preview
 * window. Until onWake has run, sInstance returns what was stored before.
 */
#include "ui/hud/AutoUIChooser.h"

#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "shop/vip/VipButton.h"
#include "shop/vip/VipData.h"
#include "shop/vip/VipPreviewUI.h"

DESCRIBE(AutoUIChooser, Component) {
  PARTS(rootPopUI, rootGameInUI, btnVip);
  HANDLERS(OnClickVip);
}

AutoUIChooser* AutoUIChooser::sInstance() { return *live<AutoUIChooser>; }

void AutoUIChooser::OnClickVip() {
  const auto vip = player().vip;
  // Without VIP data the preview opens with a cost of 0.
  VipPreviewUI::Open(rootPopUI, vip ? vip->cost : 0);
}

void AutoUIChooser::DettachEvents() {
  // Undoes what onStart set up; the button may be missing in both.
  if (btnVip) btnVip->evtVipChanged = nullptr;
}

void AutoUIChooser::onWake() { *live<AutoUIChooser> = this; }

void AutoUIChooser::onStart() {
  if (btnVip) btnVip->evtVipChanged = {this, &AutoUIChooser::OnClickVip};
}
