/*
 * Turns an entry of a layout into a record, and a record back into an entry. Both ways run through
 * allKeys, which names the keys once; the Reader or Writer handed to it decides in which direction
 * the values move. Reading first checks the entry, then creates a record of the class that its
 * kind asks for, then fills it. Which further keys take part is found by casting the record, so it
 * must have its final class before the keys are run.
 */
#include "game/layouts/LayoutEntry.h"

#include "alliance/guild/GuildCastleData.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "battle/defences/DungeonCastleData.h"
#include "battle/defences/GuardianEagleData.h"
#include "battle/defences/HellTowerData.h"
#include "battle/defences/SlimeTowerData.h"
#include "battle/defences/TrapTimeData.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/RallyPointData.h"
#include "battle/units/ArmyData.h"
#include "core/json/RuntimeJSON.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/BuildingKinds.h"
#include "game/buildings/HutData.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/map/AStarPathMicro.h"
#include "game/map/MapManager.h"
#include "game/objects/AvatarData.h"
#include "game/objects/QELMessage.h"
#include "game/objects/QELObjectID.h"
#include "net/requests/ZVSnsEvent.h"
#include "pets/towers_and_posts/PetRallyData.h"
#include "pets/towers_and_posts/PetTowerData.h"

namespace {

using Troops = std::vector<std::shared_ptr<ArmyData>>;
constexpr int mostTroops = 10000;     // of one kind, in one place
constexpr int highestLevel = 1000;    // levels that a table lacks read as its highest one
constexpr int highestKind = 1000000;  // scripts add kinds of their own

// Goes through the keys of an entry and takes each value over, so that one list of keys serves both
// ways.
class Reader {
 public:
  static constexpr bool reads = true;
  explicit Reader(const JsonMap& entry) : entry_(entry) {}

  // A missing key does not keep the default of the field: the field gets what GetJsonInt makes of
  // a value that is none.
  void operator()(const char* key, int& value) { value = ZVSnsEvent::GetJsonInt(at(key)); }
  void operator()(const char* key, bool& value) { value = ZVSnsEvent::GetJsonBool(at(key)); }
  void operator()(const char* key, Troops& troops) {
    const JsonValue found = at(key);
    // Anything but a list reads as no troops. The conditional yields a temporary copy, which the
    // loop keeps alive.
    for (const JsonValue& each : found.list() ? *found.list() : JsonList()) {
      if (!each.map()) continue;
      Reader reader(*each.map());
      auto troop = std::make_shared<ArmyData>();
      int count = 0;
      reader("avatar_id", troop->avatar_id);
      reader("level", troop->level);
      reader("num", count);
      // Zero and 10000 pass; -1 and 10001 drop this one kind, while the rest of the list is still
      // read.
      if (count < 0 || count > mostTroops) {
        Log::error("{} troops of the kind {} stand in a base: they are left out", count,
                   troop->avatar_id);
        continue;
      }
      troop->num(count);
      troops.push_back(std::move(troop));
    }
  }

 private:
  JsonValue at(const char* key) const { return entry_.get(key); }
  const JsonMap& entry_;
};

// Offers the same three calls as Reader, so that allKeys compiles with either. It takes plain
// values and const lists, because the record being written is const.
class Writer {
 public:
  static constexpr bool reads = false;
  explicit Writer(JsonMap& entry) : entry_(entry) {}

  void operator()(const char* key, int value) { entry_[key] = value; }
  void operator()(const char* key, bool value) { entry_[key] = value; }
  void operator()(const char* key, const Troops& troops) {
    JsonList list;
    for (const auto& troop : troops) {
      list.emplace_back(
          JsonMap{{"avatar_id", troop->avatar_id}, {"level", troop->level}, {"num", troop->num()}});
    }
    entry_[key] = std::move(list);
  }

 private:
  JsonMap& entry_;
};

// Runs the keys for the record if it is of that class.
template <class T, class Record, class Keys>
bool as(Record& record, Keys keys) {
  // A const record is cast to a const T: the same helper then serves writing, where the record
  // must not change.
  auto* typed = dynamic_cast<std::conditional_t<std::is_const_v<Record>, const T, T>*>(&record);
  if (typed) keys(*typed);
  return typed;
}

// The keys that only some kinds have. The server program keeps those that stand in
// backend/Accepted.cpp.
template <class Entry, class Record>
void ownKeys(Entry& entry, Record& record) {
  const auto shots = [&](auto& tower) { entry("active_times_left", tower.activeTimesLeft); };
  const auto tower = [&](auto& r) {
    entry("attack_mode", r.attackMode);
    shots(r);
  };
  const auto training = [&](auto& r) {
    entry("train_list", r.trainList);
    entry("is_buffered", r.buffered);
    entry("train_start_time", r.trainStartTime);
  };
  // Pet towers and units are told, and not written back.
  if (Entry::reads && (as<QelPet::PetTowerData>(record, shots) ||
                       as<AvatarData>(record, [&](auto& r) { entry("friend", r.friend_); }))) {
    // When writing, Entry::reads is false, so neither cast is tried and the record goes on to the
    // chain below.
    return;
  }
  // The chain ends at the first class that fits, so a record gets the keys of one link. A class
  // derived from another in the chain would have to stand before it. A record that fits none is
  // left with the shared keys of allKeys.
  as<HutData>(record, [&](auto& r) { entry("upgrade_building_id", r.upgradeBuildingID); }) ||
      as<ResourceCollectorData>(record,
                                [&](auto& r) {
                                  entry("last_clear_time", r.lastClearTime);
                                  entry("plundered_num", r.plunderedResourceNum);
                                }) ||
      as<BarracksData>(record, training) ||
      as<AlchemyData>(record,
                      [&](auto& r) {
                        training(r);
                        entry("alchemy_list", r.alchemyList);
                      }) ||
      as<MilitaryCampData>(record, [&](auto& r) { entry("military_list", r.militaryList); }) ||
      as<LaboratoryData>(record,
                         [&](auto& r) {
                           entry("is_research", r.isResearch);
                           entry("research_id", r.researchID);
                           entry("research_end_time", r.researchEndTime);
                         }) ||
      as<GuildCastleData>(record,
                          [&](auto& r) {
                            entry("solider_list", r.dungeonMilitaries);
                            entry("total_vol", r.totalStorage);
                            entry("last_request_time", r.lastRequestTime);
                            // The flag travels as a number, so it goes through a local int: true
                            // is written as 1, and a 2 that is read counts as true.
                            int complete = r.isComplete ? 1 : 0;
                            entry("is_complete", complete);
                            // Writing has a const record, for which this assignment would not
                            // compile; hence the choice at compile time.
                            if constexpr (Entry::reads) r.isComplete = complete != 0;
                          }) ||
      as<TrapTimeData>(record, [&](auto& r) { entry("effect_end_time", r.effectEndTime); }) ||
      as<RallyPointData>(record, [&](auto& r) { entry("hero_id", r.heroID); }) ||
      as<DefensePostData>(record, [&](auto& r) { entry("hero_id", r.hero_id); }) ||
      as<HellTowerData>(record, tower) || as<GuardianEagleData>(record, tower) ||
      as<SlimeTowerData>(record, shots) ||
      as<ZVTools::DungeonCastleData>(record, [&](auto& r) { entry("order", r.order); }) ||
      as<QelPet::PetRallyData>(record, [&](auto& r) {
        entry("order", r.order);
        entry("boss", r.boss);
      });
}

template <class Entry, class Record>
void allKeys(Entry& entry, Record& record) {
  entry("build_id", record.uniqueID);
  entry("build_type", record.objectID);
  entry("position", record.leftTopPos);
  entry("level", record.level);
  as<BuildingData>(record, [&](auto& r) {
    entry("status", r.buildingState);
    entry("update_end_time", r.updateEndTime);
  });
  ownKeys(entry, record);
}

// Both ranges include their ends. The answer decides which class read creates and on which grid
// isSound measures the position, so both must use this one test.
bool isUnit(int kind) {
  return (kind >= AID_Footman && kind <= AID_Flamen) || (kind >= AID_Dragon && kind <= lastTroop);
}

}  // namespace

// Stricter than Reader, which skips elements that are no maps: here one such element fails the
// entry. A missing key and an empty list pass.
static bool areTroops(const JsonValue& value) {
  return value.isNone() || (value.list() && std::ranges::all_of(*value.list(), &JsonValue::map));
}

bool LayoutEntry::isSound(const JsonMap& entry) {
  // An empty string counts as untold, like a missing key.
  const auto isTold = [&](const char* key) {
    const JsonValue value = entry.get(key);
    const std::string* const words = value.get<std::string>();
    return !value.isNone() && !(words && words->empty());
  };
  // The limit itself is allowed: a level of 1000 passes, 1001 and -1 do not. A string counts if it
  // converts to such a number.
  const auto within = [&](const char* key, int last) {  // or 0, as nobody has told it
    if (!isTold(key)) return true;
    const JsonValue value = entry.get(key);
    int number = -1;
    return (value.isNumber() || value.get<std::string>()) &&
           value.to(*valueTypeOf<int>(), &number) && number >= 0 && number <= last;
  };
  // A position is an index into a square, so the last one is the number of places less one. Units
  // are placed on the path grid, buildings on the lots of the map.
  constexpr int lots = MapManager::MAP_SIZE * MapManager::MAP_SIZE,
                cells = AStarPathMicro::GRID_SIZE * AStarPathMicro::GRID_SIZE;
  if (!isTold("build_type") || !within("build_type", highestKind)) return false;
  const int kind = ZVSnsEvent::GetJsonInt(entry.get("build_type"));
  // What is left out here would be gone from the server, too, once the building is uploaded.
  for (const char* troops : {"train_list", "alchemy_list", "military_list", "solider_list"}) {
    if (!areTroops(entry.get(troops))) return false;
  }
  return within("level", highestLevel) && within("status", State_Patrol) &&
         within("update_end_time", INT_MAX) && within("build_id", SceneManager::AVATAR_UID_MIN) &&
         within("position", (isUnit(kind) ? cells : lots) - 1);
}

std::shared_ptr<ObjectData> LayoutEntry::read(const JsonMap& entry) {
  if (!isSound(entry)) {
    Log::error("a base holds what is no building: {}",
               text::cut(VqJson::RuntimeJSON::jsonEncode(entry), 0, 100));
    return nullptr;
  }
  const int kind = ZVSnsEvent::GetJsonInt(entry.get("build_type"));
  const auto record = isUnit(kind)
                          ? std::make_shared<AvatarData>()
                          : std::shared_ptr<ObjectData>(BuildingKind::of(kind).newRecord());
  Reader reader(entry);
  allKeys(reader, *record);
  return record;
}

// Starts from an empty map and checks nothing, so a key that allKeys does not name is lost when an
// entry is read and written again.
std::shared_ptr<JsonMap> LayoutEntry::write(const ObjectData& record) {
  const auto entry = std::make_shared<JsonMap>();
  Writer writer(*entry);
  allKeys(writer, record);
  return entry;
}
