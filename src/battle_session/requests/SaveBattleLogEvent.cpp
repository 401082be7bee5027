#include "battle_session/requests/SaveBattleLogEvent.h"

#include "api/SendGetEquipsEvent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleResult.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/JsonDataReflector.h"
#include "game/AvatarData.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "net/SnsGameManager.h"
#include "pet_modes/ReplayData.h"

using VqJson::JsonDataReflector;

namespace {

JsonMap entryOf(const RecordData& record) {
  const AvatarData& unit = *record.data;
  JsonMap entry;
  entry["uid"] = unit.uniqueID;
  entry["oid"] = unit.objectID;
  entry["position"] = unit.leftTopPos;
  entry["level"] = unit.level;
  entry["friend"] = unit.friend_;
  entry["time"] = record.ReleaseTime;
  if (const auto* const hero = dynamic_cast<const HeroData*>(&unit)) {
    entry["hp"] = hero->hp;
    entry["defence"] = hero->defencePos;
  }
  return entry;
}

void writeUnits(JsonMap& map, const BattleData& battle) {
  if (battle.BattleReplayData.empty()) return;
  JsonList units;
  for (const RecordData& record : battle.BattleReplayData) units.push_back(entryOf(record));
  map["playdata"] = std::move(units);
  const auto reflector = JsonDataReflector::Instance();
  if (battle.battleResult) map["result"] = reflector->getJsonDataFromObject(battle.battleResult);
  if (Conf::GameSettingsConfManager::Instance()->HasRecordEvent())
    map["battleReplayEvents"] = reflector->getArrayFromGenericObject(battle.battleReplayEvents);
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> blessingsOf(const JsonValue& value) {
  if (!value.map()) return nullptr;
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<SendGetEquipsEvent_EquipsData>(
      value);
}

}  // namespace

DESCRIBE(SaveBattleLogEvent, ZVSnsEvent) {}

bool SaveBattleLogEvent::setData() {
  addJsonData("api_name", api_name);
  return SetBattleLog(*SendData());
}

bool SaveBattleLogEvent::SetBattleLog(JsonMap& map) {
  const PlayerManager* manager = PlayerManager::instance();
  const BattleData& battle = *manager->battleData;
  const auto reflector = JsonDataReflector::Instance();
  map["battle_id"] = battle.BattleID;
  map["battle_end_time"] = ReplayManager::instance()->fixedUpdateCount();
  map["battle_rand_seed"] = battle.RandSeed;
  map["used_search_pos"] = battle.UsedRearchPos;
  map["replayVer"] = battle.replayVer;
  map["total_battle_time"] = int(SnsGameManager::instance()->BattleTime);
  if (!battle.RelativeDamageDataList().empty()) {
    map["relative_damage_list"] =
        reflector->getArrayFromGenericObject(battle.RelativeDamageDataList());
  }
  map["hero_extra_hp_attack"] = manager->Player->GetHeroExtraHp();
  map["hero_extra_hp_defence"] = manager->Opponent->GetHeroExtraHp();
  writeUnits(map, battle);
  if (!battle.petCmds.empty())
    map["petCmds"] = reflector->getArrayFromGenericObject(battle.petCmds);
  if (const auto robbed = battle.ServerRotData()) map["rob_res_list"] = robbed;
  return true;
}

std::shared_ptr<JsonMap> SaveBattleLogEvent::NewSetBattleLog() {
  const auto map = std::make_shared<JsonMap>();
  SetBattleLog(*map);
  return map;
}

DESCRIBE(EWarSaveBattleLogEvent, SaveBattleLogEvent) {}

DESCRIBE(GetBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleLogEvent::setData(const std::string& battleID) {
  PlayerManager::instance()->battleData->BattleID = battleID;
  addJsonData("api_name", api_name);
  addJsonData("battle_id", battleID);
}

void GetBattleLogEvent::getData() {
  if (RecvData()) FillBattleLogData(*RecvData());
}

void GetBattleLogEvent::FillBattleLogData(const JsonMap& /*reply*/) { NOT_BUILT(); }

std::vector<std::shared_ptr<HeroData>> GetBattleLogEvent::GetHeroDatas(const JsonList& list) {
  Dictionary<QELObjectID, std::shared_ptr<HeroData>> heroes;
  GetOpponentOrNpcRoleVarEvent::SetHeroData(heroes, list, false);
  std::vector<std::shared_ptr<HeroData>> made;
  for (const auto& [kind, hero] : heroes) made.push_back(hero);
  return made;
}

std::shared_ptr<HeroData> GetBattleLogEvent::GetHeroDataByObjectID(
    const std::vector<std::shared_ptr<HeroData>>& heros, int objectID) {
  for (const auto& hero : heros) {
    if (hero->objectID == objectID) return hero;
  }
  return nullptr;
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetBattleLogEvent::BlessingDefData(
    const JsonMap& reply) {
  return blessingsOf(reply.get("blessing_defence"));
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetBattleLogEvent::BlessingAttData(
    const JsonMap& reply) {
  return blessingsOf(reply.get("blessing_attack"));
}
