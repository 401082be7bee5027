// Gold, food and iron for diamonds, at the prices that the game shows.
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "game/rules/Prices.h"

namespace {

// The first curve of the table: the rows that have one price beyond their last point.
Conf::IronConf ironPrices(const std::vector<json>& rows) {
  auto curve = recordFrom<Conf::IronConf>(rows.at(0));
  for (const json& row : rows) {
    if (row.value("maxDiamondValueT", 0) != curve.maxDiamondValueT) continue;
    curve.ironToDiamondDefs.push_back(
        std::make_shared<Conf::IronToDiamondConf>(recordFrom<Conf::IronToDiamondConf>(row)));
  }
  return curve;
}

// Gold and food may be dearer for some town centers.
float factorOf(Call& call) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_towncenter_formulas.json"))) {
    if (row.value("town_level", 0) == call.player()["role"].value("town", 1))
      return row.value("coefficient", 0.0f);
  }
  return 1;
}

json exchange(Call& call) {
  const std::string resource = call.text("type");
  const int number = call.number("num");
  const std::string category = resource == "iron" ? "Iron" : "Res";
  if (number <= 0 || (resource != "gold" && resource != "oil" && resource != "iron")) {
    throw Refusal{-2, "this cannot be exchanged"};
  }
  std::vector<json> prices = tableRows(call.server.sample("tables/cnf_client_formulas.json"));
  std::erase_if(prices, [&](const json& row) { return row["category"] != category; });
  const int price = resource == "iron"
                        ? rules::gemsForIron(ironPrices(prices), number)
                        : rules::gemsForGoldOrFood(recordFrom<Conf::PowerConf>(prices.at(0)),
                                                   factorOf(call), number);
  if (call.player()["role"].value("gem", 0) < price) throw Refusal{-1, "too few gems"};
  pay(call.player(), "gem", price);
  earn(call.player(), resource, number);
  return {{"res", resources(call.player())}};
}

const Operations exchanges{{"api.exchangeRes", exchange}};

}  // namespace
