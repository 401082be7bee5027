/*
 * Turns layouts into records that the active scene creates, and gathers the buildings of a scene
 * into a layout again. The setup methods for levels, challenges and pet dungeons put loot and name
 * on a player first and then hand the map to CreateBuildingDataByHashtable, which reads, orders
 * and creates. Writing runs from ScriptToData, which collects records, to MakeJsonData, which
 * turns them into entries. Both directions replace the one list mBuildingData, so what it holds
 * depends on which ran last, and SetupPetPvp builds from whatever is there.
 */
#include "game/layouts/QELDataManager.h"

#include "api/base/SetAndDeleteBuildDatas.h"
#include "base/scene/BuildSceneManager.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/ChallengeMapData.h"
#include "config/modes/StageConf.h"
#include "config/pets/PetDungeonConf.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/buildings/HutData.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/LayoutEntry.h"
#include "game/layouts/LevelSaveData.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(QELDataManager, Component) {}

namespace {

constexpr const char* mapKey = "map";

PlayerData& opponent() { return *PlayerManager::instance()->Opponent; }

// Troops look for their camps; workers and heroes for the buildings that they belong to.
int placeInOrder(const ObjectData& record) {
  // The numbers matter by their order alone: camps, then everything else, then huts, then the
  // shrine.
  switch (record.objectID) {
    case BID_MilitaryCamp:
      return 0;
    case BID_Hut:
      return 2;
    case BID_Shrine:
      return 3;
    default:
      return 1;
  }
}

// A player in whose base nothing but fighting matters has neither arches nor decorations.
bool leftOutInBattle(const ObjectData& record) {
  return record.objectID == BID_Arch ||
         (record.objectID >= DID_DecorationBegin && record.objectID <= DID_DecorationEnd);
}

// What the active scene makes of a base, in this order. Chance picks buildings by it, so a battle
// and its replay must agree, however each of them gets the base.
QELDataManager::Records inOrder(QELDataManager::Records records) {
  constexpr int lastPlayerGroup = 100;
  if (QELCamera::ActiveScene<HighLimitSceneManger>() && opponent().groupId > lastPlayerGroup)
    std::erase_if(records, [](const auto& record) { return leftOutInBattle(*record); });
  // Must be stable: records of equal place keep the order of the layout, without which chance
  // could pick differently in a replay.
  stableSort(records, [](const auto& a, const auto& b) {
    return QELDataManager::ComparerBuildData(*a, *b) < 0;
  });
  const auto isCamp = [](const auto& record) { return record->objectID == BID_MilitaryCamp; };
  // The sort has put the camps in front, so the search finds their end; camps 1, 2, 3 become 3, 2,
  // 1 and the rest stays.
  std::reverse(records.begin(), std::ranges::find_if_not(records, isCamp));
  const auto shrine = std::ranges::find(records, BID_Shrine, &ObjectData::objectID);
  // Shrines sort last, so from the first one to the end there is nothing else. Of S1, S2, S3 the
  // first two go; with a single one the range is empty.
  if (shrine != records.end()) records.erase(shrine, records.end() - 1);  // the last one counts
  return records;
}

void create(const QELDataManager::Records& records) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  scene->OnCreate(records);
  scene->LateOnCreate();
}

void setLoot(PlayerData& player, const Conf::ChallengeMapData& data) {
  player.InitGem(std::max(data.gem, 0));
  player.InitGold(data.gold);
  player.InitFood(data.oil);
  player.InitIron(data.iron);
}

std::shared_ptr<JsonMap> layoutOf(const JsonValue& value) {
  const auto* map = value.get<Value::Map>();
  // What is no map becomes null, which loading takes for an empty base and not for a base without
  // its map.
  return map ? *map : nullptr;
}

}  // namespace

Ref<QELDataManager> QELDataManager::instance() {
  if (!*live<QELDataManager>) {
    // This is logged and no more: the caller then gets null.
    ZVTools::ZVGdb::L("QELDataManager is singleton, please add the script to a gameobjec.");
  }
  return *live<QELDataManager>;
}

void QELDataManager::onWake() {
  // The first one to wake stays the instance; a second is logged and not registered.
  if (*live<QELDataManager>) {
    ZVTools::ZVGdb::L("QELDataManager is singleton, please add the script only once!");
    return;
  }
  *live<QELDataManager> = this;
}

void QELDataManager::LoadFromString(const std::shared_ptr<JsonMap>& layout) {
  CreateBuildingDataByHashtable(layout);
}

void QELDataManager::CreateBuildingDataByHashtable(const std::shared_ptr<JsonMap>& layout) {
  // Returns before mBuildingData is touched, so the records of an earlier layout stay in it.
  if (!layout) return create({});
  const JsonValue* map = layout->find(mapKey);
  if (!map) {
    Log::error("A base has come without its map; the player stays at home.");
    if (const auto game = QuvGameManager::instance()) game->ReturnHome();
    return;
  }
  Records records;
  constexpr int lots = MapManager::MAP_SIZE * MapManager::MAP_SIZE;
  // A map that is there but no list gives an empty base, which is created all the same.
  for (const JsonValue& entry : map->list() ? *map->list() : JsonList()) {
    // Counts records that were accepted, not entries; the base is still created with those read so
    // far.
    if (records.size() == lots) {
      Log::error("a base has more buildings than there are places");
      break;
    }
    if (const auto record = entry.map() ? JsonToData(*entry.map()) : nullptr)
      records.push_back(record);
  }
  mBuildingData = inOrder(std::move(records));
  std::vector<std::shared_ptr<HutData>> huts;
  for (const auto& record : mBuildingData) {
    if (record->objectID == BID_Hut) huts.push_back(std::static_pointer_cast<HutData>(record));
  }
  // After the ordering, since the first hut in it keeps its building, and before create, so that
  // the scene gets the corrected huts.
  FreeSameWorkerFromBuilding(huts);
  create(mBuildingData);
}

// Neither stores the records in mBuildingData nor looks for huts that share a building.
void QELDataManager::CreateBuildingData(Records records) { create(inOrder(std::move(records))); }

int QELDataManager::ComparerBuildData(const ObjectData& a, const ObjectData& b) {
  return placeInOrder(a) - placeInOrder(b);
}

// Of several huts whose builder works on the same building, the first one keeps it.
void QELDataManager::FreeSameWorkerFromBuilding(const std::vector<std::shared_ptr<HutData>>& huts) {
  std::vector<int> claimed;
  for (const auto& hut : huts) {
    // Huts with 7, 7, 0, 0 end as 7, 0, 0, 0, and just the second is marked. Zero is not claimed,
    // so idle huts do not clash.
    if (IsUpgrading(claimed, hut->upgradeBuildingID)) {
      hut->upgradeBuildingID = 0;
      hut->IsWrong(true);
    }
    if (hut->upgradeBuildingID != 0) claimed.push_back(hut->upgradeBuildingID);
  }
}

bool QELDataManager::IsUpgrading(const std::vector<int>& buildings, int uid) {
  return std::find(buildings.begin(), buildings.end(), uid) != buildings.end();
}

void QELDataManager::LoadLevelMap(const std::string& id) {
  const auto map = LevelSaveData::Instance()->FindMap(id);
  // Thrown before the name is set, so an unknown id leaves the player as he was.
  if (!map) throw std::runtime_error("Cannot find map(" + id + ")");
  const bool editing = SnsGlobal::instance()->isEditMode;
  PlayerData& owner = editing ? player() : opponent();
  owner.InitNickName(Conf::LangMappingKeys::GetString("MapName_" + id));
  CreateBuildingDataByHashtable(layoutOf(ZVSnsProxy::jsonDecode(map->m_Data)));
}

void QELDataManager::SetupLocalLevel() {
  const SnsGameManager* session = SnsGameManager::instance();
  // A challenge from the server goes first; without one, the session's own challenge must be set.
  if (session->nChallengeCfg) {
    SetupServerSingleMap();
    return;
  }
  PlayerData& player = opponent();
  for (const LevelSaveData::Reward& reward : session->challenge->m_Rewards) {
    switch (reward.m_Res) {
      case RESOURCE_Gold:
        player.InitGold(reward.m_Value);
        break;
      case RESOURCE_Food:
        player.InitFood(reward.m_Value);
        break;
      case RESOURCE_Iron:
        player.InitIron(reward.m_Value);
        break;
      case RESOURCE_Diamond:
        player.InitGem(reward.m_Value);
        break;
      default:
        break;
    }
  }
  // Last, because this already creates the scene; the loot is on the opponent by then.
  LoadLevelMap(session->challenge->m_MapId);
}

void QELDataManager::SetupServerSingleMap() {
  const auto& data = SnsGameManager::instance()->nChallengeCfg->Data();
  PlayerData& player = opponent();
  setLoot(player, *data);
  player.InitNickName(Conf::LangMappingKeys::GetStringEx(data->challenge_name));
  if (const JsonList* heroes = data->hero_list.list()) {
    GetOpponentOrNpcRoleVarEvent::SetHeroData(player, *heroes, false);
  }
  CreateBuildingDataByHashtable(layoutOf(data->map));
}

void QELDataManager::SetupPetDungeon() {
  const auto& data = SnsGameManager::instance()->nPetDungeonCfg->Data();
  if (data) {
    setLoot(opponent(), *data);
    opponent().InitNickName(data->nickname);
  }
  // Without data the scene is created empty, and loot and name stay as they were.
  CreateBuildingDataByHashtable(data ? layoutOf(data->map) : nullptr);
}

// Passes a copy, so the ordering leaves mBuildingData itself alone.
void QELDataManager::SetupPetPvp() { CreateBuildingData(mBuildingData); }

std::shared_ptr<JsonMap> QELDataManager::SaveToString(bool needAllUpdate, bool isPlayer) {
  return MakeJsonData(needAllUpdate, isPlayer);
}

std::shared_ptr<JsonMap> QELDataManager::MakeJsonData(bool needAllUpdate, bool isPlayer) {
  ScriptToData(needAllUpdate, isPlayer);
  // Tested before the stable buildings are left out, so a change to those alone gives a layout
  // with an empty list, not null.
  if (mBuildingData.empty()) return nullptr;
  const auto stable = isPlayer ? nullptr
                               : Conf::GameplayConfManager::Instance()
                                     ->GetConfig<SetAndDeleteBuildDatas::StableBuildsConf>();
  JsonList entries;
  for (const auto& record : mBuildingData) {
    if (stable && stable->IsStable(QELObjectID(record->objectID))) continue;
    entries.emplace_back(DataToJson(*record));
  }
  return std::make_shared<JsonMap>(JsonMap{{mapKey, std::move(entries)}});
}

void QELDataManager::ScriptToData(bool needUpdateAll, bool isPlayer) {
  // Cleared first, so without a scene the list is empty and MakeJsonData returns null.
  mBuildingData.clear();
  const QELCamera* camera = QELCamera::instance();
  const Ref<SceneManager> scene =
      isPlayer ? Ref<SceneManager>(camera->buildSceneManager()) : camera->activeSceneManager();
  if (!scene) return;  // the game can end before its scenes have begun
  for (const Ref<QELBuilding>& building : scene->GetBuildingList()) {
    if (!needUpdateAll && !building->Dirty()) continue;
    // Collecting takes the mark away, even from a building without a record: a second call for
    // changed ones passes it over until it is marked again.
    building->Dirty(false);
    if (building->BuildingData()) mBuildingData.push_back(building->BuildingData());
  }
}

bool QELDataManager::SaveLevelLocal(const std::string& id) {
  const auto layout = MakeJsonData(true, true);
  // A player's base without buildings is refused, not saved as empty.
  if (!layout) return false;
  const std::string name = player().GetNickName();
  ZVTools::ZVGdb::L(name);
  (*layout)["MapName"] = name;
  return SaveToFile(id, ZVSnsProxy::jsonEncode(layout));
}

bool QELDataManager::SaveToFile(const std::string& id, const std::string& layout) {
  ZVTools::ZVGdb::L("SaveToFile!");
  const auto map = LevelSaveData::Instance()->FindMap(id);
  if (!map) return false;
  // Changes the map in the shared table, so LoadLevelMap with this id builds the new layout from
  // now on.
  map->m_Data = layout;
  LevelSaveData::Instance()->Save();
  return true;
}

std::shared_ptr<JsonMap> QELDataManager::DataToJson(const ObjectData& record) {
  return LayoutEntry::write(record);
}

std::shared_ptr<ObjectData> QELDataManager::JsonToData(const JsonMap& entry) {
  return LayoutEntry::read(entry);
}

std::shared_ptr<ObjectData> QELDataManager::HashtableToData(const JsonMap& entry) {
  return JsonToData(entry);
}
