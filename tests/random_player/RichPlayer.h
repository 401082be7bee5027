// New players who have everything: the greatest city of the computer's, all heroes, and more than
// one can spend.
#pragma once

#include <regex>

#include "engine/store/Files.h"

// One piece of each thing that can lie in the bag.
inline std::string everyItem() {
  // A code found in several tables counts once, and the sorted order gives each item the same guid
  // on every run.
  std::set<std::string> codes;
  // Takes a code only if another field follows whose name does not begin with "r": "name" after it
  // would do, "rate" would not.
  const std::regex code(R"re("item_code": "(\d+)", "[^r])re");
  for (const std::string& file : Files::list("backend/data/tables")) {
    if (!file.starts_with("cnf_item_") || file.starts_with("cnf_item_pet")) continue;
    const std::string rows = *Files::read("backend/data/tables/" + file);
    for (std::sregex_iterator at(rows.begin(), rows.end(), code), end; at != end; ++at)
      codes.insert((*at)[1]);
  }
  std::string items;
  int place = 0;
  for (const std::string& each : codes) {
    // The guids count from 1 and the positions from 0, without gaps.
    items += fmt::format(
        R"({}{{"item_guid": "{}", "item_code": "{}", "level": 0, "place": 0, "position": {}, "stack": 1}})",
        items.empty() ? "" : ", ", place + 1, each, place);
    ++place;
  }
  return items;
}

// In place of new_player.json.
inline std::string richPlayer() {
  std::string player = *Files::read("backend/data/new_player.json");
  const auto change = [&](const std::string& from, const std::string& to) {
    // Without this check a changed sample file would quietly give a poorer player.
    if (player.find(from) == std::string::npos)
      throw std::runtime_error("no longer there: " + from);
    player = text::replace(player, from, to);
  };
  change(R"("gem": 500, "gold": 1000, "oil": 1000, "iron": 0, "exp": 0)",
         R"("gem": 900000, "gold": 9000000, "oil": 9000000, "iron": 900000, "exp": 8470)");
  change(R"("pet_coin": 0, "arena_coin": 0)", R"("pet_coin": 90000, "arena_coin": 90000)");
  change(R"("town": 1)", R"("town": 10)");
  std::string heroes;
  for (const int id : {601, 602, 603, 620, 621, 622, 623, 624, 625}) {
    // Each hero ends with a comma, as they go in front of those already in the list.
    heroes += fmt::format(
        R"({{"hero_id": {}, "level": 20, "slot_index": 0, "hp": -1, "exp": 0, "recover_start_time": 0,
           "position": -1, "star": 0}}, )",
        id);
  }
  change(R"("hero_list": [)", R"("hero_list": [)" + heroes);
  const std::size_t items = player.find(R"({"item_guid": "1",)");
  // Replaces from the first item up to the closing bracket, which stays. No item may hold a list
  // of its own, or the first bracket found would be the wrong one.
  player.replace(items, player.find(']', items) - items, everyItem());
  // The bag needs a place for every position that everyItem() hands out.
  change(R"("capacity": 20)", R"("capacity": 400)");
  return player;
}

inline void makeRich(const std::string& game) {  // a copy of the sample data
  Files::write(game + "/new_player.json", richPlayer());
  // The map belongs to the town level 10 set in richPlayer(), so the two change together.
  Files::write(game + "/new_player.txt", *Files::read("backend/data/maps/town10.txt"));
}
