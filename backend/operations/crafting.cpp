// What smiths do with equipment beyond improving it: artifacts are made and fed, and the temple
// smiths single levels. And heroes who follow others.
#include "backend/TableRows.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// These operations change equipment and hero pairs directly in the player's JSON and reply with
// the parts that changed. Artifact operations read the item tables, take the offered items from
// the bag and answer through one shared reply shape. Smithing keeps a record per item, with its
// levels in order, under the role's "smithing_item_list"; a level must be marked as upgraded
// before the next can be worked on. Following keeps pairs of heroes in "player_extra". A Refusal
// is thrown when a request breaks a rule, and the table at the end ties request names to
// functions.
json converted(Call& call, const json& used, const json& gained) {
  return {{"item_codes", json::array()},
          {"use_items", used},
          {"items", gained},
          {"res", resources(call.player())}};
}

// Takes one piece of each listed item, in the order of the request, and collects what take returns
// for the reply.
json takeAll(Call& call, const json& guids) {
  json used = json::array();
  for (const json& guid : guids) used.push_back(take(call, guid, 1));
  return used;
}

// Which artifact it becomes is a matter of luck.
json makeArtifact(Call& call) {
  const json used = takeAll(call, call.asked.at("item_guids"));
  std::vector<std::string> codes;
  // A row without "is_artifact" counts as 0 and is left out. The draw is even over the rows that
  // remain, whatever the offered items were.
  for (const json& row : tableRows(call.server.sample("tables/cnf_item_equipments.json"))) {
    if (row.value("is_artifact", 0) > 0) codes.push_back(row["item_code"]);
  }
  return converted(call, used, json::array({add(call, codes.at(dice(int(codes.size()))), 1)}));
}

// Of a level that the table lacks, the first one: so begin those that were just made.
json artifactLevel(Call& call, const json& item) {
  // The first row of the same item code is kept as a fallback, and a later row with the exact
  // level replaces it. With rows for levels 1, 2 and 3, an item of level 2 gets row 2 and one of
  // level 0 gets row 1. Null at the end means that the code has no rows at all, which is how
  // callers learn that an item is no artifact.
  json first;
  for (const json& row : tableRows(call.server.sample("tables/cnf_item_artifact_levels.json"))) {
    if (row["item_code"] != item["item_code"]) continue;
    if (first.is_null() || row["level"] == item["level"]) first = row;
  }
  if (first.is_null()) throw Refusal{-1, "it is no artifact: " + item["item_code"].dump()};
  return first;
}

// Works in two passes: the experience of all food is summed while the items can still be looked
// up, and only then are they taken. Food that is no artifact is refused by artifactLevel during
// the first pass.
json feedArtifact(Call& call) {
  const json guid = call.asked.at("target_guid");
  int experience = itemOf(call, guid).value("exp", 0);
  for (const json& food : call.asked.at("item_guids")) {
    if (food == guid) throw Refusal{-1, "an artifact cannot feed itself"};
    experience += artifactLevel(call, itemOf(call, food)).value("add_exp", 0);
  }
  const json used = takeAll(call, call.asked.at("item_guids"));
  // Looked up only now, so that this reference need not survive what takeAll does to the bag.
  json& target = itemOf(call, guid);
  int needed = artifactLevel(call, target).value("upgrade_exp", 0);
  if (needed == 0) throw Refusal{fullyGrown, "the artifact has its last level"};
  // Experience can pay for several levels at once, and the rest is kept. With 280 points and needs
  // of 100, 150 and 200, the artifact rises twice and keeps 30. An "upgrade_exp" of 0 marks the
  // last level and ends the loop. Each level that can be reached needs its own row, since
  // artifactLevel would otherwise answer with the first one.
  while (needed > 0 && experience >= needed) {
    experience -= needed;
    target["level"] = target["level"].get<int>() + 1;
    needed = artifactLevel(call, target).value("upgrade_exp", 0);
  }
  target["exp"] = experience;
  return converted(call, used, json::array({target}));
}

// The row holds the materials and the rate limits of one item at one level. smith asks for it
// before it touches the smithing record, so an item or level without a row leaves no record
// behind.
json smithingRow(Call& call, const json& item, int level) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_smithing.json"))) {
    if (row["item_code"] == item["item_code"] && row["level"] == level) return row;
  }
  throw Refusal{-1, "this cannot be smithed: " + item["item_code"].dump()};
}

// The record of one level of an item, made when it is missing and the one before is open.
json& smithLevel(Call& call, const json& guid, int level) {
  json& all = call.player()["role"]["smithing_item_list"];
  if (!all.is_array()) all = json::array();
  auto item = std::ranges::find_if(all, [&](const json& one) { return one["item_guid"] == guid; });
  if (item == all.end()) {
    all.push_back({{"item_guid", guid}, {"smith_levels", json::array()}});
    // push_back may move the array's contents, so the iterator from the search is replaced by one
    // to the new last element.
    item = all.end() - 1;
  }
  json& levels = (*item)["smith_levels"];
  const int known = static_cast<int>(levels.size());
  // Level 0 is open from the start; a later one needs its predecessor to exist and be upgraded.
  // With two known levels, level 2 is open once levels[1] is upgraded, while level 3 is refused
  // because 3 is more than 2.
  const bool open = level == 0 || (level <= known && levels[level - 1]["is_upgraded"] == 1);
  if (level < 0 || !open) throw Refusal{-1, "that level is not open yet"};
  // An open level is at most one past the known ones, so the new record lands at the index equal
  // to its level. The return below relies on this.
  if (level == known) {
    levels.push_back({{"smithing_level", level},
                      {"smithing_rate", 0},
                      {"is_upgraded", 0},
                      {"is_show_upgrade_button", 0}});
  }
  return levels[level];
}

// The reply carries only the record of this item, still wrapped in an array.
json smithed(Call& call, const json& guid) {
  json own = json::array();
  for (const json& one : call.player()["role"]["smithing_item_list"]) {
    if (one["item_guid"] == guid) own.push_back(one);
  }
  return own;
}

// From what the game offers it takes as much as the level needs.
json useUp(Call& call, const std::string& code, int number) {
  json used = json::array();
  for (const json& guid : call.asked.at("item_guids")) {
    // Searched anew for each guid, because take may have changed the bag in the round before.
    const auto item =
        std::ranges::find_if(bag(call), [&](const json& one) { return one["item_guid"] == guid; });
    // Offers that are missing from the bag, of another code or no longer needed are skipped
    // without a refusal. The check against end must stay before the access to the item.
    if (number < 1 || item == bag(call).end() || (*item)["item_code"] != code) continue;
    // A need of 5 with stacks of 3 and 4 takes 3 from the first and 2 from the second.
    const int part = std::min(number, (*item)["stack"].get<int>());
    number -= part;
    used.push_back(take(call, guid, part));
  }
  if (number > 0) throw Refusal{notEnough, "something is missing"};
  return used;
}

json smith(Call& call) {
  const json guid = call.asked.at("target_guid");
  const int level = call.number("target_smithing_level");
  const json row = smithingRow(call, itemOf(call, guid), level);
  constexpr int best = 100;  // percent
  // This call also refuses a level that is not open, before any material is taken.
  if (smithLevel(call, guid, level)["smithing_rate"] >= best)
    throw Refusal{fullyGrown, "nothing can be better"};
  json used = json::array();
  // A level asks for up to three materials; an empty code means that its place is unused.
  for (const char* const place : {"1", "2", "3"}) {
    const std::string code = row.value(std::string("enhance_item_") + place, "");
    if (code.empty()) continue;
    for (json& one : useUp(call, code, row[std::string("enhance_num_") + place])) {
      used.push_back(one);
    }
  }
  json& record = smithLevel(call, guid, level);
  // A rate of 0 means that the level was never smithed, and the first attempt has its own limits.
  const bool first = record["smithing_rate"] == 0;
  const int least = row[first ? "first_min_rate" : "min_rate"];
  const int most = row[first ? "first_max_rate" : "max_rate"];
  // Both limits can be drawn: with 20 and 30, dice(11) adds 0 to 10. The new rate replaces the old
  // one even when it is lower.
  const int rate = least + dice(most - least + 1);
  record["smithing_rate"] = rate;
  // The button is only ever switched on here, so a worse rate later does not take back the right
  // to upgrade. A level that is already upgraded does not get the button again.
  if (rate >= row["opt_rate"] && record["is_upgraded"] == 0) record["is_show_upgrade_button"] = 1;
  return {{"res", resources(call.player())},
          {"use_items", used},
          {"smithing_item_list", smithed(call, guid)}};
}

json openNextLevel(Call& call) {
  const json guid = call.asked.at("target_guid");
  json& record = smithLevel(call, guid, call.number("target_smithing_level"));
  if (record["is_show_upgrade_button"] != 1) throw Refusal{-1, "the level is not good enough"};
  // Clearing the button makes a repeated request fail the check above, while "is_upgraded" is what
  // smithLevel looks for when the next level is asked for.
  record["is_show_upgrade_button"] = 0;
  record["is_upgraded"] = 1;
  return {{"smithing_item_list", smithed(call, guid)}};
}

// Creates the list on first use and returns a reference into the player, so changes to it are
// kept.
json& followers(Call& call) {
  json& list = call.player()["role"]["player_extra"]["follow_hero_list"];
  if (!list.is_array()) list = json::array();
  return list;
}

bool owns(Call& call, int hero) {
  return std::ranges::any_of(call.player()["role"]["hero_list"],
                             [&](const json& one) { return one["hero_id"] == hero; });
}

// Both heroes must be owned and differ. A follower may have one master only, which the loop
// checks, while the merge afterwards goes by the master's id.
json follow(Call& call) {
  const int master = call.number("master_hero_id"), follower = call.number("follow_hero_id");
  if (master == follower || !owns(call, master) || !owns(call, follower)) {
    throw Refusal{-1, "these heroes cannot go together"};
  }
  for (const json& pair : followers(call)) {
    if (pair["follow_hero_id"] == follower) throw Refusal{-1, "the hero follows somebody already"};
  }
  merge(followers(call), {{{"master_hero_id", master}, {"follow_hero_id", follower}}},
        "master_hero_id");
  return {{"player_extra", call.player()["role"]["player_extra"]}};
}

json stopFollowing(Call& call) {
  // The pairs that stay are gathered in a new list, which then replaces the old one, so nothing is
  // erased during the loop. A master without followers changes nothing and is not refused.
  json left = json::array();
  for (const json& pair : followers(call)) {
    if (pair["master_hero_id"] != call.number("master_hero_id")) left.push_back(pair);
  }
  followers(call) = left;
  return {{"player_extra", call.player()["role"]["player_extra"]}};
}

// Reads without creating anything: a player who never smithed gets an empty array.
json getSmithed(Call& call) {
  const json& role = call.player()["role"];
  return {{"smithing_item_list", role.value("smithing_item_list", json::array())}};
}

const Operations crafting{
    {"item.getSmithingItemList", getSmithed},    {"item.compoundArtifact", makeArtifact},
    {"item.enhanceArtifact", feedArtifact},      {"item.smithingItem", smith},
    {"item.upgradeSmithingItem", openNextLevel}, {"hero.addFollow", follow},
    {"hero.removeFollow", stopFollowing},
};

}  // namespace
