// Horns, with which players write to the world in the bar of broadcasts. The shop sells them in
// packs; the game server takes one for each broadcast.
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "game/objects/QELObjectID.h"

namespace {

// The pack has a row for each kind.
const std::map<std::string, std::string> hornKinds = {{"GLID_Common", "1000"},
                                                      {"GLID_Empire", "1001"},
                                                      {"GLID_Colorful", "1002"},
                                                      {"GLID_Dynamic", "1003"}};

json& hornsOf(Call& call, const std::string& kind) {
  json& owned = call.player()["horns"][kind];
  if (!owned.is_number()) owned = 0;
  return owned;
}

json getHorns(Call& call) {
  json counts = json::array();
  for (const auto& [name, kind] : hornKinds) {
    counts.push_back({{"item_code", kind}, {"num", hornsOf(call, kind)}});
  }
  return {{"data", counts}};
}

json buyHorns(Call& call) {
  const std::string pack = enumText(QELObjectID(call.number("shop_code")));
  int price = -1;
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_shopitems.json"))) {
    if (row["category"] != "Bugle" || row["m_Id"] != pack) continue;
    json& owned = hornsOf(call, hornKinds.at(row["shopId"]));
    owned = owned.get<int>() + row["m_number"].get<int>();
    price = row["shopPrice"];
  }
  if (price < 0) throw Refusal{-1, "the shop does not sell this"};
  pay(call.player(), "gem", price);
  return resources(call.player());
}

const Operations horns{{"shop.getItemsByType", getHorns}, {"shop.buyItem", buyHorns}};

}  // namespace
