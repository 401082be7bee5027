// The shops whose goods change: that of the ship in the harbour, and that for pets. Each offers
// some of its goods for a while, one piece of each. Those who cannot wait pay for others.
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Resources.h"

// Without is_here in the ship's rules the answer is 1.
int vipShip(const Call& call) {
  return call.server.sample("changing_shops.json")["ship"].value("is_here", 1);
}

namespace {

constexpr int list = 1;  // all goods of a shop change together

// The name must be a key of the file, as at throws for others.
json rulesOf(Call& call, const char* shop) {
  return call.server.sample("changing_shops.json").at(shop);
}

// How many pieces of each are left.
json drawOffer(Call& call, const json& rules) {
  std::vector<std::string> codes;
  const std::set<std::string> useless = soulsWithoutUse(call);
  for (const json& goods : tableRows(rules["goods"])) {
    if (!useless.contains(goods["item_code"])) codes.push_back(goods["shop_code"]);
  }
  json left = json::object();
  // A drawn code is taken out, so none is offered twice. With 6 offers but only 4 goods of use,
  // the loop ends after 4.
  for (int i = 0; i < rules["offers"] && !codes.empty(); ++i) {
    const int place = dice(int(codes.size()));
    left[codes[place]] = 1;
    codes.erase(codes.begin() + place);
  }
  return left;
}

// Replaces the whole offer, so its time starts again from now, after a paid change as well.
void change(json& offer, const json& rules, const json& left) {
  offer = {{"until", std::int64_t(now()) + rules["seconds"].get<int>()}, {"left", left}};
}

// Draws first if there is no offer yet or its time is over, so callers do not meet an outdated
// one. The reference leads into the player's record, and changes through it are kept.
json& offerOf(Call& call, const char* shop) {
  json& offer = call.player()["offers"][shop];
  if (!offer.is_object() || offer["until"] <= std::int64_t(now())) {
    const json rules = rulesOf(call, shop);
    change(offer, rules, drawOffer(call, rules));
  }
  return offer;
}

json show(Call& call, const char* shop) {
  const json rules = rulesOf(call, shop);
  const json& offer = offerOf(call, shop);
  json shown = json::array();
  // Following the table keeps its order. A sold piece remains in left with 0, so it is still
  // shown, with an available_stack of 0.
  for (json goods : tableRows(rules["goods"])) {
    const auto left = offer["left"].find(goods["shop_code"].get<std::string>());
    if (left == offer["left"].end()) continue;
    goods["available_stack"] = *left;
    shown.push_back(goods);
  }
  return {
      {"refresh_status",
       {{"refresh_price", rules["refresh_price"]}, {"nextRefreshTime", offer["until"]}}},
      {"items",
       {{{"vip_shop_index", list}, {"next_refresh_time", offer["until"]}, {"item_list", shown}}}}};
}

// Free when others have come by themselves since the player looked, or when the shop has no others.
json refresh(Call& call, const char* shop) {
  // The copy must be made before offerOf, which may replace the offer. On a first visit it is null
  // and so differs from what is drawn.
  const json rules = rulesOf(call, shop), seen = call.player()["offers"][shop];
  json& offer = offerOf(call, shop);
  const json left = drawOther(offer["left"], [&] { return drawOffer(call, rules); });
  // The price is due only for an offer that was there before and does change. Paying comes first,
  // so the old offer stays if pay throws.
  if (offer == seen && left != offer["left"]) {
    for (const auto& [resource, price] : rules["refresh_price"].items())
      pay(call.player(), resource, price);
    change(offer, rules, left);
  }
  // Built last, so that goods and resources are told as they are after the change.
  json reply = show(call, shop);
  reply["res"] = resources(call.player());
  return reply;
}

// Goods that were not drawn count as 0 left and get the same answer as those sold out: an ordinary
// reply with a code, not a Refusal.
json buy(Call& call, const char* shop) {
  const std::string code = call.text("shop_code");
  json& left = offerOf(call, shop)["left"];
  if (call.number("vip_shop_index") != list || left.value(code, 0) < 1) {
    return {{"code", -1}, {"msg", "This has been sold."}};
  }
  left[code] = left[code].get<int>() - 1;
  for (const json& goods : tableRows(rulesOf(call, shop)["goods"])) {
    if (goods["shop_code"] == code) return sell(call, goods);
  }
  // Reached when the offer holds a code that is no longer in the table.
  throw Refusal{-1, "the shop does not sell " + code};
}

// Both shops share the code above. The name passed on selects the rules and also the player's
// stored offer.
json getShip(Call& call) { return show(call, "ship"); }
json refreshShip(Call& call) { return refresh(call, "ship"); }
json buyFromShip(Call& call) { return buy(call, "ship"); }
json getForPets(Call& call) { return show(call, "pets"); }
json refreshForPets(Call& call) { return refresh(call, "pets"); }
json buyForPets(Call& call) { return buy(call, "pets"); }

const Operations changingShops{
    {"newshop.getVipItem", getShip},
    {"newshop.refreshVipItem", refreshShip},
    {"Newshop.buyVipItem", buyFromShip},
    {"pet.getPetShop", getForPets},
    {"pet.refreshPetShopItem", refreshForPets},
    {"pet.buyPetShopItem", buyForPets},
};

}  // namespace
