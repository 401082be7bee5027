#include "base/scene/BuildSceneManager.h"

#include "base/training/Laboratory.h"
#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "channels/platform/IPlatform.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptTable.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/layouts/QELDataManager.h"
#include "game/map/MapManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship/PetChampionManager.h"
#include "modes/championship/PlayerChampionManager.h"
#include "modes/championship_screens/UIChampionshipVs16.h"
#include "modes/championship_screens/UIChampionshipVs4.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/pvp/UIPetQualifiers.h"
#include "pets/collection/PetManager.h"
#include "scripting/LuaAssetbundUtil.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelManager.h"
#include "shop/rewards/DailyGiftsUI.h"
#include "shop/vip/VipData.h"
#include "shop/vip/VipPreviewUI.h"
#include "shop/window/UILotteryMachine.h"
#include "tutorial/RecAchArrowRoot.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using namespace Championship;
using QuvSP::IPlatform;
using SkrelFramework::SkrelManager;
using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace QuvLua {

namespace {

void openBracket(const std::shared_ptr<ChampionshipScoreBoardData>& board) {
  constexpr int quarterFinal = UIChampionshipVsView::cQuarterFinalRound;
  const SeasonInfo& season = *board->season;
  if (season.round < quarterFinal || (season.round == quarterFinal && season.status == 0)) {
    UIChampionshipVsView::Open<UIChampionshipVs16>(board);
  } else {
    UIChampionshipVsView::Open<UIChampionshipVs4>(board);
  }
}

void showTitle(Node* button, const ChampionshipScoreBoardData& board) {
  if (button && board.icon && board.icon->custom_icon)
    QuvUIUtility::AutoSetLabel(button, "txtTitle",
                               Conf::LangMappingKeys::GetStringEx(board.icon->custom_icon->title));
}

Routine callLater(float delay, std::shared_ptr<ScriptFunction> func, Value tgt, Value arg) {
  co_await seconds(delay);
  const ScriptResult result = func->call({tgt, arg});
  if (!result.ok()) Log::error("{}", result.error);
}

}  // namespace

std::shared_ptr<Inv::Item> QelCsProxy::NewItem(const std::shared_ptr<JsonMap>& hs) {
  return ItemDataManager::Instance() ? ItemDataManager::deserializeCustomItem(hs) : nullptr;
}

std::shared_ptr<Inv::Item> QelCsProxy::AddItemToBag(const std::shared_ptr<JsonMap>& hs) {
  const std::shared_ptr<Inv::Item> item = NewItem(hs);
  if (item) ItemDataManager::Instance()->setRecvItem(item);
  return item;
}

void QelCsProxy::AddHero(const std::string& json) {
  AddHero(JsonDataReflector::Instance()->getCustomObjectFromJsonData<HeroData>(
      RuntimeJSON::jsonDecode(json)));
}

void QelCsProxy::AddHero(const std::shared_ptr<HeroData>& hero) {
  constexpr int first = 601, last = 634;
  PlayerManager* const players = PlayerManager::instance();
  if (!players || !hero) return;
  if (hero->hero_id == -1) {
    hero->hero_id = hero->objectID;
  } else {
    hero->objectID = hero->hero_id;
  }
  if (hero->hero_id < first || hero->hero_id > last) return;
  players->Player->AddHero(hero);
  if (ItemDataManager* const bag = ItemDataManager::Instance()) bag->AddHero(hero);
}

void QelCsProxy::SetArmyMaterial(int aid, int lv, int val) {
  QelArmyMaterialsUtil::Instance()->SetArmyMapping(aid, lv, val);
}

void QelCsProxy::BuildHut() { RecAchArrowRoot::StartGuild(RecAchArrowRoot::cRecAchHut); }

void QelCsProxy::UpgradeBuild(int bid, int lv) {
  const Ref<BuildSceneManager> base = ownCity();
  const Ref<QELObject> object = base ? base->GetObjectFromID(bid, false) : nullptr;
  auto* const building = dynamic_cast<QELBuilding*>(object.get());
  if (!building) return;
  QELCamera::instance()->MoveToBuilding(building->BuildingRect().leftTop);
  building->level(lv - 1);
  building->State(STATE_Upgrade);
  building->node().send("CompleteUpgrade");
}

void QelCsProxy::UpgradeAvatar(int avatar_id, int lv) {
  const Ref<BuildSceneManager> base = ownCity();
  const PlayerManager* const players = PlayerManager::instance();
  const SceneManager::Objects found =
      base && players ? base->GetBuilding(BID_Laboratory) : SceneManager::Objects();
  auto* const laboratory = found.empty() ? nullptr : dynamic_cast<Laboratory*>(found[0].get());
  const auto record =
      laboratory ? std::dynamic_pointer_cast<LaboratoryData>(laboratory->BuildingData()) : nullptr;
  if (!record) return;
  record->researchID = avatar_id;
  PlayerData& player = *players->Player;
  QelArmyMaterialsUtil::Instance()->FreeAvatarMaterial(avatar_id,
                                                       player.GetSoldierLevel(avatar_id));
  player.InitSoldierLevel(avatar_id, lv - 1);
  laboratory->FinishResearch();
}

bool QelCsProxy::HasOverlapBuildings() {
  std::vector<MapRect> rects;
  if (const Ref<BuildSceneManager> base = ownCity()) {
    for (const Ref<QELBuilding>& building : base->GetBuildingList())
      rects.push_back(building->BuildingRect());
  }
  return HasOverlapBuildings(rects);
}

// Two that overlap only outside of the map do not count.
bool QelCsProxy::HasOverlapBuildings(const std::vector<MapRect>& rects) {
  constexpr int size = MapManager::MAP_SIZE;
  std::array<std::array<bool, size>, size> taken{};
  for (const MapRect& rect : rects) {
    const MapPos from = rect.leftTop, to = from + MapPos{rect.width, rect.height};
    for (int x = std::max(from.x, 0); x < std::min(to.x, size); ++x) {
      for (int y = std::max(from.y, 0); y < std::min(to.y, size); ++y) {
        if (std::exchange(taken[x][y], true)) return true;
      }
    }
  }
  return false;
}

Ref<Node> QelCsProxy::CreateQelObjectByOid(int oid, int level) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  return scene ? scene->OnCreate(oid, level) : nullptr;
}

Ref<Node> QelCsProxy::CreateQelObjectByIid(int iid, int level) {
  return CreateQelObjectByOid(iid, level);
}

Ref<QELObject> QelCsProxy::CreateQelObjectByJson(const std::string& jstr) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const JsonValue entry = scene ? RuntimeJSON::jsonDecode(jstr) : JsonValue();
  const auto record = entry.map() ? QELDataManager::JsonToData(*entry.map()) : nullptr;
  return record ? scene->OnCreate(record) : nullptr;
}

void QelCsProxy::OnActivityClick(const std::shared_ptr<ScriptTable>& dt, Node* go) {
  if (dt) OnActivityClick(dt->text("icon"), go);
}

void QelCsProxy::OnActivityClick(const std::string& activity, Node* go) {
  btnChampionship = go;
  if (activity == "player_champion") {
    PlayerChampionManager::Open();
    ChampionshipManager::Current()->LoadChampionshipData(
        {this, &QelCsProxy::OnChampionshipScoreReceived});
  } else if (activity == "pet_champion") {
    OpenPetChampion();
  } else if (activity == "pet_crosschampion") {
    OpenPetCrossChampion();
  }
}

void QelCsProxy::OpenPetChampion() {
  PetChampionManager::Open();
  QelPet::PetManager::Instance()->EnterChampion();
  ChampionshipManager::Current()->LoadQualifierScoreData(
      {this, &QelCsProxy::OnPetChampionshipScoreReceived});
}

void QelCsProxy::OpenPetCrossChampion() {
  PetCrossChampionManager::Open();
  QelPet::PetManager::Instance()->EnterCrossChampion();
  ChampionshipManager::Current()->LoadQualifierScoreData(
      {this, &QelCsProxy::OnPetChampionshipScoreReceived});
}

void QelCsProxy::OnChampionshipScoreReceived(
    const std::shared_ptr<ChampionshipScoreBoardData>& board) {
  showTitle(btnChampionship, *board);
  if (!board->season) return SnsGlobal::instance()->PopupUnkowError(board->code);
  openBracket(board);
}

void QelCsProxy::OnPetChampionshipScoreReceived(
    const std::shared_ptr<PetQualifierScoreBoardData>& board) {
  showTitle(btnChampionship, *board);
  if (board->code != 0) {
    showTip(board->msg);
  } else if (!board->season) {
    SnsGlobal::instance()->PopupUnkowError(board->code);
  } else if (board->season->is_pre_match > 0) {
    QelPet::UIPetQualifiers::Open(board);
  } else {
    openBracket(board);
  }
}

void QelCsProxy::StartSdkPay(const std::string& productId, const std::string& productName,
                             double productOrignalPrice, double productPrice) {
  StartSdkPay(productId, productId, productName, productOrignalPrice, productPrice);
}

void QelCsProxy::StartSdkPay(const std::string& package_id, const std::string& productId,
                             const std::string& productName, double productOrignalPrice,
                             double productPrice) {
  const Ref<IPlatform> store = IPlatform::Current();
  if (!store) return;
  mShopName = productName;
  store->QuvStartSdkPay(package_id, productId, productName, productOrignalPrice, productPrice,
                        player().GUID);
}

void QelCsProxy::StartSdkPayBuild(const std::string& award_id, const std::string& productName,
                                  int bid) {
  const auto conf = Conf::BuildingConfManager::Instance()->GetData(QELObjectID(bid));
  const Ref<BuildSceneManager> base = ownCity();
  if (!conf || !base) return;
  const MapPos place = MapManager::instance()->FindEmptyPos(
      QELCamera::instance()->GetCenter(), conf->buildingWidth, conf->buildingHeight);
  if (!MapManager::CheckMapBorder(place)) {
    showTip("There is no free place for this building");
    return;
  }
  const std::shared_ptr<BuildingData> record = QELUtility::GetBuildingData(bid);
  record->objectID = bid;
  record->uniqueID = base->PromiseBuildUid();
  record->level = 1;
  record->buildingState = STATE_Idle;
  record->leftTopPos = QELUtility::TwoDimenToOneDimen(place, OT_Building);
  StartSdkPayV2(award_id, productName, record);
}

void QelCsProxy::StartSdkPayV2(const std::string& award_id, const std::string& productName,
                               const std::shared_ptr<ObjectData>& dt) {
  mShopName = productName;
  StartNativePayV2(award_id, dt);
}

void QelCsProxy::StartNativePayV2(const std::string& award_id,
                                  const std::shared_ptr<ObjectData>& dt) {
  if (const Ref<IPlatform> store = IPlatform::Current()) store->QuvStartSdkPayV2(award_id, dt);
}

void QelCsProxy::ClearKeychain() { ZVTools::LocalStorageUtility::Instance()->ClearDeviceID(); }

void QelCsProxy::OpenVipUI(Node* root) {
  const std::shared_ptr<VipData>& vip = player().vip;
  VipPreviewUI::Open(root, vip ? vip->cost : 0);
}

void QelCsProxy::OpenLotteryGift() {
  Ref<UILotteryMachine> machine = UILotteryMachine::Instance();
  if (!machine) {
    machine =
        QuvUIUtility::CreateInstance(PrefabAssets::Instance()->prefabLottery.get(), screenLayer());
  }
  machine->OpenBronzeSlot();
}

void QelCsProxy::OpenDailyGift() { DailyGiftsUI::Open(screenLayer(), nullptr); }

int QelCsProxy::SiteId() { return ServerConfig::IntSiteID(); }
std::string QelCsProxy::Version() { return RuningServerConfig()->platformCf.bundleVersion; }
Ref<ServerConfig> QelCsProxy::RuningServerConfig() { return AssetsHelper::Instance()->SvConfig(); }

std::string QelCsProxy::GetLocalizationString(const std::string& key) {
  return Conf::LangMappingKeys::GetString(key);
}

std::string QelCsProxy::CryptoBytes(const Value::Bytes& bts) {
  return bts ? ZVSnsProxy::DecompressBytes({bts->begin(), bts->end()}) : "";
}

Value::Bytes QelCsProxy::CryptoString(const std::string& str) {
  const std::string body = ZVSnsProxy::CompressString(str);
  return std::make_shared<std::vector<std::uint8_t>>(body.begin(), body.end());
}

void QelCsProxy::LuaDecodeBytes(const Value::Bytes& bts, int size) {
  if (bts) SkrelFramework::LuaAssetbundUtil::EditorDecodeBytes(*bts, size);
}

int QelCsProxy::LuaLaterCall(float delay, const std::shared_ptr<ScriptFunction>& func,
                             const Value& tgt, const Value& arg) {
  return func ? SkrelManager::Instance()->run(callLater(delay, func, tgt, arg)) : 0;
}

void QelCsProxy::StopCoroutine(int co) {
  if (co != 0) SkrelManager::Instance()->stopRoutine(co);
}

void QelCsProxy::SayHello(const std::string& msg) { ZVGdb::L("CS QelCsProxy SayHello " + msg); }

void QelCsProxy::TestHastable(const std::shared_ptr<JsonMap>& hs) { ZVGdb::E(hs ? hs->size() : 0); }

}  // namespace QuvLua
