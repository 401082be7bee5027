// The shop: what it sells at fixed prices, in shop.json. Each page has a category.
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

static bool isListed(Call& call, const char* table, const std::string& code) {
  const json rows = tableRows(call.server.sample(fmt::format("tables/{}.json", table)));
  return std::ranges::any_of(rows, [&](const json& row) { return row["item_code"] == code; });
}

json give(Call& call, const std::string& code, int number) {
  if (isListed(call, "cnf_item_pet_soul", code)) {
    return {{"pet_soul", json::array({addPetSoul(call, code, number)})}};
  }
  if (isListed(call, "cnf_item_skins", code)) {
    return {{"skin_list", json::array({addSkin(call, code, number)})}};
  }
  return {{"items", json::array({add(call, code, number)})}};
}

json sell(Call& call, const json& goods) {
  pay(call.player(), resourceNamed(goods["price_type"]), goods["price"]);
  json reply = give(call, goods["item_code"], goods["num"]);
  reply.update(resources(call.player()));
  return reply;
}

namespace {

json getShop(Call& call) {
  json shop = call.server.sample("shop.json");
  shop["cnf_new_shop"] = tableRows(shop["cnf_new_shop"]);
  return shop;
}

json buy(Call& call) {
  const json shop = getShop(call);
  for (const json& goods : shop.at("cnf_new_shop")) {
    if (goods["shop_code"] == call.text("shop_code")) return sell(call, goods);
  }
  throw Refusal{-1, "the shop does not sell " + call.text("shop_code")};
}

json listed(Call& call, const char* category) {
  json list = json::array();
  const json shop = getShop(call);
  for (const json& goods : shop["cnf_new_shop"]) {
    if (goods["category"] == category) list.push_back(goods);
  }
  return {{"item_list", list}};
}

json getSouls(Call& call) { return listed(call, "HeroSoul"); }
json getSkins(Call& call) { return listed(call, "Wings"); }
json getRunes(Call& call) { return listed(call, "WallRune"); }
json getDivine(Call& call) { return listed(call, "MoshenShop"); }
json getBought(Call& call) { return {{"ret", true}, {"items", call.player()["bought"]}}; }

json keepBought(Call& call) {
  for (const json& item : call.asked.value("item_list", json::array())) {
    merge(call.player()["bought"],
          {{{"shop_code", item.at("id")}, {"last_buy_time", item.at("last_buy_time")}}},
          "shop_code");
  }
  return json::object();
}

json getExchanges(Call& call) { return {{"exchange_list", getShop(call)["exchange_list"]}}; }

const Operations shop{
    {"api.getPackageAndNewShopList", getShop},
    {"Newshop.buyItem", buy},
    {"newshop.getHeroSoulItem", getSouls},
    {"newshop.getSkinItem", getSkins},
    {"newshop.getWallRuneItem", getRunes},
    {"newshop.getPandoraItem", getDivine},
    {"store.getBuildExchangeList", getExchanges},
    {"shop.getItems", getBought},
    {"item.setItems", keepBought},
};

}  // namespace
