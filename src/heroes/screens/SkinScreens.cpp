/*
 * Picks who opens a skin screen. If the scripts have loaded their module for skins, they get the
 * screen's number and the skin, and none of the built-in branches is tried, even if the script
 * call opens nothing. Without that module the smith opens with no skin, while the other two
 * branches need one and do nothing on null.
 */
#include "heroes/screens/SkinScreens.h"

#include "engine/object/Node.h"
#include "heroes/crafting/UISkinSmithFactory.h"
#include "heroes/screens/UICosplayItemManager.h"
#include "inventory/items/Item.h"
#include "scripting/QelCsProxy.h"
#include "shop/rewards/UIFortune.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/ZVUiDefines.h"

namespace QuvUI {

static void openSmith() {
  const auto smith =
      openScreen<UISkinSmithFactory>(UISkinSmithFactory::cSkinAb, "UISkinSmithFactory");
  if (smith) smith->Open();
}

void openSkinScreen(QuvData::cSkinView screen, const std::shared_ptr<Inv::Item>& skin) {
  using enum QuvData::cSkinView;
  QuvLua::QelCsProxy& scripts = *QuvLua::QelCsProxy::Instance();
  if (scripts.HasModule(ZVUiDefines::cSkinLuaProxy)) {
    scripts.CallModuleMethod(ZVUiDefines::cSkinLuaProxy, "OpenUi",
                             {static_cast<int>(screen), Value::from(skin)});
  } else if (screen == SkinSmith) {
    openSmith();
  } else if (screen == SkinEvolution && skin) {
    UICosplayItemManager::OpenWithEnhance(skin);
  } else if (screen == GiftInfo && skin) {
    UIFortune::Instance()->OpenSlot(skin);
  }
}

}  // namespace QuvUI
