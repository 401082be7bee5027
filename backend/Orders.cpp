// The store of the test site. Its orders cost nothing; what they bring waits with the player until
// the game asks.
#include <httplib.h>

#include "backend/Peers.h"
#include "backend/TableRows.h"
#include "game/objects/QELObjectID.h"

// What is in a package, by its code; packs of gems go by their number. None for others.
static json contentsOf(const Server& server, const std::string& package) {
  static const std::map<std::string, std::string> packs = {
      {std::to_string(IID_DIAMOND_LITTLE), "IID_DIAMOND_LITTLE"},
      {std::to_string(IID_DIAMOND_SEVERAL), "IID_DIAMOND_SEVERAL"},
      {std::to_string(IID_DIAMOND_SMALLBAG), "IID_DIAMOND_SMALLBAG"},
      {std::to_string(IID_DIAMOND_SMALLCHEST), "IID_DIAMOND_SMALLCHEST"},
      {std::to_string(IID_DIAMOND_LARGEBAG), "IID_DIAMOND_LARGEBAG"},
      {std::to_string(IID_DIAMOND_LARGECHEST), "IID_DIAMOND_LARGECHEST"}};
  const auto pack = packs.find(package);
  for (const json& row : tableRows(server.sample("tables/cnf_client_shopitems.json"))) {
    if (pack == packs.end() || row["m_Id"] != pack->second) continue;
    return {{"gem", std::stoi(row["m_In"].get<std::string>())}};
  }
  const json shop = server.sample("shop.json");
  for (const json& row : shop["cnf_inapp_store"]) {
    if (row["package_code"] == package) return row["gives"];
  }
  return nullptr;
}

static bool accept(Server& server, const std::string& player, const std::string& package) {
  const std::lock_guard lock(server.mutex);
  const json goods = contentsOf(server, package);
  json* const buyer = server.isLoggedIn(player) ? server.players.find(player) : nullptr;
  if (!buyer || goods.is_null()) return false;
  (*buyer)["payments"].push_back(goods);
  server.players.save();
  return true;
}

void serveOrders(httplib::Server& web, Server& server) {
  web.Post("/order", [&server](const httplib::Request& request, httplib::Response& reply) {
    const std::string player = request.get_param_value("uid");
    const bool accepted = accept(server, player, request.get_param_value("package_id"));
    reply.set_content(accepted ? "none" : "This cannot be bought here.", "text/plain");
    if (accepted && server.push) server.push(Frame(10040).small(0), player);
  });
}
