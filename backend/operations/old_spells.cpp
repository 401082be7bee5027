// Spells that have been switched off in the tables: what players still have of them.
#include "backend/TableRows.h"
#include "backend/operations/Accounts.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Uploads.h"
#include "game/objects/QELObjectID.h"

// Those in the factory too. Gives how many there were.
static std::int64_t takeSpells(json& player, int kind) {
  std::int64_t taken = 0;
  for (json& building : player["buildings"]) {
    if (building["build_type"] != int(BID_AlchemyFactory)) continue;
    for (const char* const name : {"train_list", "alchemy_list"}) {
      if (!building.contains(name)) continue;
      for (const json& spells : building[name]) {
        if (spells.at("avatar_id") == kind) taken += spells.at("num").get<int>();
      }
      drop(building[name], "avatar_id", kind);
    }
  }
  return taken;
}

// The study that leads to its next level; tells whether there was one.
static bool endStudy(json& player, int kind) {
  for (json& building : player["buildings"]) {
    if (building.value("research_id", 0) != kind || building["is_research"] != true) continue;
    building["is_research"] = false;
    return true;
  }
  return false;
}

void payForOldSpells(const Server& server, json& player) {
  const json rows = tableRows(server.sample("tables/cnf_client_magics.json"));
  for (json& known : player["role"]["magic_levels"]) {
    const int kind = known.at("avatar_id"), level = known.at("level");
    for (const json& row : rows) {
      if (row["id"] != enumText(QELObjectID(kind)) || row["enable"] > 0 || row["level"] > level)
        continue;
      const bool isLast = row["level"] == level;
      std::int64_t paid = isLast ? row["trainingCost"].get<int>() * takeSpells(player, kind) : 0;
      if (!isLast || endStudy(player, kind)) paid += row["upgradeCost"].get<int>();
      if (paid == 0) continue;
      known["level"] = 1;
      sendMail(player, "A spell of yours is no longer made. This is what you paid for it.",
               {{"oil", paid}});
    }
  }
}
