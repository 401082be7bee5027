/*
 * Runs the blessing window from opening to closing. Opening builds the gods and then asks the
 * backend for tray, money and remaining times; the same request fills the window anew when a
 * refusal shows that it is out of date. Two panels hold back touches while an answer is awaited or
 * blessings are on the move. Closing first fetches the bag and what is worn, so that
 * BlessingItemManager is up to date before the windows are cleared.
 */
#include "inventory/blessings/BlessingUI.h"

#include "api/items/GetBlessBagEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/GodOfBlessing.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipData.h"
#include "ui/windows/NewUIManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::BleesingConfigManager;
using Conf::LangMappingKeys;
using ItemPlace = BlessingItemManager::ItemPlace;

DESCRIBE(BlessingUI, NewBaseUI) {
  PARTS(GodOfBlessing, HoroscopePrefab, PopClickUI, PopTip, PlayerGem, PlayerGold, TxtVipTime,
        GodGird, PrefabGird, BtnMingGe, NoClickPanel, ScreenMask, Btn_Bless);
  HANDLERS(ClickVipBless, ClickPickUpAll, ClickSaleAll, ClickGoBag, OnCloseClick);
}

void BlessingUI::init() {
  // The list is static and outlives the window. Filling it only when empty keeps the cameras of
  // the first opening, which OnCloseClick must bring back.
  if (sSceneCameras().empty()) sSceneCameras() = QuvUIUtility::SetSceneCameras();
  mNoGemTip = isMoving = false;
  baseVipTimes = LangMappingKeys::GetString("BS_VIP_TIME");
  SnsGameManager::instance()->BindAllSendData();
  // The gods must exist before the answer to askForData, as setGodStatus matches its entries to
  // them by position.
  createGods();
  const auto row = BleesingConfigManager::Instance()->GetVipData(VipData::PlayerLevel());
  // A VIP level without a row counts as not enabled, which hides the button.
  mEnableVipBlessing = row ? row->enable_vip_bless : 0;
  Btn_Bless->active(mEnableVipBlessing > 0);
  NoClickPanel->active(true);
  askForData();
}

void BlessingUI::askForData() {
  ScreenMask->active(true);  // until all lie on the tray
  ask(std::make_shared<GetBlessingDataEvent>(), [this](const auto& reply) {
    maxSize = reply.lottery_bag_size;
    freeBagSize = reply.bag_free_place;
    // The manager's list and maxSize belong together: checkPlaceIsEnough compares them before each
    // draw.
    BlessingItemManager::Instance()->UpdateItem(reply.lottery_bag, ItemPlace::OnUI, true);
    setGodStatus(reply.open_blessing);
    showTray();
    setGold(reply.gold);
    setGems(reply.gem);
    vipTimes = reply.vip_times;
    NoClickPanel->active(false);
    closePopClickPanel(nullptr);
    showTimes();
  });
}

void BlessingUI::unblock() {
  ScreenMask->active(false);
  // While blessings still fly to the bag this panel stays, even if another request has just been
  // refused.
  if (!isMoving) NoClickPanel->active(false);
}

void BlessingUI::setGold(int told) {
  PlayerData& player = ::player();
  player.SyncServerData({.gold = told});
  // Shows what PlayerData holds after the update, so the label and the rest of the game agree.
  PlayerGold->text(std::to_string(player.GetGold()));
}

void BlessingUI::setGems(int told) {
  PlayerData& player = ::player();
  player.InitGem(told);
  // Kept in the window because summon compares it with the price.
  gem = player.GetGem();
  PlayerGem->text(std::to_string(gem));
}

void BlessingUI::tell(const char* key) { showRedTip(LangMappingKeys::GetString(key), 2); }

// Whoever lacks only gold sees what is so. All others see an older state, and the window is filled
// anew.
void BlessingUI::heed(Refused code) {
  if (code == NoGold) return tell("ITEM_BLESS_NO_RES");
  if (code == BagFull) tell("ITEM_BLESS_BAG_ENOUGH");
  if (code == NoTimesLeft) tell("ITEM_BLESS_NO_VIP_TIMES");
  // Reached for each heeded code but NoGold. GodClosed and TrayFull come here without a message,
  // and the fresh state alone shows the player what changed.
  askForData();
}

bool BlessingUI::checkPlaceIsEnough(BlessingItemManager_ItemPlace place) {
  // The bag is judged by the free places the backend told, the tray by the length of the live
  // list. Other places pass without a test.
  if (place == ItemPlace::InBag && freeBagSize <= 0) {
    tell("ITEM_BLESS_BAG_ENOUGH");
    return false;
  }
  const auto& tray = BlessingItemManager::Instance()->GetAppointItems(ItemPlace::OnUI, true);
  if (place == ItemPlace::OnUI && static_cast<int>(tray.size()) >= maxSize) {
    tell("ITEM_BLESS_UI_ENOUGH");
    return false;
  }
  return true;
}

void BlessingUI::ClickGoBag() {
  // Ends the window's running routines before the bag opens over it.
  stopRoutines();
  const Ref<NewBaseUI> opened =
      NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeHoroscope);
  if (auto* const bag = dynamic_cast<HoroscopeUIRoot*>(opened.get())) {
    bag->init(HoroscopeUIRoot::ModelType::Hero);
  }
}

void BlessingUI::OnCloseClick() {
  // The exchange leaves the static list empty, so the next init collects the cameras anew.
  QuvUIUtility::ResetSceneCameras(std::exchange(sSceneCameras(), {}), true);
  stopRoutines();
  const auto closing = [this](const std::shared_ptr<GetBlessBagEvent>& answered) {
    // A refusal keeps the window open. Only an agreed answer updates the lists and clears the
    // windows, in that order.
    if (answered->Data()->code != 0) return unblock();  // the player may try again
    BlessingItemManager::Instance()->UpdateItems(*answered);
    NewUIManager::Instance()->ClearUI();
  };
  askBackendForAnyAnswer(this, std::make_shared<GetBlessBagEvent>(), closing);
}

void BlessingUI::Close() {
  NewBaseUI::Close();
  clearSybom(listHoroscopes);
  // The gods go too; createGods appends to this list, so old entries would shift the positions
  // that setGodStatus relies on.
  clearSybom(listGods);
  clearSybom(listMoveHoroscopes);
  closePopClickPanel(nullptr);
}

void BlessingUI::onStep() {
  if (isMoving) move();
}

Color BlessingUI::GetBlessingColor(int quality) {
  switch (quality) {
    case 0:
    // Qualities 0 and 5 share one colour; 1 and unknown numbers end as white.
    case 5:
      return {0.925f, 0.6824f, 0.039f};
    case 2:
      return {0.196f, 0.698f, 0.145f};
    case 3:
      return {0.015686f, 0.5098f, 1};
    case 4:
      return {0.83137f, 0.094117f, 1};
    default:
      return {1, 1, 1};
  }
}

std::string BlessingUI::GetBlessingLevelVal(const BlessingItemData& item) {
  return GetBlessingLevelVal(item.item_code, item.level);
}

std::string BlessingUI::GetBlessingLevelVal(const std::string& code, int level) {
  const auto row = BleesingConfigManager::Instance()->GetHoroscopeData(code);
  if (!row) return "";
  // Uses the value of the level for each type, while BlessingTexts::effectOf shows experience for
  // type 3.
  return text::format(LangMappingKeys::GetString("BS_Info_" + row->ID),
                      {std::to_string(row->GetLevelVal(level))});
}

std::vector<Ref<Camera>>& BlessingUI::sSceneCameras() {
  static Static<std::vector<Ref<Camera>>> cameras;
  return cameras.get();
}
