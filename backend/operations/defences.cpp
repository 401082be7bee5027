// What strengthens the buildings of a base: runes on walls, bombs on towers, the towers of pets and
// the pets that stand guard. The game finds them with the role variables, in "map_extra" and "pet".
// And the tombstones that an attack leaves behind.
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// Each operation here finds a building or its entry, looks up the matching table row, checks the
// request, then pays or takes items and writes the result into the player's JSON. Runes, bombs and
// tower boosts are lists in the role's "map_extra", and guards are a list in its "pet" part; the
// entries refer to a building by its id. Bombs, boosts and guards store an absolute end time that
// is compared with now() on later requests, so nothing has to run when they expire. Tombstones are
// counted, paid out and removed in one go.
json& extraOf(Call& call, const char* list) {
  json& extra = call.player()["role"]["map_extra"][list];
  if (!extra.is_array()) extra = json::array();
  return extra;
}

// The first row that satisfies the condition wins, and it is returned as a copy. Having none is a
// refusal, so callers can use the result without a check.
json rowOf(Call& call, const char* table, const std::function<bool(const json& row)>& wanted) {
  for (const json& row : tableRows(call.server.sample(fmt::format("tables/{}.json", table)))) {
    if (wanted(row)) return row;
  }
  throw Refusal{-1, fmt::format("{} has no such row", table)};
}

const json& buildingOf(Call& call) {
  const json& buildings = call.player()["buildings"];
  const std::string id = call.text("build_id");
  // This check has to come first, since operator[] on a const JSON object must not be given a
  // missing key.
  if (!buildings.contains(id)) throw Refusal{-1, "the player has no building " + id};
  return buildings[id];
}

// Runes

json raiseRune(Call& call) {
  // The id is read from the building itself and not from the request's text, so it has the type
  // with which the lists are compared: in JSON, "5" and 5 are not equal.
  const json wall = buildingOf(call)["build_id"];
  json& runes = extraOf(call, "wall_runes");
  const auto known =
      std::ranges::find_if(runes, [&](const json& rune) { return rune["wall_uid"] == wall; });
  // A wall without a rune counts as level 0, so the table needs a row for level 0. The row of the
  // present level holds the price of the next: from no rune, row 0 is paid and level 1 is stored.
  const int level = known == runes.end() ? 0 : known->at("rune_level").get<int>();
  const json row =
      rowOf(call, "cnf_client_wall_runes", [&](const json& one) { return one["level"] == level; });
  const json guid = call.asked.at("item_guid");
  if (level >= row["max_level"]) throw Refusal{-1, "the rune cannot rise further"};
  // The level and the kind of item are both checked before the resources are paid.
  if (itemOf(call, guid)["item_code"] != row["upgrade_item_required"])
    throw Refusal{-1, "this rune asks for another item"};
  pay(call.player(), resourceNamed(row["upgradeBuildResource"]), row["upgradeBuildCost"]);
  const json item = take(call, guid, row["upgrade_item_required_num"]);
  const json rune = {{"wall_uid", wall}, {"rune_level", level + 1}};
  merge(runes, json::array({rune}), "wall_uid");
  return {{"item", item}, {"wallRune", rune}, {"res", resources(call.player())}};
}

// Bombs

json bombRow(Call& call, const json& code) {
  return rowOf(call, "cnf_item_defense_bombs",
               [&](const json& row) { return row["item_code"] == code; });
}

// The common reply of the bomb operations: the whole list as it now stands, with the items that
// were used, if there were any.
json mounted(Call& call, const json& used = json::array()) {
  return {{"used_items", used},
          {"equip_defense_items", extraOf(call, "equip_defense_items")},
          {"res", resources(call.player())}};
}

// Returns a pointer into the stored list, so repairBombs can change the bomb through it. It is
// null when the building has none, and must not be used after the list has grown or shrunk.
json* bombOn(Call& call, const json& building) {
  for (json& bomb : extraOf(call, "equip_defense_items")) {
    if (bomb["build_id"] == building) return &bomb;
  }
  return nullptr;
}

json mountBomb(Call& call) {
  const json building = buildingOf(call)["build_id"];
  const std::string code = call.text("item_code");
  const json row = bombRow(call, code);
  // A building holds one bomb. An expired one still occupies the place, because its end time is
  // not looked at here.
  if (bombOn(call, building)) throw Refusal{-1, "something is mounted there already"};
  const json used = spend(call, code, 1);
  extraOf(call, "equip_defense_items")
      .push_back({{"item_code", code},
                  {"level", 1},
                  {"build_id", building},
                  {"expire_time", std::int64_t(now()) + row.value("effective_time", 0)}});
  return mounted(call, used);
}

json sellBomb(Call& call) {
  const json building = call.asked.at("build_id");
  const json* const bomb = bombOn(call, building);
  if (!bomb) throw Refusal{-1, "nothing is mounted there"};
  // The row is a copy, fetched while the bomb still exists; drop comes last because the pointer
  // refers into that list. The price is the same whether or not the bomb has expired.
  const json row = bombRow(call, bomb->at("item_code"));
  earn(call.player(), resourceNamed(row["sell_type"]), row["sell_cost"]);
  drop(extraOf(call, "equip_defense_items"), "build_id", building);
  return mounted(call);
}

// Those that work for a time only.
json repairBombs(Call& call) {
  for (const json& building : call.asked.at("build_id_list")) {
    json* const bomb = bombOn(call, building);
    if (!bomb) throw Refusal{-1, "nothing is mounted there"};
    const json row = bombRow(call, bomb->at("item_code"));
    // Bombs for single use and those still running are passed over without payment or refusal. A
    // building listed twice is therefore charged once, provided that "effective_time" is positive,
    // since the first round moves the end into the future.
    if (row.value("once_only", 0) > 0 || bomb->at("expire_time") > now()) continue;
    pay(call.player(), resourceNamed(row["repair_type"]), row["repair_cost"]);
    (*bomb)["expire_time"] = std::int64_t(now()) + row.value("effective_time", 0);
  }
  return mounted(call);
}

// Pets

json fillTower(Call& call) {
  const json& tower = buildingOf(call);
  const int kind = call.number("fill_type");
  // The same building type can have a row for each kind of filling, so both must match.
  const json row = rowOf(call, "cnf_client_defense_productive", [&](const json& one) {
    return one["build_type"] == tower["build_type"] && one["fill_type"] == kind;
  });
  for (const json& boost : extraOf(call, "defense_productives")) {
    // Only a boost that is still running blocks the tower; an expired entry stays in the list and
    // is no obstacle.
    if (boost["build_id"] == tower["build_id"] && boost["free_end_time"] > now()) {
      throw Refusal{-1, "this tower is still full"};
    }
  }
  int filled = 0;
  json used = json::array();
  for (const json& soul : call.asked.at("used_items")) {
    // The soul must suit the requested kind of filling, otherwise rowOf finds no row and refuses.
    const json worth = rowOf(call, "cnf_item_pet_soul", [&](const json& one) {
      return one["item_code"] == soul.at("item_code") && one.value("fill_type", 0) == kind;
    });
    // Each soul counts by its stack: three worth 10 and one worth 20 give 50.
    filled += worth["fill_amount"].get<int>() * soul.at("stack").get<int>();
    used.push_back(takePetSoul(call, soul["item_code"], soul["stack"]));
  }
  // Filling beyond the need is allowed but gains nothing, since the end time depends on
  // "effect_time" alone.
  if (filled < row["fill_amount"]) throw Refusal{-1, "this does not fill the tower"};
  merge(extraOf(call, "defense_productives"),
        {{{"build_id", tower["build_id"]},
          {"fill_type", kind},
          {"free_end_time", std::int64_t(now()) + row["effect_time"].get<int>()}}},
        "build_id");
  return {{"defense_productives", extraOf(call, "defense_productives")},
          {"items", used},
          {"res", resources(call.player())}};
}

json& guards(Call& call) {
  json& list = call.player()["role"]["pet"]["pet_defense_list"];
  if (!list.is_array()) list = json::array();
  return list;
}

json guarding(Call& call) { return {{"pet_defense_list", guards(call)}}; }

// Compares with the requested id as a number. The reference points into the guard list and must
// not be used once an entry has been dropped.
json& guardOf(Call& call) {
  for (json& guard : guards(call)) {
    if (guard["build_id"] == call.number("build_id")) return guard;
  }
  throw Refusal{-1, "no pet guards this building"};
}

// For a day at least.
json setGuard(Call& call) {
  constexpr int day = 86400;
  const std::string id = call.text("pet_id");
  const json building = buildingOf(call)["build_id"];
  const json& pets = call.player()["role"]["pet"];
  const auto named = [&](const json& one) { return one["pet_id"] == id; };
  if (std::ranges::none_of(pets["pet_list"], named))
    throw Refusal{-1, "the player has no pet " + id};
  // A player without "pet_equip_list" gets a null here, which iterates as empty, so no pet counts
  // as taken.
  if (std::ranges::any_of(pets.value("pet_equip_list", json()), named))
    throw Refusal{-1, "the pet follows a hero"};
  for (const json& guard : guards(call)) {
    // A pet guards one building and a building has one pet, so a match on either side refuses. The
    // end time is not looked at: a guard whose day is over stays until endGuard removes him.
    if (guard["pet_id"] == id || guard["build_id"] == building)
      throw Refusal{-1, "the pet or the building is taken"};
  }
  guards(call).push_back(
      {{"build_id", building}, {"pet_id", id}, {"free_end_time", std::int64_t(now()) + day}});
  return guarding(call);
}

json endGuard(Call& call) {
  // The end time does not end the guard by itself, it only permits this removal.
  if (guardOf(call)["free_end_time"] > now()) throw Refusal{-1, "the pet must stay longer"};
  drop(guards(call), "build_id", call.number("build_id"));
  return guarding(call);
}

json freeGuard(Call& call) {
  // The table keeps its values as text, hence the conversion with stoi below.
  const json price = rowOf(call, "cnf_gameplay",
                           [](const json& row) { return row["key"] == "ClearPetDefenseGem"; });
  json& guard = guardOf(call);
  if (guard["free_end_time"] > now()) {  // it may have come to an end by itself
    pay(call.player(), "gem", std::stoi(price["data"].get<std::string>()));
    // The guard stays in place; only his waiting time ends. The cast drops the fraction, so the
    // stored time is not after now() and endGuard will accept it at once.
    guard["free_end_time"] = std::int64_t(now());
  }
  json reply = guarding(call);
  reply["res"] = resources(call.player());
  return reply;
}

// The dead leave something to whom they attacked.
json clearTombstones(Call& call) {
  json& player = call.player();
  // Counts the entries of "dead_army" over all battles; their contents do not matter. Battles with
  // 3 and 2 entries make 5, and at 10 gold each that pays 50.
  std::size_t tombs = 0;
  for (const json& battle : player.value("tombstones", json::object()))
    tombs += battle.value("dead_army", json::array()).size();
  // A named copy, because items() refers to the object and needs it alive for the whole loop.
  const json each = call.server.sample("battles.json")["tombstone"];
  for (const auto& [resource, number] : each.items())
    earn(player, resource, static_cast<int>(tombs) * number.get<int>());
  // Removing the list keeps the same tombstones from being paid for twice.
  player.erase("tombstones");
  return {{"res", resources(player)}};
}

const Operations defences{
    {"build.upgradeWall", raiseRune},
    {"build.applyDefenseItem", mountBomb},
    {"build.removeDefenseItem", sellBomb},
    {"build.repairDefenseItems", repairBombs},
    {"build.applyDefenseProductive", fillTower},
    {"build.pickTombstone", clearTombstones},
    {"pet.applyDefencePet", setGuard},
    {"pet.removeDefencePet", endGuard},
    {"pet.clearDefencePetCD", freeGuard},
};

}  // namespace
