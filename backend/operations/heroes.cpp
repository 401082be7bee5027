// How heroes come to a player: for gems, or made of their souls. More souls give them stars.
#include "backend/operations/Heroes.h"
#include "backend/TableRows.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "game/objects/QELObjectID.h"

// Keeps a player's heroes in the hero_list of his role, and lets him buy them, compound them from
// souls and raise their stars. Buying and compounding find the table row first, then charge the
// player, and both end in addHero, which writes the new record. The star operation and
// newlyUsableSouls read the same table by hero and present star, so the souls reported as enough
// are those that the next star asks for.
static json& heroes(Call& call) { return call.player()["role"]["hero_list"]; }

int heroNamed(const std::string& member) {
  int id = 0;
  if (!enumOf<QELObjectID>().parse(member, id)) throw Refusal{-1, "there is no hero " + member};
  return id;
}

bool hasHero(Call& call, int id) {
  return std::ranges::any_of(heroes(call), [&](const json& hero) { return hero["hero_id"] == id; });
}

json& heroOf(Call& call, int id) {
  for (json& hero : heroes(call)) {
    if (hero["hero_id"] == id) return hero;
  }
  throw Refusal{-1, fmt::format("the player has no hero {}", id)};
}

static int hitPointsOf(Call& call, int id) {
  // The table has rows for the levels of a hero, and the level is not compared here: the first row
  // that names him gives the hit points, so the order of rows matters.
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_heros.json"))) {
    if (heroNamed(row["id"]) == id) return row["hitPoints"];
  }
  throw Refusal{-1, fmt::format("there is no hero {}", id)};
}

// The record is built in full before it is appended, so an id that the hero table lacks throws in
// hitPointsOf and leaves the list as it was. Callers check hasHero first, for nothing here stops a
// second entry. What comes back is a copy.
json addHero(Call& call, int id) {
  heroes(call).push_back({{"hero_id", id},
                          {"level", 1},
                          {"slot_index", 0},
                          {"hp", hitPointsOf(call, id)},
                          {"exp", 0},
                          {"recover_start_time", 0},
                          {"position", -1},
                          {"star", 0}});
  return heroes(call).back();
}

// Returns the soul stacks that have just become enough for a star. If the next star asks 10 and a
// stack holds 12, the item is returned once and 10 is remembered; the next call finds the same 10
// and stays silent. When a later star asks 20, the number differs and a stack of 20 is reported
// again.
json newlyUsableSouls(Call& call) {
  const json told = call.player().value("usable_souls", json::object());
  const json stars = tableRows(call.server.sample("tables/cnf_hero_enhance_star.json"));
  json usable = json::object(), fresh = json::array();
  for (const json& hero : heroes(call)) {
    const auto next = std::ranges::find_if(stars, [&](const json& row) {
      return row["hero_id"] == hero["hero_id"] && row["level"] == hero.value("star", 0);
    });
    const int needed = next == stars.end() ? 0 : next->at("item_stack_1").get<int>();
    // No row for the present star, or a row that asks for nothing, means there is no further star
    // to reach.
    if (needed < 1) continue;
    for (const json& item : bag(call)) {
      if (item["item_code"] != next->at("item_code_1") || item["stack"] < needed) continue;
      usable[item["item_code"]] = needed;
      if (told.value(item["item_code"], 0) != needed) fresh.push_back(item);
    }
  }
  // The list is replaced, not merged, so souls that were spent drop out and are reported anew once
  // they suffice again.
  call.player()["usable_souls"] = usable;
  return fresh;
}

namespace {

// The shop names its offers by numbers, the table by words. Anthony comes with a VIP level.
json buyHero(Call& call) {
  constexpr int owned = -7;
  const auto offer = QELObjectID(call.number("shop_code"));
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_shopitems.json"))) {
    if (row["category"] != "Hero" || offer == HERO_Anthony || row["m_Id"] != enumText(offer))
      continue;
    const int id = heroNamed(row["m_HeroID"]);
    if (hasHero(call, id)) return {{"code", owned}};
    pay(call.player(), resourceNamed(row.value("price_type", json("Gem"))), row["price"]);
    json hero = addHero(call, id);
    // The hero here is a copy, so this field goes into the reply and not into the stored record.
    hero["defence"] = hero["position"];
    return {{"hero", hero}, {"res", resources(call.player())}};
  }
  throw Refusal{-1, "the shop has no such hero"};
}

// A negative level matches any row of the hero, as compounding needs, whose table is asked by hero
// alone.
json rowOf(Call& call, const char* table, int hero, int level = -1) {
  for (const json& row : tableRows(call.server.sample(fmt::format("tables/{}.json", table)))) {
    if (row["hero_id"] == hero && (level < 0 || row["level"] == level)) return row;
  }
  throw Refusal{-1, fmt::format("{} has no hero {}", table, hero)};
}

json compoundHero(Call& call) {
  const int id = call.number("hero_id");
  if (hasHero(call, id)) throw Refusal{-1, "the player has this hero"};
  const json row = rowOf(call, "cnf_hero_compounds", id);
  const json used = spend(call, row["hero_soul_id"], row["hero_soul_stack"]);
  return {{"hero", addHero(call, id)}, {"used_items", used}, {"res", resources(call.player())}};
}

json raiseHeroStar(Call& call) {
  json& hero = heroOf(call, call.number("hero_id"));
  // The row of the present star holds the price of the next: a hero with 2 stars pays what row 2
  // asks and then has 3.
  const json row = rowOf(call, "cnf_hero_enhance_star", hero["hero_id"], hero.value("star", 0));
  const int needed = row["item_stack_1"];
  if (needed < 1) throw Refusal{-1, "the hero has all stars"};
  const json used = spend(call, row["item_code_1"], needed);
  hero["star"] = hero.value("star", 0) + 1;
  return {{"hero", hero}, {"used_items", used}, {"res", resources(call.player())}};
}

const Operations heroOperations{
    {"shop.buyHero", buyHero},
    {"hero.compound", compoundHero},
    {"hero.upgradeStar", raiseHeroStar},
};

}  // namespace
