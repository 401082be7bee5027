// Heroes whom the shop sells. One more, Anthony, comes with a VIP level.
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "game/QELObjectID.h"

namespace {

// Sells a fixed set of heroes for gems. A purchase goes from the requested shop code to the hero's
// id and table name, looks up price and hit points by that name, and adds a new hero to the role's
// "hero_list".
struct Goods {
  int hero;
  std::string name;  // as tables call the hero
};

// The key is the code that the request sends, while the value holds the id stored with the player.
// The two are different constants.
const std::map<int, Goods> goods = {{HERO_Athena, {HID_Athena, "HID_Athena"}},
                                    {HERO_Centurion, {HID_Centurion, "HID_Centurion"}}};

// A row without the column compares as empty text and is passed over. The value must exist in the
// table, otherwise the purchase is refused.
json rowOf(Call& call, const std::string& table, const char* column, const std::string& value) {
  for (const json& row : tableRows(call.server.sample("tables/" + table + ".json"))) {
    if (row.value(column, "") == value) return row;
  }
  throw Refusal{-1, table + " has no " + value};
}

json buy(Call& call) {
  const auto chosen = goods.find(call.number("shop_code"));
  if (chosen == goods.end()) throw Refusal{-1, "the shop does not sell this hero"};
  const auto& [id, name] = chosen->second;
  json& owned = call.player()["role"]["hero_list"];
  const auto known = [&](const json& hero) { return hero["hero_id"] == id; };
  // A hero who is already owned is answered with a code instead of a Refusal, and before anything
  // is paid.
  if (std::ranges::any_of(owned, known)) return {{"code", -7}};
  pay(call.player(), "gem", rowOf(call, "cnf_client_shopitems", "m_HeroID", name)["price"]);
  const json hero = {{"hero_id", id},
                     {"level", 1},
                     {"slot_index", 0},
                     {"hp", rowOf(call, "cnf_client_heros", "id", name)["hitPoints"]},
                     {"exp", 0},
                     {"recover_start_time", 0},
                     {"position", -1},
                     {"star", 0}};
  owned.push_back(hero);
  return {{"res", resources(call.player())}, {"hero", hero}};
}

const Operations heroShop{{"shop.buyHero", buy}};

}  // namespace
