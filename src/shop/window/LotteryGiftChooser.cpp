/*
 * Finds the chooser in the scene and leaves the opening of the lottery to the scripts, through
 * QelCsProxy.
 */
#include "shop/window/LotteryGiftChooser.h"

#include "engine/object/Scene.h"
#include "scripting/QelCsProxy.h"

DESCRIBE(LotteryGiftChooser, Component) { HANDLERS(OnClick); }

Ref<LotteryGiftChooser> LotteryGiftChooser::Instance() {
  return Scene::first<LotteryGiftChooser>();
}

void LotteryGiftChooser::Open() { QuvLua::QelCsProxy::Instance()->OpenLotteryGift(); }
