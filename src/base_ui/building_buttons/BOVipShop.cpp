/*
 * Opens the shop at different places, the smithy, the blessings and the wall rune screens.
 * Whatever leads to the shop goes through openShop, which first gives the window the player's
 * current amounts; the caller then picks the page. The smithy and the blessings have windows of
 * their own.
 */
#include "base_ui/building_buttons/BOVipShop.h"

#include "base/scene/HomeBase.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "net/session/SnsGameManager.h"
#include "shop/window/ShopUI.h"
#include "ui/windows/NewUIManager.h"

namespace {

// The shop's window, opened with what the player has.
Ref<ShopUI> openShop() {
  const Ref<Node> window = QuvGameManager::instance()->ShopUI;
  // Null if there is no window or it has no ShopUI, and then Init is skipped too.
  const Ref<ShopUI> shop = window ? window->get<ShopUI>() : nullptr;
  const PlayerData& player = ::player();
  // Read at each opening, so the shop starts with the present amounts and not those of the last
  // visit.
  if (shop) shop->Init(player.GetGem(), player.GetGold(), player.GetFood(), player.GetIron());
  return shop;
}

}  // namespace

DESCRIBE(BOBuyHero, BuildingOperate) { HANDLERS(OnClick); }

void BOBuyHero::OnClick() { openShop()->OnHeroAndEquipmentClick(); }

DESCRIBE(BOVipShop, BuildingOperate) { HANDLERS(OnClick); }

void BOVipShop::OnClick() {
  openShop()->OnVipShopClick(static_cast<int>(ShopUI::VipShopSk::Normal));
}

DESCRIBE(BOViewSmithy, BuildingOperate) { HANDLERS(OnClick); }

void BOViewSmithy::OnClick() {
  // The settings can switch the smithy off, and then the click does nothing.
  if (!Conf::GameSettingsConfManager::Instance()->hasBlacksmithshop()) return;
  UIBlacksmithshopCreator* shop = UIBlacksmithshopCreator::sInstance();
  // A window that already exists is opened again; one is created only when there is none.
  shop ? shop->Open() : UIBlacksmithshopCreator::create();
}

DESCRIBE(BOBlessing, BuildingOperate) {
  PARTS(BgSprite);
  HANDLERS(OnClick);
}

void BOBlessing::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  BgSprite->picture("btnLmOp");
}

void BOBlessing::OnClick() {
  const auto panel = NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeHoroscope);
  // CreateNewUI returns a general panel, so the cast is needed before it can be told to work on
  // this building.
  auto* blessings = dynamic_cast<HoroscopeUIRoot*>(panel.get());
  if (blessings) blessings->init(HoroscopeUIRoot::ModelType::Building, mBuilding);
}

namespace QuvUI {

DESCRIBE(BOWallRunes, BuildingOperate) {
  PARTS(txtInfo);
  HANDLERS(OnClick);
}

void BOWallRunes::OnClick() {
  SnsGameManager::instance()->BindAllSendData();
  // One class serves both buttons, and eType is a described part of the base class that decides
  // the path. Upgrading passes true as a second argument, which BOInfo leaves out when it opens
  // the same panel.
  if (eType == OPERATE_UpWallRune) {
    QuvGameManager::instance()->buildingInfoUI->Init(mBuilding, true);
  } else if (eType == OPERATE_BuyWallRune) {
    if (const Ref<ShopUI> shop = openShop()) shop->OpenWallRuneShop();
  }
}

}  // namespace QuvUI
