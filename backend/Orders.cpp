// The store of the test site. Its orders cost nothing; what they bring waits with the player until
// the game asks.
#include <httplib.h>

#include "backend/Gate.h"
#include "backend/Peers.h"
#include "backend/TableRows.h"
#include "backend/operations/Uploads.h"
#include "game/objects/QELObjectID.h"

// Packs of gems go by their number. None for others.
static json packOf(const Server& server, const std::string& package) {
  for (const json& row : tableRows(server.sample("tables/cnf_client_shopitems.json"))) {
    int id = 0;
    if (row["category"] != "Treasure") continue;
    enumOf<QELObjectID>().parse(row["m_Id"].get<std::string>(), id);
    if (std::to_string(id) == package) return row;
  }
  return nullptr;
}

// Some packs are sold once, or only again after some seconds.
static bool buyAgain(json& buyer, int pack, int seconds) {
  if (seconds == 0) return true;
  const std::int64_t time = std::int64_t(now());
  for (const json& one : buyer["bought"]) {
    if (one["shop_code"] != pack || one["last_buy_time"] == 0) continue;
    if (seconds < 0 || one["last_buy_time"].get<std::int64_t>() + seconds >= time) return false;
  }
  merge(buyer["bought"], {{{"shop_code", pack}, {"last_buy_time", time}}}, "shop_code");
  return true;
}

// What the package brings; none when the player cannot buy it.
static json sell(const Server& server, json& buyer, const std::string& package) {
  if (const json pack = packOf(server, package); !pack.is_null()) {
    if (!buyAgain(buyer, std::stoi(package), pack.value("s_CD", 0))) return nullptr;
    return {{"gem", std::stoi(pack["m_In"].get<std::string>())}};
  }
  const json shop = server.sample("shop.json");
  for (const json& row : shop["cnf_inapp_store"]) {
    if (row["package_code"] == package) return row["gives"];
  }
  return nullptr;
}

// A game that missed the reply orders again, by the same number: that is bought already.
static bool accept(Server& server, json& buyer, const std::string& package,
                   const std::string& order) {
  if (!order.empty() && buyer.value("last_order", "") == order) return true;
  const json goods = sell(server, buyer, package);
  if (goods.is_null()) return false;
  buyer["last_order"] = order;
  buyer["payments"].push_back(goods);
  return true;
}

void serveOrders(httplib::Server& web, Server& server) {
  web.Post("/order", [&server](const httplib::Request& request, httplib::Response& reply) {
    const std::string player = gate::field(request, "uid"),
                      package = gate::field(request, "package_id"),
                      order = gate::field(request, "transaction_id");
    const int asker = gate::asker();
    bool accepted = false;
    {
      const std::lock_guard lock(server.mutex);
      // Everybody can know his number, but only his own game has logged in for him.
      const bool isHis = server.isLoggedIn(player) && asker == server.accountOf(player);
      json* const buyer = isHis ? server.players.find(player) : nullptr;
      if (buyer) server.keep([&] { accepted = accept(server, *buyer, package, order); });
      if (accepted) server.push(Frame(10040).small(0), player);
    }
    reply.set_content(accepted ? "none" : "This cannot be bought here.", "text/plain");
  });
}
