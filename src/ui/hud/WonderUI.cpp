/*
 * Shows the two currencies of a wonder, its shop button and the button that enhances a building.
 * Open makes the HUD or returns the present one; SetShopView then takes the wonder's data and
 * observes it, so that changes arrive in OnDataChanged. ShowReload keeps the chosen building,
 * OnReloadClick sends its id to the backend, and the reply updates the scene and the currencies.
 */
#include "ui/hud/WonderUI.h"

#include "api/base/GetWonderDataEvent.h"
#include "base/buildings/WonderBuilding.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/buildings/BuildingData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "game/scenes/WonderSceneManager.h"
#include "net/requests/AskBackend.h"
#include "scripting/QelCsProxy.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/OpenScreen.h"

namespace QuvUI {

DESCRIBE(WonderUI, Component, Gof::IQelObserver) {
  PART(txtGold, "AnchorTopLeft/txtCurrency/txtGold");
  PART(txtSilver, "AnchorTopLeft/txtCurrency/txtSilver");
  PART(txtRoot, "AnchorTopLeft");
  PART(btnShop, "ARC/btnShop");
  PART(btnReload, "ABC/btnReload");
  HANDLERS(OnDataChanged, OnClickWonderReturn, OnShopClick, OnReloadClick);
}

WonderUI* WonderUI::sInstance() { return *live<WonderUI>; }

WonderUI* WonderUI::Open(Node* tRoot) {
  // Asked before opening, since onWake makes a new HUD the live one and the difference would be
  // lost.
  const bool isNew = !*live<WonderUI>;
  const Ref<WonderUI> hud = openScreen<WonderUI>("", cResName, tRoot);
  if (!isNew || !hud) return hud;
  // As far from the camera as the other HUDs: nearer ones feel no touch.
  hud->node().localPosition(QuvGameManager::instance()->FriendUI->localPosition());
  hud->node().active(false);
  hud->btnReload->active(false);
  return hud;
}

void WonderUI::SetShopView() {
  mData = PlayerManager::instance()->WonderData;
  if (!mData) return;
  mData->Observer()->AddObserver(this);
  OnDataChanged();
}

void WonderUI::OnDataChanged() {
  if (!mData) return;
  txtGold->text(std::to_string(mData->currency.wonder_gold));
  txtSilver->text(std::to_string(mData->currency.wonder_sliver));
  const Ref<SceneManager> active = QELCamera::ActiveScene();
  const auto* const scene = dynamic_cast<WonderSceneManager*>(active.get());
  // The currencies are shown in any scene, but the buttons only make sense in the wonder's own.
  if (!scene) return;
  // New data hides the button until ShowReload is called again.
  btnReload->active(false);
  txtRoot->active(scene->InHomeWonder());
  // The shop belongs to the scripts.
  btnShop->active(scene->InHomeWonder() && QuvLua::QelCsProxy::Instance()->IsLuaOnline());
}

void WonderUI::ShowReload(QuvLua::WonderBuilding* bld) {
  mSelBld = bld;
  btnReload->active(true);
}

void WonderUI::HideReload() {
  mSelBld = nullptr;
  btnReload->active(false);
}

void WonderUI::OnClickWonderReturn() {
  CloudFadeUI* const clouds = CloudFadeUI::instance();
  clouds->FadeIn();
  clouds->animEndDelegate = {QuvGameManager::instance(), &QuvGameManager::WonderToBuild};
}

void WonderUI::OnShopClick() { QuvLua::QelCsProxy::Instance()->EnterWonderShop(); }

void WonderUI::OnReloadClick() {
  if (!mSelBld) return;
  const auto request = std::make_shared<SnsWonder::EnhanceWonderDataEvent>();
  request->SetData(player().GUID, mSelBld->BuildingData()->uniqueID);
  askBackend(this, request, [this](const auto& agreed) { OnReloadDataReceived(*agreed); });
  // Forgets the building at once, so that a second click sends nothing while the answer is on its
  // way.
  HideReload();
}

void WonderUI::OnReloadDataReceived(SnsWonder::EnhanceWonderDataEvent& agreed) {
  const auto scene = QELCamera::ActiveScene<WonderSceneManager>();
  const auto reply = agreed.Data();
  // The player may have left the scene before the answer came; then none of it is applied.
  if (!scene || !reply) return;
  // Building data and currencies are each optional. The buildings are updated even if no
  // currencies came, but then no next step is offered.
  if (reply->build_data) scene->SetChangedWonderData(*reply->build_data);
  if (!mData || !reply->currency) return;
  mData->currency.wonder_gold = reply->currency->wonder_gold;
  mData->currency.wonder_sliver = reply->currency->wonder_silver;
  OnDataChanged();
  // The scene is asked because HideReload has cleared mSelBld, and another building may have been
  // selected meanwhile.
  const Ref<Node> selected = scene->Selected();
  auto* const wonder = selected ? selected->get<QuvLua::WonderBuilding>() : nullptr;
  // Must follow OnDataChanged, which would hide btnReload again if this shows it.
  if (wonder) wonder->OfferStep();
}

void WonderUI::onWake() { *live<WonderUI> = this; }

}  // namespace QuvUI
