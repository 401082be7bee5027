#include "heroes/data/BOViewSkin.h"

#include "scripting/QelCsProxy.h"

namespace QuvData {

DESCRIBE_ENUM(cSkinView) {
  MEMBERS(None, SkinSmith, SkinEvolution, GiftInfo, PopupInfo, SkinGiftInfo);
}

}  // namespace QuvData

namespace QuvUI {

DESCRIBE(BOViewSkin, BuildingOperate) { PARTS(skinView); }

void BOViewSkin::OnClick() {
  QuvLua::QelCsProxy::Instance()->CallModuleMethod("UiSkin.SkinLuaProxy", "OpenUi",
                                                   {static_cast<int>(skinView)});
}

}  // namespace QuvUI
