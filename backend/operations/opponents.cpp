// Bases of the computer: those that a player finds when it looks for a fight, one for each level of
// the town center, and those where heroes fight alone.
#include <httplib.h>

#include "backend/Operations.h"
#include "backend/Peers.h"
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Uploads.h"
#include "engine/store/Files.h"
#include "game/layouts/BasePlan.h"

static json baseOf(const Server& server, const std::string& map) {
  return json::parse(
      BasePlan::layout(Files::read(server.game + "/maps/" + map + ".txt").value_or("")));
}

// Computer players have ids of their own: 900001 at town center 1, and so on.
static constexpr int firstComputer = 900001;

bool isComputer(const std::string& id) {
  int number = 0;
  return text::parse(id, number) && number >= firstComputer && number < firstComputer + 100;
}

static std::string changesOf(const Server& server, const std::string& computer) {
  return server.data + "/computers/" + computer + ".json";
}

json changeComputer(Call& call, bool levelsOnly) {
  const std::string id = call.text("uid");
  call.playerId();
  const json known = opponentOf(call, id);
  json changed = {{"buildings", known["map"]},
                  {"castle_soldiers", known.value("castle_soldiers", json::array())}};
  if (levelsOnly) {
    for (const json& building : call.asked.value("build_list", json::array())) {
      const std::string place = building.at("build_id").dump();
      if (changed["buildings"].contains(place))
        changed["buildings"][place]["level"] = building.at("level");
    }
  } else {
    keepBuildings(changed, call.asked);
    if (call.asked.contains("castle_soldiers"))
      changed["castle_soldiers"] = call.asked["castle_soldiers"];
  }
  if (!Files::write(changesOf(call.server, id), changed.dump(2) + "\n"))
    throw std::runtime_error("a base of the computer cannot be kept");
  return json::object();
}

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
  // Those who fight for an alliance have ids of their own: 900101 at town center 1, and so on.
  const int town = (std::atoi(id.c_str()) - firstComputer) % 100 + 1;
  const json computers = tableRows(call.server.sample("computers.json"));
  if (town < 1 || town > static_cast<int>(computers.size()))
    throw Refusal{-1, "nobody has the id " + id};
  json opponent = computers[town - 1];
  opponent["uid"] = id;
  const json base = baseOf(call.server, "town" + std::to_string(town));
  for (const json& building : base["map"]) opponent["map"][building["build_id"].dump()] = building;
  const auto changes = isComputer(id) ? Files::read(changesOf(call.server, id)) : std::nullopt;
  if (changes) {
    const json changed = json::parse(*changes);
    opponent["map"] = changed.at("buildings");
    opponent["castle_soldiers"] = changed.at("castle_soldiers");
  }
  return opponent;
}

json listOf(const json& buildings) {
  json list = json::array();
  for (const json& building : buildings) list.push_back(building);
  return list;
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

// Which computers there are: all, or those with a town center of one level.
void serveComputers(httplib::Server& web, Server& server) {
  web.Get("/get_npc_uid.php", [&server](const httplib::Request& request, httplib::Response& reply) {
    const int towns = static_cast<int>(tableRows(server.sample("computers.json")).size());
    json uids = json::array();
    for (int town = 1; town <= towns; ++town) {
      if (request.has_param("town") && request.get_param_value("town") != std::to_string(town))
        continue;
      uids.push_back(std::to_string(firstComputer + town - 1));
    }
    reply.set_content(uids.dump(), "application/json");
  });
}

static const Operations opponents{
    {"battle.searchOpponentV2", searchOpponent},
    {"api.getBattleRoleVar", getOpponent},
    {"single.getSingleMapData", getStage},
};
