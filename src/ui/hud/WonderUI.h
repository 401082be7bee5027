// The HUD of an alliance's wonder: its two currencies, the shop, and the button that enhances the
// selected building.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Label;
class Node;
namespace QuvLua {
class WonderBuilding;
}
namespace SnsWonder {
class EnhanceWonderDataEvent;
struct GetWonderDataEvent_ServerWonderData;
}  // namespace SnsWonder

namespace QuvUI {

class WonderUI : public Component, public Gof::IQelObserver {
 public:
  static constexpr const char* cResName = "WonderUI";

  Ref<Label> txtGold, txtSilver;
  Ref<Node> txtRoot, btnShop, btnReload;

  static WonderUI* sInstance();  // none when there is none
  static WonderUI* Open(Node* tRoot);
  void SetShopView();  // the wonder's data is there
  void OnDataChanged() override;
  void ShowReload(QuvLua::WonderBuilding* bld);
  void HideReload();

  void OnClickWonderReturn();
  void OnShopClick();
  void OnReloadClick();
  void OnReloadDataReceived(SnsWonder::EnhanceWonderDataEvent& agreed);

  void onWake() override;

 private:
  Ref<QuvLua::WonderBuilding> mSelBld;
  std::shared_ptr<SnsWonder::GetWonderDataEvent_ServerWonderData> mData;
  DESCRIBED(WonderUI)
};

}  // namespace QuvUI
