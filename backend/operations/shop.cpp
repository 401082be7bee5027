// The shop: what it sells at fixed prices, in shop.json. Each page has a category.
#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "game/objects/QELObjectID.h"

static bool isListed(Call& call, const char* table, const std::string& code) {
  const json rows = tableRows(call.server.sample(fmt::format("tables/{}.json", table)));
  return std::ranges::any_of(rows, [&](const json& row) { return row["item_code"] == code; });
}

// The tables of pet souls and skins are asked first; whatever is in neither is added as an
// ordinary item. The key of the reply differs with the kind, and holds an array of one.
json give(Call& call, const std::string& code, int number) {
  if (isListed(call, "cnf_item_pet_soul", code)) {
    return {{"pet_soul", json::array({addPetSoul(call, code, number)})}};
  }
  if (isListed(call, "cnf_item_skins", code)) {
    return {{"skin_list", json::array({addSkin(call, code, number)})}};
  }
  return {{"items", json::array({add(call, code, number)})}};
}

// Collects the souls of heroes and pets that already have as many stars as their row allows. The
// two tables name the id column differently but share max_level and item_code_1. With a max_level
// of 5, a hero of 5 stars puts its soul in the set, one of 4 does not.
std::set<std::string> soulsWithoutUse(Call& call) {
  std::set<std::string> useless;
  const auto note = [&](const json& owned, const char* id, const char* table) {
    const json stars = tableRows(call.server.sample(fmt::format("tables/{}.json", table)));
    for (const json& one : owned) {
      for (const json& row : stars) {
        if (row[id] == one[id] && one.value("star", 0) >= row["max_level"])
          useless.insert(row["item_code_1"].get<std::string>());
      }
    }
  };
  const json& role = call.player()["role"];
  note(role["hero_list"], "hero_id", "cnf_hero_enhance_star");
  note(role.value("pet", json::object()).value("pet_list", json::array()), "pet_id",
       "cnf_item_pet_enhance_star");
  return useless;
}

json sell(Call& call, const json& goods) {
  // Paying comes first, so that nothing is given if it throws. The resources are read last and so
  // show the balance after both steps.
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
  // The shop needs a variable of its own: the loop walks a reference into it, and a temporary
  // might be gone before the first step.
  const json shop = getShop(call);
  for (const json& goods : shop.at("cnf_new_shop")) {
    // Rows without an item_code are passed over, since sell has to read it.
    if (goods["shop_code"] == call.text("shop_code") && goods.contains("item_code"))
      return sell(call, goods);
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

json getHeroSouls(Call& call) {
  json offer = listed(call, "HeroSoul");
  // This shortens only the list in the reply; buy does not look at it.
  for (const std::string& soul : soulsWithoutUse(call)) drop(offer["item_list"], "item_code", soul);
  return offer;
}
json getSkins(Call& call) { return listed(call, "Wings"); }
json getRunes(Call& call) { return listed(call, "WallRune"); }
json getDivine(Call& call) { return listed(call, "MoshenShop"); }
json getBought(Call& call) { return {{"ret", true}, {"items", call.player()["bought"]}}; }

json keepBought(Call& call) {
  const json told = call.asked.value("item_list", json::array());
  for (const json& item : acceptAll(accepted::purchase, told, 1000)) {
    // The game's id is stored as shop_code, which is also the key for the merge.
    merge(call.player()["bought"],
          {{{"shop_code", item["id"]}, {"last_buy_time", item["last_buy_time"]}}}, "shop_code");
  }
  return json::object();
}

json getGifts(Call& call) { return {{"exchange_list", getShop(call)["exchange_list"]}}; }

// The row that tells which building a gift brings; none for others.
json buildingIn(const json& gift) {
  // The empty json is null, which orderGift takes as no building to check or to place.
  return gift.contains("awards") ? gift["awards"].at("new_build").at(0) : json();
}

// Whether the town center allows another building of this kind. One that is paid for counts.
bool allowsAnother(Call& call, const json& kind) {
  const auto isSame = [&](const json& one) { return one.value("build_type", -1) == kind; };
  json& player = call.player();
  auto owned = std::ranges::count_if(player["buildings"], isSame);
  // Paid buildings wait in payments and are not yet among the buildings, so without this several
  // could be ordered past the limit.
  for (const json& paid : player["payments"]) {
    owned += std::ranges::count_if(paid.value("build_list", json::array()), isSame);
  }
  const std::string id = enumText(QELObjectID(kind.get<int>()));
  // With an allowCount of 3, 2 standing and 1 paid for make 3, and another is not allowed. A town
  // level without a row for this kind allows none.
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_townlevel.json"))) {
    if (row["id"] == id && row["level"] == player["role"].value("town", 1))
      return owned < row["allowCount"].get<int>();
  }
  return false;
}

// Gifts for money. The store of the test site takes none; what is in them waits until the game
// asks.
json orderGift(Call& call) {
  // This copy has to live until the end, because gift is an iterator into it.
  const json gifts = getShop(call)["exchange_list"];
  const auto gift = std::ranges::find(gifts, json(call.text("award_id")),
                                      [](const json& one) { return one["award_id"]; });
  const json building = gift == gifts.end() ? json() : buildingIn(*gift);
  const char* obstacle = nullptr;
  if (gift == gifts.end()) obstacle = "This cannot be bought here.";
  if (!building.is_null() && !allowsAnother(call, building["build_type"]))
    obstacle = "Your city has as many of these buildings as it may have.";
  // An obstacle is answered with a code and a message, not with a Refusal. Past this return gift
  // points to a row and may be dereferenced.
  if (obstacle) return {{"code", -1}, {"msg", obstacle}};

  json goods = gift->at("gives");
  if (!building.is_null()) {  // it stands where the game has found room
    json placed = call.asked.at("award_parameters").at("build_list").at(0);
    // The gift's own fields overwrite those the game sent, so the game chooses the place but not
    // the kind, which allowsAnother has checked. accept gets the two combined.
    placed.update(building);
    goods["build_list"] = json::array({accept(accepted::building, placed)});
  }
  call.player()["payments"].push_back(goods);
  call.server.push(Frame(10040).small(0), call.playerId());
  return {{"order",
           {{"orderId", fmt::format("{}-{}", call.playerId(), std::int64_t(now()))},
            {"package_id", gift->at("award_id")},
            {"productId", gift->at("award_id")},
            {"productName", gift->at("title")},
            {"uid", call.playerId()},
            {"desc", "none"}}}};
}

const Operations shop{
    {"api.getPackageAndNewShopList", getShop},
    {"Newshop.buyItem", buy},
    {"newshop.getHeroSoulItem", getHeroSouls},
    {"newshop.getSkinItem", getSkins},
    {"newshop.getWallRuneItem", getRunes},
    {"newshop.getPandoraItem", getDivine},
    {"store.getBuildExchangeList", getGifts},
    {"pay.createorder", orderGift},
    {"shop.getItems", getBought},
    {"item.setItems", keepBought},
};

}  // namespace
