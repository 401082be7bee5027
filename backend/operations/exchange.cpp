// Gold, food and iron for diamonds, at the prices of cnf_client_formulas that the game shows.
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"

namespace {

// Up to `mass` on a line, above it on a curve.
double priceOnCurve(const json& row, int number) {
  const float n = static_cast<float>(number);
  if (n < row["mass"].get<float>()) return n / row["amount"].get<float>();
  const float inner = num::pow(n, row["factor1"]) / row.value("div1", 1.0f);
  const float outer = num::pow(inner - row.value("amount2", 0.0f) * n,
                               row["factor2"].get<float>() / row.value("div2", 1.0f));
  return outer - row["rmMass"].get<float>();
}

// Between the points of the table, and beyond the last one.
double priceOfIron(const std::vector<json>& points, int number) {
  const json* from = &points.back();
  double ironForGem = from->at("maxDiamondValueT").get<double>();
  for (std::size_t i = 1; i < points.size(); ++i) {
    const int low = points[i - 1]["baseIron"], high = points[i]["baseIron"];
    if (number < low || number >= high) continue;
    from = &points[i - 1];
    ironForGem = double(high - low) /
                 (points[i]["baseDiamond"].get<int>() - from->at("baseDiamond").get<int>());
  }
  return (number - from->at("baseIron").get<int>()) / ironForGem +
         from->at("baseDiamond").get<int>();
}

// Gold and food may be dearer for some town centers.
float factorOf(Call& call) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_towncenter_formulas.json"))) {
    if (row["town_level"] == call.player()["role"].value("town", 1)) return row["coefficient"];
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
  const double gems =
      resource == "iron" ? priceOfIron(prices, number) : priceOnCurve(prices.at(0), number);
  const json& role = call.player()["role"];
  const int price = resource == "iron"
                        ? num::toInt(std::ceil(gems))
                        : num::toInt(factorOf(call) * float(inGems(call, std::ceil(gems))));
  if (role.value("gem", 0) < price) throw Refusal{-1, "too few gems"};
  pay(call.player(), "gem", price);
  earn(call.player(), resource, number);
  return {{"res", resources(call.player())}};
}

const Operations exchanges{{"api.exchangeRes", exchange}};

}  // namespace
