// Two players for a battle, drawn by chance: the city of one, with all that can guard it, and the
// troops, heroes and pets of the other. They are written as the server keeps its players.
#pragma once

#include <random>

#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "game/layouts/BasePlan.h"
#include "game/objects/QELObjectID.h"

// Makes players as JSON text in the form the backend stores them. Draw turns one seeded generator
// into small choices, RandomCity varies the buildings of a town's plan and adds defences, and
// RandomPlayer owns such a city and gives it heroes, pets, troops and items. The constructors do
// the drawing, and text() only puts the parts together. Heroes come before pets, extras and
// blessings, which use the list of heroes and the city as the heroes left it. The generator is
// shared by reference, so moving one draw changes everything after it.
class Draw {
 public:
  explicit Draw(unsigned seed) : chance_(seed) {}
  // A plain remainder and not a standard distribution: the numbers of mt19937 are fixed by the
  // standard, those of the distributions are not, and a seed should mean the same on other
  // systems. The limit must be above zero.
  int below(int limit) { return static_cast<int>(chance_() % static_cast<unsigned>(limit)); }
  // Both ends are included: between(5, 60) is 5 plus 0 to 55.
  int between(int least, int most) { return least + below(most - least + 1); }
  bool oneIn(int times) { return below(times) == 0; }
  template <class List>
  auto from(const List& list) {
    auto place = std::begin(list);
    // Goes step by step, so that maps work as well as arrays. The list must not be empty, and what
    // comes back is a copy.
    for (int i = below(static_cast<int>(std::size(list))); i > 0; --i) ++place;
    return *place;
  }

 private:
  std::mt19937 chance_;
};

// Perhaps in the middle of a battle.
inline int soon(Draw& chance) {
  // Counts from the clock, so a seed repeats the offset but not the moment itself.
  return static_cast<int>(std::time(nullptr)) + chance.between(0, 600);
}

class RandomCity {
 public:
  RandomCity(Draw& chance, int town) : chance_(chance) {
    // The path is relative, so the tests have to run from the folder that holds backend.
    const std::string plan = *Files::read(fmt::format("backend/data/maps/town{}.txt", town));
    lines_ = text::split(plan, '\n');
    // The first line is not part of the map. Without it lines_[y] is row y.
    lines_.erase(lines_.begin());
    const Value layout = json::read(BasePlan::layout(plan));
    for (const Value& record : *layout.map()->get("map").list()) add(*record.map());
    // Up to 24 more, after the plan's own buildings are in.
    for (int i = chance_.below(25); i > 0; --i) addDefence();
  }

  ValueMap buildings;  // by their numbers

  // A free lot of that size, or none.
  std::optional<int> lot(int size) {
    // Sixty random tries and no search, so none does not prove that the city is full.
    for (int tries = 0; tries < 60; ++tries) {
      const int x = chance_.below(44 - size), y = chance_.below(44 - size);
      if (!isFree(x, y, size)) continue;
      // Marks the lot as taken, since isFree() accepts only dots.
      for (int i = 0; i < size; ++i) lines_[y + i].replace(x, size, size, ':');
      // Column and row in one number: x = 5 and y = 2 give 93.
      return x + y * 44;
    }
    return std::nullopt;
  }

  void build(QELObjectID kind, int size, int highest, const ValueMap& more = {}) {
    const auto place = lot(size);
    // Without a lot the building is silently left out, so callers cannot count on getting it.
    if (!place) return;
    // Nothing is removed from the map, so this number rises with each building added.
    const int id = 10000 + static_cast<int>(buildings.size());
    ValueMap record{{"build_id", id},     {"build_type", int(kind)},
                    {"position", *place}, {"level", chance_.between(1, highest)},
                    {"status", 1},        {"update_end_time", 0}};
    // Comes last, so a caller's value replaces one set above.
    for (const auto& [name, value] : more) record[name] = value;
    buildings[std::to_string(id)] = record;
  }

 private:
  bool isFree(int x, int y, int size) const {
    for (int i = 0; i < size; ++i) {
      // Rows may be missing or shorter than the square needs; such places count as taken, and the
      // search below stays within the line.
      if (y + i >= std::ssize(lines_) || std::ssize(lines_[y + i]) < x + size) return false;
      // For x = 4 and size 3, something at column 6 is in the way and at column 7 is not. If only
      // dots follow, the result is npos, which is larger than any column.
      if (lines_[y + i].find_first_not_of('.', x) < std::size_t(x + size)) return false;
    }
    return true;
  }

  // Some have been raised less than others, some are being raised, some towers are empty.
  void add(ValueMap record) {
    const int kind = record["build_type"].as<int>(), level = record["level"].as<int>();
    const bool kept = kind == BID_TownCenter || kind == BID_Shrine;  // heroes need both
    // The missing building's place stays marked in lines_, so nothing else is put there.
    if (!kept && chance_.oneIn(12)) return;
    // Level 9 becomes 6 to 9, level 2 becomes 1 or 2. Levels 0 and 1 stay as they are.
    if (!kept && level > 1) record["level"] = chance_.between(std::max(1, level - 3), level);
    if (!kept && kind != BID_Wall && level > 0 && chance_.oneIn(15)) {
      record["status"] = 9;
      // Half of these may be finished while the battle lasts. The others are not, as 2000000000 is
      // a Unix time in 2033.
      record["update_end_time"] = chance_.oneIn(2) ? soon(chance_) : 2000000000;
    }
    // Only for buildings whose record has this count. It may be 0, which is a tower with nothing
    // left.
    if (record.contains("active_times_left") && chance_.oneIn(3))
      record["active_times_left"] = chance_.below(12);
    if (kind == BID_HellTower) record["attack_mode"] = chance_.below(2);
    if (kind == BID_GuardianEagle) record["attack_mode"] = chance_.from(std::array{0, 2});
    buildings[std::to_string(record["build_id"].as<int>())] = record;
  }

  void addDefence() {
    // Three of five are small ones of a single cell.
    const int size = chance_.from(std::array{1, 1, 1, 2, 3});
    if (size == 1) {
      // Long over, ending perhaps during the battle, or far ahead. The middle one is drawn even
      // when it is not chosen.
      const int end = chance_.from(std::array{1000, soon(chance_), 2000000000});
      const auto kind = chance_.from(
          std::array{TID_Trapper, TID_Bomb, TID_FireworkBomb, TID_GFireworkBomb, TID_PowerSpring,
                     TID_Trapper_Time, TID_Bomb_Time, TID_FireworkBomb_Time, TID_GFireworkBomb_Time,
                     TID_PowerSpring_Time});
      build(kind, 1, 5, {{"effect_end_time", end}});
    } else if (size == 2) {
      const auto kind = chance_.from(
          std::array{TID_BigBomb, TID_GoldenBomb, TID_BigBomb_Time, TID_GoldenBomb_Time});
      build(kind, 2, 5, {{"effect_end_time", 2000000000}});
    } else {
      const auto kind = chance_.from(
          std::array{BID_BallistaTower, BID_ArcherTower, BID_AntiAirTower, BID_JupiterStatue,
                     BID_FireBombard, BID_VulcanStatue, BID_SlimeTower, BID_HellTower,
                     BID_GuardianEagle, BID_PetTower, BID_PetTower2});
      // Each kind gets both values, whether or not it uses them. With 3 a tower can run out during
      // a battle, with 200 hardly.
      build(kind, 3, 3,
            {{"attack_mode", chance_.below(2)},
             {"active_times_left", chance_.from(std::array{3, 200})}});
    }
  }

  Draw& chance_;
  std::vector<std::string> lines_;
};

class RandomPlayer {
 public:
  RandomPlayer(Draw& chance, int town, const std::string& id, const std::string& device,
               const std::string& name)
      : chance_(chance), city_(chance, town) {
    // The backend's own new player is the base, so fields not set here keep the values he starts
    // with.
    const auto player = json::read(*Files::read("backend/data/new_player.json"));
    data_ = *player.map();
    // A copy to work on. Changes to it reach data_ only when text() puts it back.
    role_ = *data_["role"].map();
    data_["account"] = ValueMap{{"device", device}, {"server", 1}, {"last_login", 1.0}};
    const ValueMap start{{"uid", id},
                         {"server_id", "1"},
                         {"nickname", name},
                         {"role_name", name},
                         {"tutorial", -1},
                         {"town", town},
                         {"exp", 100 * town},
                         {"gold", 100000 * town},
                         {"oil", 100000 * town},
                         {"gem", 1000},
                         {"iron", 1000},
                         {"hero_extra_hp", chance_.oneIn(2) ? 0 : chance_.below(200)}};
    for (const auto& [key, value] : start) role_[key] = value;
    // One level for each of the fifteen kinds from AID_Footman on, the same range Attacker draws
    // its troops from.
    std::vector<std::string> levels(15);
    for (std::string& level : levels) level = std::to_string(chance_.between(1, 8));
    role_["solider_levels"] = text::join(levels, ";");
    ValueList spells;
    // Keeps the spells of the new player and draws only their levels.
    for (const Value& spell : *role_["magic_levels"].list())
      spells.push_back(
          ValueMap{{"avatar_id", spell.map()->get("avatar_id")}, {"level", chance_.between(1, 5)}});
    role_["magic_levels"] = spells;
    addReinforcements();
    addHeroes();
    addPets();
    addExtras();
    addBlessings();
  }

  void join(const std::string& alliance) {
    role_["union"] = ValueMap{{"union_id", alliance}, {"name", "Sons of Mars"}, {"flag", 3},
                              {"slogan", ""},         {"restriction", -1},      {"level", 1},
                              {"stars", 0},           {"role_grade", 1}};
  }

  std::string text() {
    // Draws nothing, so calling it again gives the same text unless join() came between.
    data_["role"] = role_;
    data_["buildings"] = city_.buildings;
    data_["items"] = ValueMap{{"capacity", 200}, {"next_decompose_ts", 0}, {"items", items_}};
    data_["skins"] = skins_;
    return json::write(data_);
  }

 private:
  // Items and blessings share this count, which begins at 5001. Pets use 4001 to 4012, so their
  // numbers do not meet.
  std::string newId() { return std::to_string(++lastId_); }

  void addReinforcements() {
    ValueList troops;
    // None to three groups. The same kind may come twice, at different levels.
    for (int i = chance_.below(4); i > 0; --i) {
      troops.push_back(ValueMap{{"avatar_id", chance_.between(AID_Footman, AID_Footman + 14)},
                                {"level", chance_.between(1, 8)},
                                {"num", chance_.between(1, 8)}});
    }
    role_["castle_soldiers"] = troops;
  }

  ValueMap item(const std::string& code, int level) {
    return {{"item_guid", newId()},         {"item_code", code}, {"level", level}, {"place", 1},
            {"position", chance_.below(6)}, {"stack", 1}};
  }

  Value smithed(const ValueMap& item) {
    ValueList levels;
    // Levels 0 to last, with each before the last marked as done: for last = 2 the marks are 1, 1,
    // 0.
    for (int level = 0, last = chance_.below(4); level <= last; ++level) {
      levels.push_back(ValueMap{{"smithing_level", level},
                                {"smithing_rate", chance_.between(1, 100)},
                                {"is_upgraded", level < last ? 1 : 0},
                                {"is_show_upgrade_button", 0}});
    }
    smithed_.push_back(ValueMap{{"item_guid", item.at("item_guid")}, {"smith_levels", levels}});
    // The piece enters the player's items here, so the caller must not add it again.
    items_.push_back(item);
    return item;
  }

  // Some of them guard the city, at their own places or at posts.
  void addHeroes() {
    ValueList heroes;
    int slot = 0;
    std::array ids{601, 602, 603, 604, 620, 621, 622, 623, 624, 625};
    // Turning the list keeps its order but changes who is first: a turn by 4 begins with 620 and
    // ends with 604.
    std::ranges::rotate(ids,
                        ids.begin() + chance_.below(10));  // the first find a place in the city
    for (const int id : ids) {
      // About a third are not owned, so ids_ can be short or even empty. Later steps check for
      // that.
      if (chance_.oneIn(3)) continue;
      ids_.push_back(id);
      ValueMap hero{{"hero_id", id},
                    {"level", chance_.between(1, 30)},
                    {"slot_index", 0},
                    {"hp", -1},
                    {"exp", 0},
                    {"recover_start_time", chance_.oneIn(6) ? soon(chance_) : 0},
                    {"position", -1},
                    {"star", chance_.below(4)},
                    {"extra_slot", chance_.below(2)}};
      // 0 is a place of his own, 1 a post, 2 a slot without a place, and 3 no duty. If no lot is
      // found for 0, he has no duty either.
      const int duty = chance_.below(4);
      const auto place = duty == 0 ? city_.lot(2) : std::nullopt;
      if (place || duty == 2) {
        // Counts only those who get a slot, so the numbers run from 1 without gaps.
        hero["slot_index"] = ++slot;
        hero["position"] = place.value_or(-1);
      } else if (duty == 1) {
        // build() may find no lot. Then there is no post, and he simply does not guard.
        city_.build(BID_DefensePost, 2, 1, {{"hero_id", id}});
      }
      ValueList worn;
      for (const char* const code :
           {"1030001", "1010002", "1020001", "1050001", "1000001", "1040001"}) {
        if (chance_.oneIn(2)) worn.push_back(item(code, chance_.below(6)));
      }
      const std::map<int, std::string> artifacts = {{604, "1060001"}, {602, "1060002"}};
      // Only two heroes have such a piece, and only with the extra slot to wear it in.
      if (artifacts.contains(id) && hero["extra_slot"].as<int>() > 0)
        worn.push_back(item(artifacts.at(id), chance_.between(1, 10)));
      // Before the smith's pieces join the list, because smithed() adds those to items_ itself and
      // they would otherwise be there twice.
      for (const Value& one : worn) items_.push_back(one);
      for (const char* const code : {"1030003", "1050003"}) {  // the smith works on them
        if (chance_.oneIn(3)) worn.push_back(smithed(item(code, chance_.below(6))));
      }
      hero["equipment_list"] = worn;
      if (chance_.oneIn(3) && (id == 602 || id == 604 || id == 601)) {
        ValueMap skin = item("9010002", chance_.between(1, 5));
        skin["hero_id"] = id;
        skins_.push_back(skin);
      }
      heroes.push_back(hero);
    }
    role_["hero_list"] = heroes;
    role_["smithing_item_list"] = smithed_;
    // With at least four heroes, the second may follow the first.
    if (ids_.size() > 3 && chance_.oneIn(2)) {
      role_["player_extra"] =
          ValueMap{{"follow_hero_list",
                    ValueList{ValueMap{{"master_hero_id", ids_[0]}, {"follow_hero_id", ids_[1]}}}}};
    }
  }

  // They follow heroes or guard buildings.
  void addPets() {
    ValueList pets, followers, guards;
    // A copy to take from, as addBlessings() still needs the whole list. Each hero taken is
    // removed, so none has two pets.
    std::vector<int> masters = ids_;
    for (int id = 4001; id <= 4012; ++id) {
      const std::string pet = std::to_string(id);
      const int moshen = chance_.oneIn(3) ? chance_.between(1, 3) : 0;
      const int magic = chance_.between(1, 5);
      pets.push_back(
          ValueMap{{"item_guid", pet},
                   {"item_code", pet},
                   {"pet_id", pet},
                   {"star", chance_.between(1, 3)},
                   {"evolution", moshen > 0 ? 2 : 1},
                   {"moshen_level", moshen},
                   {"moshen_star", moshen},
                   {"pet_level", chance_.between(1, 20)},
                   {"stack", 1},
                   {"magicList", ValueList{ValueMap{{"magic_id", "1"}, {"level", magic}}}}});
      const int duty = chance_.below(3);
      // When the heroes are used up, a pet with this duty stays free.
      if (duty == 0 && !masters.empty()) {
        followers.push_back(ValueMap{{"hero_id", masters.back()},
                                     {"pet_id", pet},
                                     {"is_master", followers.empty() ? 1 : 0},
                                     {"master_position", 0}});
        masters.pop_back();
      } else if (duty == 1 && guards.size() < 4) {
        const auto guarded = chance_.from(city_.buildings);
        const int kind = guarded.second.map()->get("build_type").template as<int>();
        // Kinds beyond this one are not guarded. The pet then has no duty, and no other building
        // is drawn for it.
        if (kind > BID_MilitaryCamp) continue;
        guards.push_back(ValueMap{
            {"build_id", std::stoi(guarded.first)}, {"pet_id", pet}, {"free_end_time", 0}});
      }
    }
    role_["pet"] = ValueMap{{"pet_list", pets},
                            {"pet_soul_list", ValueList{}},
                            {"pet_equip_list", followers},
                            {"pet_defense_list", guards}};
  }

  // Runes of walls, bombs on towers, filled pet towers.
  void addExtras() {
    ValueList runes, bombs, fillings;
    // 0 means no runes, 1 a rune on every wall, and 2 on about half of them.
    const int runed = chance_.below(3);
    for (const auto& [id, record] : city_.buildings) {
      const int kind = record.map()->get("build_type").as<int>();
      const int number = std::stoi(id);
      // The check for zero has to come before oneIn(), which would divide by it.
      if (kind == BID_Wall && runed > 0 && chance_.oneIn(runed)) {
        runes.push_back(ValueMap{{"wall_uid", number}, {"rune_level", chance_.between(1, 5)}});
      } else if ((kind == BID_ArcherTower || kind == BID_BallistaTower ||
                  kind == BID_FireBombard) &&
                 chance_.oneIn(2)) {
        // About a third expired long ago, so the battle also meets bombs that should no longer
        // count.
        bombs.push_back(ValueMap{{"item_code", "2060001"},
                                 {"level", chance_.between(1, 5)},
                                 {"build_id", number},
                                 {"expire_time", chance_.oneIn(3) ? 1000 : 2000000000}});
      } else if (kind == BID_PetTower || kind == BID_PetTower2) {
        // Every such tower is filled, but for about a third the filling may end during the battle.
        fillings.push_back(
            ValueMap{{"build_id", number},
                     {"fill_type", 1},
                     {"free_end_time", chance_.oneIn(3) ? soon(chance_) : 2000000000}});
      }
    }
    role_["map_extra"] = ValueMap{
        {"wall_runes", runes}, {"equip_defense_items", bombs}, {"defense_productives", fillings}};
  }

  // The second digit of a code is its quality.
  void addBlessings() {
    const std::array codes{"6101", "6102", "6103", "6104", "6105", "6106", "6108", "6109"};
    ValueList items;
    // The place tells what the target is: 2 a hero, 3 a kind of troop, 4 a building by its number.
    const auto bless = [&](int place, const std::string& target) {
      items.push_back(ValueMap{{"item_guid", newId()},
                               {"item_code", chance_.from(codes)},
                               {"place", place},
                               {"position", 0},
                               {"level", chance_.between(1, 15)},
                               {"quality", 1},
                               {"exp", 0},
                               {"target_id", target}});
    };
    // Half of the players have no blessings, and an empty list is written for them.
    if (chance_.oneIn(2)) {
      for (const int id : ids_) bless(2, std::to_string(id));
      for (int troop = AID_Footman; troop < AID_Footman + 11; ++troop)
        bless(3, std::to_string(troop));
      // Eight draws with repeats possible, so one building may have several.
      for (int i = 0; i < 8; ++i) bless(4, chance_.from(city_.buildings).first);
    }
    data_["blessings"] = ValueMap{{"items", items}};
  }

  Draw& chance_;
  RandomCity city_;
  ValueMap data_, role_;
  ValueList items_, skins_, smithed_;
  std::vector<int> ids_;  // of the heroes
  int lastId_ = 5000;
};
