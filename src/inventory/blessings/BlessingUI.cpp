#include "inventory/blessings/BlessingUI.h"

#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessOnceEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/GodOfBlessing.h"
#include "inventory/blessings/PopBlessTip.h"
#include "inventory/blessings/PopClickHoroscope.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/windows/NewUIManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::BleesingConfigManager;
using Conf::LangMappingKeys;
using ItemPlace = BlessingItemManager::ItemPlace;

namespace {

void tell(const char* key) {
  SnsGlobal::instance()->popupTips->PushTip(LangMappingKeys::GetString(key), {1, 0, 0}, 2);
}

BlessingItemManager::Items& tray() {
  return BlessingItemManager::Instance()->GetAppointItems(ItemPlace::OnUI, true);
}

const Conf::GodData& godOf(const NewBaseEvent& evt) {
  return *dynamic_cast<GodOfBlessing&>(*evt.target).GodData();
}

}  // namespace

DESCRIBE(BlessingUI, NewBaseUI) {
  PARTS(GodOfBlessing, HoroscopePrefab, PopClickUI, PopTip, PlayerGem, PlayerGold, TxtVipTime,
        GodGird, PrefabGird, BtnMingGe, NoClickPanel, ScreenMask, Btn_Bless);
  HANDLERS(ClickVipBless, ClickPickUpAll, ClickSaleAll, ClickGoBag, OnCloseClick);
}

void BlessingUI::init() {
  if (sSceneCameras().empty()) sSceneCameras() = QuvUIUtility::SetSceneCameras();
  mNoGemTip = isMoving = false;
  baseVipTimes = LangMappingKeys::GetString("BS_VIP_TIME");
  SnsGameManager::instance()->BindAllSendData();
  createGods();
  const auto row = BleesingConfigManager::Instance()->GetVipData(VipData::PlayerLevel());
  mEnableVipBlessing = row ? row->enable_vip_bless : 0;
  Btn_Bless->active(mEnableVipBlessing > 0);
  NoClickPanel->active(true);
  askForData();
}

void BlessingUI::createGods() {
  const auto table = BleesingConfigManager::Instance()->GetConfig();
  if (!table) return;  // the log says why
  for (const auto& row : table->cnf_blessing_price) {
    auto* const god = Node::instantiate(GodOfBlessing.get(), GodGird)->get<::GodOfBlessing>();
    god->node().localScale(Vec3::one());
    god->node().localPosition({});
    god->init(row);
    god->setStatus(false);
    god->AddEventListener(BlessOnceEvent::BLESS, {this, &BlessingUI::onBlessOnceHandler});
    god->AddEventListener(BlessOnceEvent::SUMMON, {this, &BlessingUI::onSummonHandler});
    listGods.push_back(god);
  }
  if (auto* const grid = GodGird->get<Grid>()) grid->layout();
}

void BlessingUI::ask(const std::shared_ptr<ZVSnsEvent>& request) {
  askBackendForAnyAnswer(this, request, [this](const auto& answered) { snsReceived(*answered); });
}

// What follows puts blessings into the window, one after the other.
void BlessingUI::send(const std::shared_ptr<ZVSnsEvent>& request) {
  ScreenMask->active(true);
  ask(request);
}

void BlessingUI::askForData() { send(std::make_shared<GetBlessingDataEvent>()); }

void BlessingUI::unblock() {
  ScreenMask->active(false);
  if (!isMoving) NoClickPanel->active(false);
}

void BlessingUI::Close() {
  NewBaseUI::Close();
  clearSybom(listHoroscopes);
  clearSybom(listGods);
  clearSybom(listMoveHoroscopes);
  closePopClickPanel(nullptr);
}

void BlessingUI::onStep() {
  if (isMoving) move();
}

void BlessingUI::ClickVipBless() {
  if (vipTimes <= 0) return tell("ITEM_BLESS_NO_VIP_TIMES");
  if (!checkPlaceIsEnough(ItemPlace::OnUI)) return;
  const auto closed =
      std::ranges::find_if(listGods, [](const auto& god) { return !god->IsOpen(); });
  if (closed == listGods.begin()) return;
  const auto& best = *std::prev(closed);
  if (gold < best->GodData()->sale) return tell("ITEM_BLESS_NO_RES");
  send(std::make_shared<SendBlessVipEvent>());
}

void BlessingUI::ClickPickUpAll() {
  if (checkPlaceIsEnough(ItemPlace::InBag)) send(std::make_shared<SendToBagHighsEvent>());
}

void BlessingUI::ClickSaleAll() { ask(std::make_shared<SendSellLowsEvent>()); }

void BlessingUI::ClickGoBag() {
  stopRoutines();
  const Ref<NewBaseUI> opened =
      NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeHoroscope);
  if (auto* const bag = dynamic_cast<HoroscopeUIRoot*>(opened.get())) {
    bag->init(HoroscopeUIRoot::ModelType::Hero);
  }
}

void BlessingUI::OnCloseClick() {
  QuvUIUtility::ResetSceneCameras(std::exchange(sSceneCameras(), {}), true);
  stopRoutines();
  ask(std::make_shared<GetBlessBagEvent>());
}

Color BlessingUI::GetBlessingColor(int quality) {
  switch (quality) {
    case 0:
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
  return text::format(LangMappingKeys::GetString("BS_Info_" + row->ID),
                      {std::to_string(row->GetLevelVal(level))});
}

void BlessingUI::onBlessOnceHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  if (vipTimes < 1) return tell("ITEM_BLESS_NO_VIP_TIMES");
  if (!checkPlaceIsEnough(ItemPlace::OnUI)) return;
  const Conf::GodData& god = godOf(*evt);
  if (gold < god.sale) return tell("ITEM_BLESS_NO_RES");
  const auto request = std::make_shared<SendBlessOnceEvent>();
  request->SetRequestData(god.rank);
  send(request);
}

void BlessingUI::onSummonHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  const int price = godOf(*evt).sale2;
  if (mNoGemTip) return summon(price, true);
  auto* const question = Node::instantiate(PopTip.get(), &node())->get<PopBlessTip>();
  question->node().localScale(Vec3::one());
  question->node().localPosition({});
  question->init({this, &BlessingUI::summon}, price, LangMappingKeys::MSG_BLESS_SUMMON_TITLE(),
                 text::format(LangMappingKeys::MSG_BLESS_SUMMON_MSG(), {std::to_string(price)}));
}

void BlessingUI::summon(int price, bool noMoreTips) {
  mNoGemTip = noMoreTips;
  if (gem < price) return tell("ITEM_BLESS_SUMMON_NO_RES");
  ask(std::make_shared<SendBlessSummonEvent>());
}

void BlessingUI::onClickHoroscopeHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  auto* const item = dynamic_cast<HoroscopeItem*>(evt->target.get());
  if (!item) return;
  if (!popClickPanel) {
    popClickPanel = Node::instantiate(PopClickUI.get(), &node())->get<PopClickHoroscope>();
    popClickPanel->node().localScale(Vec3::one());
    popClickPanel->AddEventListener(HoroscopeItemEvent::SELL,
                                    {this, &BlessingUI::sendBlessSellOnce});
    popClickPanel->AddEventListener(HoroscopeItemEvent::PICK_UP,
                                    {this, &BlessingUI::sendBlessToBagOnce});
    popClickPanel->AddEventListener(HoroscopeItemEvent::CLICK_BG,
                                    {this, &BlessingUI::closePopClickPanel});
  }
  // At the item, but whole on the screen.
  const Vec3 place = node().toLocal(item->node().position());
  popClickPanel->node().localPosition({num::clamp(place.x, -340.f, 340.f), place.y, place.z});
  popClickPanel->init(item);
}

void BlessingUI::sendBlessSellOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const auto request = std::make_shared<SendSellOnceEvent>();
  request->SetRequestData({popClickPanel->Item()->Data()->item_guid});
  ask(request);
  closePopClickPanel(nullptr);
}

void BlessingUI::sendBlessToBagOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const std::string guid = popClickPanel->Item()->Data()->item_guid;
  closePopClickPanel(nullptr);
  if (!checkPlaceIsEnough(ItemPlace::InBag)) return;
  const auto request = std::make_shared<SendToBagOnceEvent>();
  request->SetRequestData({guid});
  send(request);
}

void BlessingUI::closePopClickPanel(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const Ref<PopClickHoroscope> closed = std::exchange(popClickPanel, {});
  if (!closed) return;
  closed->RemoveEventListeners();
  closed->node().destroy();
}

bool BlessingUI::checkPlaceIsEnough(BlessingItemManager_ItemPlace place) {
  if (place == ItemPlace::InBag && freeBagSize <= 0) {
    tell("ITEM_BLESS_BAG_ENOUGH");
    return false;
  }
  if (place == ItemPlace::OnUI && static_cast<int>(tray().size()) >= maxSize) {
    tell("ITEM_BLESS_UI_ENOUGH");
    return false;
  }
  return true;
}

void BlessingUI::onPickUpHandler(const BlessingItemData& item) {
  const auto view = std::ranges::find_if(listHoroscopes, [&](const Ref<HoroscopeItem>& one) {
    return one->Data()->item_guid == item.item_guid;
  });
  if (view == listHoroscopes.end()) return;
  const Ref<HoroscopeItem> flying = *view;
  listHoroscopes.erase(view);
  listMoveHoroscopes.push_back(flying);
  flying->node().parent(&node());
  flying->SetMove(node().toLocal(BtnMingGe->position()));
  flying->SetNameVisible(false);
  isMoving = true;
  NoClickPanel->active(true);
}

void BlessingUI::move() {
  std::vector<Ref<HoroscopeItem>> landed;
  std::erase_if(listMoveHoroscopes, [&](const Ref<HoroscopeItem>& view) {
    if (view->IsMoveOver()) landed.push_back(view);
    return view->IsMoveOver();
  });
  clearSybom(landed);
  for (const Ref<HoroscopeItem>& view : listMoveHoroscopes) view->Move();
  if (listMoveHoroscopes.empty()) {
    isMoving = false;
    unblock();
  }
}

std::vector<Ref<Camera>>& BlessingUI::sSceneCameras() {
  static Static<std::vector<Ref<Camera>>> cameras;
  return cameras.get();
}
