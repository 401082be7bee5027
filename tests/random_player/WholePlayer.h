// All that a player owns, has built and has raised, compared between the running game and the
// server's file: whatever became of his requests, both must say the same.
#pragma once

#include "base/scene/BuildSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/LayoutEntry.h"
#include "game/objects/QELObjectID.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "pets/collection/PetItem.h"
#include "tests/random_player/Amounts.h"

// Gathers records of buildings, heroes, achievements, items, skins and pets from the running game,
// keyed by id, and holds them against the records in the server's file. Each mismatch becomes a
// line of text, and these lines follow the differences that Amounts finds. An empty result
// therefore means that both sides agree on whatever was compared. Fields that one side lacks are
// passed over, so a record need not be complete.
class WholePlayer {
 public:
  // Empty when there is none.
  static std::string differences(const std::string& folder) {
    WholePlayer player;
    player.compareWith(*Amounts::fileOf(folder).map());
    return Amounts::kept(folder).to(Amounts::shown()) + player.told_;
  }

 private:
  using Records = std::map<std::string, JsonMap>;  // by id

  void compareWith(const JsonMap& file) {
    const JsonMap& role = *file.get("role").map();
    Records buildings, heroes, achievements;
    const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
    for (const auto& building : home->GetBuildingList()) {
      if (building->objectID == BID_RallyPoint) continue;  // kept with its hero
      // Just the selected building can be one that is still being placed. Any other is compared
      // even while createBuildingFromUI is set.
      const bool chosen = home->Selected() == &building->node();
      if (chosen && home->createBuildingFromUI()) continue;  // not paid yet
      const BuildingData& data = *building->BuildingData();
      buildings[std::to_string(data.uniqueID)] = *LayoutEntry::write(data);
    }
    compare("building", "build_id", file.get("buildings"), buildings);
    for (const auto& [id, hero] : PlayerManager::instance()->Player->heroDict) {
      // The keys have to be spelled as in the file: compare passes over a key that it finds on one
      // side alone, so a misspelt one would go unchecked without a word. The file's
      // recover_start_time is held against the game's recoverEndTime, although the names differ.
      heroes[std::to_string(id)] = {{"level", hero->level},
                                    {"star", hero->star},
                                    {"exp", hero->exp},
                                    {"slot_index", hero->slotIndex},
                                    {"position", hero->defencePos},
                                    {"recover_start_time", hero->recoverEndTime}};
    }
    compare("hero", "hero_id", role.get("hero_list"), heroes);
    for (const auto& [id, one] : PlayerManager::instance()->achievements) {
      // Without any progress there may be no record in the file, and the achievement would be told
      // as one more.
      if (one->CurrentValue == 0 && one->CompletedStep == 0) continue;
      achievements[std::to_string(id)] = {{"value", one->CurrentValue},
                                          {"compelete_lv", one->CompletedStep}};
    }
    compare("achievement", "id", file.get("achievements"), achievements);
    const auto& bag = ItemDataManager::Instance()->SelfData();
    compare("item", "item_guid", file.get("items").map()->get("items"), recordsOf(bag->items));
    compare("skin", "item_guid", file.get("skins"),
            recordsOf(QuvData::SkinDataManager::Instance()->PlayerSkinList()));
    // This leaves the whole method, so whatever is compared during a replay too has to stand above
    // it.
    if (QELCamera::ActiveScene<ReplaySceneManager>()) return;  // its pets are those of the battle
    compare("pet", "item_guid", role.get("pet").map()->get("pet_list"),
            recordsOf(*QelPet::PetManager::Instance()->PlayerPetItems()));
  }

  template <class Item>
  static Records recordsOf(const std::vector<std::shared_ptr<Item>>& items) {
    // Keyed by item_guid, the same field by which compare finds the file's records. Items in other
    // places than the bag keep their position and are compared by it.
    Records records;
    for (const auto& item : items) {
      if (item->place == Inv::Item::InTheWallet) continue;  // only shown
      const JsonValue record = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(item);
      records[item->item_guid] = *record.map();
      // The order in the bag is uploaded when the bag is closed.
      if (item->place == Inv::Item::InTheBag) records[item->item_guid].remove("position");
    }
    return records;
  }

  // Whatever the order of its keys.
  static std::string textOf(const JsonValue& value) {
    // The set sorts the parts, so {"b":1,"a":2} and {"a":2,"b":1} both become {a:2 b:1}. Lists
    // keep their order, since there it matters.
    std::set<std::string> parts;
    if (value.map()) {
      for (const auto& [key, part] : *value.map()) parts.insert(key + ":" + textOf(part));
      return fmt::format("{{{}}}", fmt::join(parts, " "));
    }
    std::string list;
    // Plain values count by their text alone, so the number 5 and the text "5" are the same.
    if (!value.list()) return value.text();
    for (const JsonValue& part : *value.list()) list += textOf(part) + " ";
    return "[" + list + "]";
  }

  // Only what both tell of.
  void compare(const char* kind, const char* id, const Value& kept, Records shown) {
    // With 1 and 2 in the file and 2 and 3 in the game, 1 is told as missing, 2 is compared field
    // by field and erased, and 3 is left over as one more. The records are passed by value, so
    // erasing does not touch the caller's. An id that the file holds twice is told as missing the
    // second time.
    const auto look = [&](const JsonMap& record) {
      const std::string name = record.get(id).text();
      const auto same = shown.find(name);
      if (same == shown.end()) return tell("no {} {}", kind, name);
      for (const auto& [key, value] : record) {
        const JsonValue other = same->second.get(key);
        if (other.isNone() || textOf(other) == textOf(value)) continue;
        tell("{} {}: {} is {} in place of {}", kind, name, key, textOf(other), textOf(value));
      }
      shown.erase(same);
    };
    // The file keeps some kinds as a map and others as a list. The id is read from inside the
    // record either way, not from the map's key. If there is neither, all that the game shows is
    // told as one more.
    if (kept.map()) {
      for (const auto& [key, record] : *kept.map()) look(*record.map());
    } else if (kept.list()) {
      for (const Value& record : *kept.list()) look(*record.map());
    }
    for (const auto& [name, record] : shown) tell("one more {}, {}", kind, name);
  }

  // The words arrive as a parameter, so fmt can check them against the arguments just at run time
  // and throws if they do not fit.
  template <class... Args>
  void tell(const char* words, const Args&... args) {
    told_ += fmt::format(fmt::runtime(words), args...) + "\n";
  }

  std::string told_;
};
