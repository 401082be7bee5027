// Bases of the computer: those that a player finds when it looks for a fight, one for each level of
// the town center, and those where heroes fight alone.
#include "backend/Operations.h"
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "engine/store/Files.h"
#include "game/BasePlan.h"

static json baseOf(const Server& server, const std::string& map) {
  return json::parse(
      BasePlan::layout(Files::read(server.game + "/maps/" + map + ".txt").value_or("")));
}

// Computer players have ids of their own: 900001 at town center 1, and so on.
static constexpr int firstComputer = 900001;

static json searchOpponent(Call& call) {
  const int town = std::clamp(call.player()["role"].value("town", 1), 1, 10);
  const std::string id = std::to_string(firstComputer + town - 1);
  json found = beginBattle(call, id);
  found.update({{"opponent_id", id}, {"search_opponent", 1}, {"chest_state", 0}});
  return found;
}

json opponentOf(Call& call, const std::string& id) {
  if (const json* const player = call.server.players.find(id)) {
    json opponent = player->at("role");
    opponent["map"] = player->at("buildings");
    return opponent;
  }
  const int town = std::atoi(id.c_str()) - firstComputer + 1;
  const json computers = tableRows(call.server.sample("computers.json"));
  if (town < 1 || town > static_cast<int>(computers.size()))
    throw Refusal{-1, "nobody has the id " + id};
  json opponent = computers[town - 1];
  opponent["uid"] = id;
  const json base = baseOf(call.server, "town" + std::to_string(town));
  for (const json& building : base["map"]) opponent["map"][building["build_id"].dump()] = building;
  return opponent;
}

static json getOpponent(Call& call) { return opponentOf(call, call.text("uid")); }

static json getStage(Call& call) {
  const std::string id = call.text("challenge_id");
  const json stages = tableRows(call.server.sample("tables/cnf_client_dungeons.json"));
  for (const json& stage : stages) {
    if (stage["challenge_id"] != id) continue;
    return {{"challenge_id", id},
            {"nickname", stage["challenge_name"]},
            {"challenge_name", stage["challenge_name"]},
            {"gold", stage["reward_num"]},
            {"oil", stage["reward_num"]},
            {"iron", 0},
            {"gem", 0},
            {"map", baseOf(call.server, stage["map_id"])},
            {"hero_list", json::array()}};
  }
  throw Refusal{-1, "there is no stage " + id};
}

static const Operations opponents{
    {"battle.searchOpponentV2", searchOpponent},
    {"api.getBattleRoleVar", getOpponent},
    {"single.getSingleMapData", getStage},
};
