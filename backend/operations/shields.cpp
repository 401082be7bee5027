/*
 * Keeps one number in each player's role, the time at which the shield ends, and moves it from
 * three sides. A purchase adds to it and shield can only push it later, while endShield can only
 * bring it nearer. endOf reads a missing time as 0, which counts as long past.
 */
#include "backend/operations/Shields.h"

#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "game/objects/QELObjectID.h"

static std::int64_t endOf(const json& player) {
  return player["role"].value("shield_end_time", std::int64_t(0));
}

// It prolongs one that still runs.
void buyShield(Call& call, int item) {
  json& player = call.player();
  const std::string id = enumText(QELObjectID(item));
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_shopitems.json"))) {
    if (row["category"] != "Shield" || row["m_Id"] != id) continue;
    pay(player, "gem", row["sOut"]);
    // A shield that has run out is prolonged from now, not from its old end.
    player["role"]["shield_end_time"] =
        std::max(endOf(player), std::int64_t(now())) + row["m_Remain"].get<std::int64_t>();
  }
}

void shield(Call& call, json& defender, int stars) {
  const json times = call.server.sample("battles.json")["shields"];
  defender["role"]["shield_end_time"] =
      std::max(endOf(defender), std::int64_t(now()) + times.at(stars).get<int>());
}

void endShield(json& player, std::int64_t told) {
  // A told time that is still ahead changes nothing.
  if (told <= std::int64_t(now()))
    player["role"]["shield_end_time"] = std::min(endOf(player), told);
}

static json changeShield(Call& call) {
  if (call.text("uid") != call.playerId()) throw Refusal{-1, "only a player's own shield is taken"};
  endShield(call.player(), call.number("timestamp"));
  return json::object();
}

static const Operations shields{{"api.changeShield", changeShield}};
