/*
 * Turns the current battle into a JSON map for the server, and turns a kept map back into the
 * records that a replay plays from. SetBattleLog does the writing for both the request and the
 * separate map of NewSetBattleLog. FillBattleLogData does the reading in a fixed order: defender,
 * settings, units, events, then sides, because the last step needs the heroes that earlier steps
 * stored. Both directions work on the BattleData and the Opponent held by PlayerManager, so a key
 * renamed in one half has to be renamed in the other.
 */
#include "battle_session/requests/SaveBattleLogEvent.h"

#include "alliance/guild/GuildInfoData.h"
#include "api/items/SendGetEquipsEvent.h"
#include "base/scene/MapExtraData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleResult.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/time/Clock.h"
#include "game/map/AStarPathMicro.h"
#include "game/objects/AvatarData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/collection/PetManager.h"

using VqJson::JsonDataReflector;

namespace {

// "position" holds the cell where the unit came onto the field. A hero's place at home therefore
// goes under "defence", and readUnit puts it back from there.
JsonMap entryOf(const RecordData& record) {
  const AvatarData& unit = *record.data;
  JsonMap entry;
  entry["uid"] = unit.uniqueID;
  entry["oid"] = unit.objectID;
  entry["position"] = unit.leftTopPos;
  entry["level"] = unit.level;
  entry["friend"] = unit.friend_;
  entry["time"] = record.ReleaseTime;
  // Other units get neither key. For a hero whose entry lacks "defence", readUnit falls back to
  // -1.
  if (const auto* const hero = dynamic_cast<const HeroData*>(&unit)) {
    entry["hp"] = hero->hp;
    entry["defence"] = hero->defencePos;
  }
  return entry;
}

void writeUnits(JsonMap& map, const BattleData& battle) {
  // A battle in which nobody was put down gets no "playdata", "result" or "battleReplayEvents". On
  // reading, that means an empty list of units and a null battleResult.
  if (battle.BattleReplayData.empty()) return;
  JsonList units;
  for (const RecordData& record : battle.BattleReplayData) units.push_back(entryOf(record));
  map["playdata"] = std::move(units);
  const auto reflector = JsonDataReflector::Instance();
  if (battle.battleResult) map["result"] = reflector->getJsonDataFromObject(battle.battleResult);
  // The same setting guards the reading in readEvents, so the events take part only where it is
  // on.
  if (Conf::GameSettingsConfManager::Instance()->HasRecordEvent())
    map["battleReplayEvents"] = reflector->getArrayFromGenericObject(battle.battleReplayEvents);
}

// Null when the reply has no map under the key; whoever uses the blessings has to expect that.
std::shared_ptr<SendGetEquipsEvent_EquipsData> blessingsOf(const JsonValue& value) {
  if (!value.map()) return nullptr;
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<SendGetEquipsEvent_EquipsData>(
      value);
}

}  // namespace

DESCRIBE(SaveBattleLogEvent, ZVSnsEvent) {}

// Writes straight into the map that the request sends, next to the name of the call.
bool SaveBattleLogEvent::setData() {
  addJsonData("api_name", api_name);
  return SetBattleLog(*SendData());
}

// Needs battleData, Player and Opponent to be in place. It only adds or replaces keys, so the map
// may already hold others, as the one in setData does.
bool SaveBattleLogEvent::SetBattleLog(JsonMap& map) {
  const PlayerManager* manager = PlayerManager::instance();
  const BattleData& battle = *manager->battleData;
  const auto reflector = JsonDataReflector::Instance();
  map["battle_id"] = battle.BattleID;
  // The end is counted in fixed steps, not in seconds. "total_battle_time" below is the one in
  // seconds, and readSettings limits each in its own unit.
  map["battle_end_time"] = ReplayManager::instance()->fixedUpdateCount();
  map["battle_rand_seed"] = battle.RandSeed;
  map["used_search_pos"] = battle.UsedRearchPos;
  map["replayVer"] = battle.replayVer;
  // The cast cuts off any fraction: 93.8 is sent as 93.
  map["total_battle_time"] = int(SnsGameManager::instance()->BattleTime);
  // Empty lists are left out instead of being sent empty. listOf makes an empty list of a missing
  // key, so the reader sees no difference.
  if (!battle.RelativeDamageDataList().empty()) {
    map["relative_damage_list"] =
        reflector->getArrayFromGenericObject(battle.RelativeDamageDataList());
  }
  map["hero_extra_hp_attack"] = manager->Player->GetHeroExtraHp();
  map["hero_extra_hp_defence"] = manager->Opponent->GetHeroExtraHp();
  writeUnits(map, battle);
  if (!battle.heroOrders.empty())
    map["hero_orders"] = reflector->getArrayFromGenericObject(battle.heroOrders);
  if (!battle.petCmds.empty())
    map["petCmds"] = reflector->getArrayFromGenericObject(battle.petCmds);
  // Left out when there is no list of what was robbed.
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

// The id goes into the battle's record at once, because FillBattleLogData does not take it from
// the reply, and the errors in readUnits name the battle by it.
void GetBattleLogEvent::setData(const std::string& battleID) {
  PlayerManager::instance()->battleData->BattleID = battleID;
  addJsonData("api_name", api_name);
  addJsonData("battle_id", battleID);
}

// A request without any reply fails in the same way as a reply without a record.
bool GetBattleLogEvent::getData() { return RecvData() && FillBattleLogData(*RecvData()); }

namespace {

int number(const JsonMap& map, const char* key) { return ZVSnsEvent::jsEmptyToInt(map.get(key)); }

// Null when the key is missing or holds something other than a map, so a caller has to check
// before it uses the record, as readSettings does with the result.
template <class T>
std::shared_ptr<T> recordOf(const JsonMap& map, const char* key) {
  const JsonValue value = map.get(key);
  if (!value.map()) return nullptr;
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(value);
}

// A missing key or a value that is no list gives an empty list. Single entries may still come out
// null where T is a pointer, which is why readEvents erases those.
template <class T>
std::vector<T> listOf(const JsonMap& map, const char* key) {
  const JsonValue value = map.get(key);
  if (!value.list()) return {};
  return JsonDataReflector::Instance()->getCustomGenericObjectFromArray<std::vector<T>>(value);
}

// Has to run before readSides, which takes the defending heroes from the heroDict filled here.
void readDefender(const JsonMap& reply, const JsonMap& log) {
  PlayerData& defender = *PlayerManager::instance()->Opponent;
  defender.BuildData = reply.get("map").as<std::shared_ptr<JsonMap>>();
  defender.InitGold(number(reply, "gold"));
  defender.InitFood(number(reply, "food"));
  defender.groupId = number(reply, "group_id");  // heroes of the computer are stronger
  // The opponent's record is shared and outlives a replay. When the reply brings no hero list,
  // nothing else here would remove the heroes of the base shown before.
  defender.heroDict.clear();
  if (const JsonList* const heroes = reply.get("hero_list").list()) {
    GetOpponentOrNpcRoleVarEvent::SetHeroData(defender, *heroes, false);
  }
  // -1 stands for a defender without a guild. BannerId then keeps its old value, so HasGuild has
  // to be asked first.
  const int banner = number(reply, "banner_id");
  defender.GuildInfo->HasGuild = banner != -1;
  if (banner != -1) defender.GuildInfo->BannerId = banner;
  // This value comes from the log, not from the reply around it. A log without the key leaves the
  // defender's value untouched.
  if (log.contains("hero_extra_hp_defence")) {
    defender.InitHeroExtraHp(number(log, "hero_extra_hp_defence"));
  }
}

void readSettings(BattleData& battle, const JsonMap& log) {
  constexpr int longest = 60 * 60;  // seconds
  // Turns the limit of one hour into fixed steps. With a step of 0.02 seconds, for example, 3600 /
  // 0.02 gives 180000 steps.
  const int steps = num::toInt(longest / Clock::stepTime());
  // Whatever number the log holds, the replay ends within the hour, and a negative end becomes 0.
  battle.BattleTime = num::clamp(number(log, "battle_end_time"), 0, steps);
  battle.RandSeed = number(log, "battle_rand_seed");
  battle.UsedRearchPos = number(log, "used_search_pos");
  battle.total_battle_time = num::clamp(number(log, "total_battle_time"), 0, longest);
  battle.HeroExtraHpAttack = number(log, "hero_extra_hp_attack");
  battle.replayVer = log.get("replayVer").text();
  battle.SetRelativeDamageData(listOf<QelPet::RelativeDamageData>(log, "relative_damage_list"));
  battle.battleResult = recordOf<BattleResult>(log, "result");
  // A log without a result is still playable; battleResult just stays null.
  if (!battle.battleResult) return;
  // Keeps the result within what a battle can give: 5 stars become 3, and a damage of 140 percent
  // becomes 100.
  battle.battleResult->star = num::clamp(battle.battleResult->star, 0, 3);
  battle.battleResult->damageRatio = num::clamp(battle.battleResult->damageRatio, 0, 100);
}

// Heroes have the stars of the attacker's heroes of their kind, and wear what those wear.
std::shared_ptr<AvatarData> readUnit(const JsonMap& entry,
                                     const std::vector<std::shared_ptr<HeroData>>& attackers) {
  const int kind = number(entry, "oid");
  // Other units start out blank. readUnits fills in uid, kind, cell, level and side for them as
  // well as for heroes.
  if (!isHero(kind)) return std::make_shared<AvatarData>();
  // The hero is read from the entry itself, so that he gets the values he had in this battle, such
  // as the hp that entryOf wrote.
  const auto hero = JsonDataReflector::Instance()->getCustomObjectFromJsonData<HeroData>(
      std::make_shared<JsonMap>(entry));
  // Lists of heroes call it "position", which here is where he came onto the field.
  hero->defencePos = entry.contains("defence") ? number(entry, "defence") : -1;
  const auto known = GetBattleLogEvent::GetHeroDataByObjectID(attackers, kind);
  // A hero whose kind is not among the attackers keeps the stars and equipment that the entry gave
  // him.
  if (known) {
    hero->star = known->star;
    hero->equipment_list = known->equipment_list;
  }
  // Comes after the copying above, so that it checks the list the hero really wears.
  hero->CheckEquipmentValid();
  return hero;
}

// The units as they were put down.
void readUnits(BattleData& battle, const JsonMap& log,
               const std::vector<std::shared_ptr<HeroData>>& attackers) {
  // Cells are numbered through the whole square, from 0 to cells - 1. A grid of 40, for example,
  // would have 1600 cells, the last being 1599.
  constexpr int cells = AStarPathMicro::GRID_SIZE * AStarPathMicro::GRID_SIZE;
  battle.BattleReplayData.clear();
  const JsonValue units = log.get("playdata");
  constexpr std::size_t most = 500;  // more than all camps hold
  // Without a list the loop runs over an empty one. The choice yields a temporary copy, which
  // lives as long as the loop.
  for (const JsonValue& value : units.list() ? *units.list() : JsonList()) {
    if (!value.map()) continue;
    // Only accepted units count towards the limit. The 500 already read stay, so the battle can
    // still be replayed with them.
    if (battle.BattleReplayData.size() == most) {
      Log::error("the record of battle {} has more than {} units", battle.BattleID, most);
      break;
    }
    const JsonMap& entry = *value.map();
    const int cell = number(entry, "position"), level = number(entry, "level");
    // Checked before the unit is made. One bad entry costs only that unit and not the whole
    // replay.
    if (cell < 0 || cell >= cells || level < 0) {
      Log::error("the record of battle {} has a unit outside of the map or without a level: {}",
                 battle.BattleID, VqJson::RuntimeJSON::jsonEncode(value));
      continue;
    }
    const auto unit = readUnit(entry, attackers);
    unit->uniqueID = number(entry, "uid");
    unit->objectID = number(entry, "oid");
    // For a hero this also replaces whatever the reflector made of "position", which in this log
    // means the cell on the field.
    unit->leftTopPos = cell;
    unit->level = level;
    unit->friend_ = ZVSnsEvent::GetJsonBool(entry.get("friend"));
    // The time is the fixed step at which the unit entered, as BattleSceneManager::RecordData took
    // it from the recorder.
    battle.BattleReplayData.push_back({unit, number(entry, "time")});
  }
}

// What its objects did, when both sides of the log know of it.
void readEvents(BattleData& battle, const JsonMap& log) {
  // Both lists are cleared first because the code below may not assign them: the log can lack
  // "petCmds", and the setting can switch the events off. Otherwise those of the last replay would
  // remain.
  battle.battleReplayEvents.clear();
  battle.petCmds.clear();
  battle.heroOrders = listOf<HeroOrder>(log, "hero_orders");
  if (log.contains("petCmds")) {
    // The parser has to be registered before the commands below are read.
    QelPet::PetReplayManager::Instance()->RegisterCmdParser();
    battle.petCmds = listOf<std::shared_ptr<QelPet::ReplayData>>(log, "petCmds");
    // Entries that could not be read are dropped, so that the player of the commands meets no
    // null.
    std::erase(battle.petCmds, nullptr);
  }
  if (!Conf::GameSettingsConfManager::Instance()->HasRecordEvent()) return;
  battle.battleReplayEvents = listOf<std::shared_ptr<RecordEvent>>(log, "battleReplayEvents");
  std::erase(battle.battleReplayEvents, nullptr);
}

// Runs last: it needs the defender's heroes from readDefender and the units from readUnits.
void readSides(BattleData& battle, const JsonMap& reply,
               const std::vector<std::shared_ptr<HeroData>>& attackers) {
  QelPet::PetManager::Instance()->SetBattleLogPetData(reply);
  QuvData::SkinDataManager::Instance()->SetBattleLogSkinData(std::make_shared<JsonMap>(reply));
  battle.BlessingDefData = GetBattleLogEvent::BlessingDefData(reply);
  battle.BlessingAttData = GetBattleLogEvent::BlessingAttData(reply);
  battle.attack_player = recordOf<BattlePlayerInfo>(reply, "attack_player");
  battle.defence_player = recordOf<BattlePlayerInfo>(reply, "defence_player");
  auto* const shared = QuvData::ZVGlobalDataManager::Instance();
  // The flag tells the sides apart: true for the attacker's buildings, false for the defender's. A
  // missing key passes on null.
  for (const auto& [key, attacks] :
       {std::pair("map_extra_attack", true), {"map_extra_defence", false}}) {
    // None forgets what the buildings of the replay before carried.
    shared->SetExtraData(recordOf<QuvData::MapExtraData>(reply, key), attacks, true);
  }
  std::vector<std::shared_ptr<HeroData>> defenders, units;
  for (const auto& [kind, hero] : PlayerManager::instance()->Opponent->heroDict) {
    defenders.push_back(hero);
  }
  // Only heroes are wanted here; for other units the cast gives null and they are skipped.
  for (const RecordData& unit : battle.BattleReplayData) {
    if (const auto hero = std::dynamic_pointer_cast<HeroData>(unit.data)) units.push_back(hero);
  }
  const auto whole = std::make_shared<JsonMap>(reply);
  battle.SetHeroRelationships(attackers, defenders, whole);
  battle.SetExtraDataRelationships(attackers, defenders, whole);
  battle.SetReplayHeroExtraDataRelationships(units);
  battle.SetReplayRelativeArtifactSkillDatas(attackers, defenders);
}

}  // namespace

// The record is looked for before anything is changed, so after false the battle and the opponent
// are as they were.
bool GetBattleLogEvent::FillBattleLogData(const JsonMap& reply) {
  const JsonValue told = reply.get("log");
  if (!told.map()) {
    Log::error("the battle cannot be replayed: the server's reply holds no record of it");
    return false;
  }
  const JsonMap& log = *told.map();
  BattleData& battle = *PlayerManager::instance()->battleData;
  readDefender(reply, log);
  readSettings(battle, log);
  // Read once and handed on twice: readUnits takes stars and equipment from these heroes, and
  // readSides links them with the defenders. A missing list gives no attackers, and the units are
  // still read.
  const JsonValue heroes = reply.get("hero_list_attack");
  const auto attackers = GetHeroDatas(heroes.list() ? *heroes.list() : JsonList());
  readUnits(battle, log, attackers);
  readEvents(battle, log);
  readSides(battle, reply, attackers);
  return true;
}

// Goes through a dictionary by kind, so the result holds at most one hero of each kind. The false
// says that they are not the player's own and have nothing to do with his bag.
std::vector<std::shared_ptr<HeroData>> GetBattleLogEvent::GetHeroDatas(const JsonList& list) {
  Dictionary<QELObjectID, std::shared_ptr<HeroData>> heroes;
  GetOpponentOrNpcRoleVarEvent::SetHeroData(heroes, list, false);
  std::vector<std::shared_ptr<HeroData>> made;
  for (const auto& [kind, hero] : heroes) made.push_back(hero);
  return made;
}

// Gives the first hero of that kind, or null when there is none, which readUnit takes as a reason
// to leave the hero as he is.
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
