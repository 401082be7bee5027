// Whom a player can attack: other players, the computer's, of whom some have a town center of each
// level, and the bases where heroes fight alone.
#include <httplib.h>

#include "backend/Accepted.h"
#include "backend/Operations.h"
#include "backend/Peers.h"
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "engine/store/Files.h"
#include "game/layouts/BasePlan.h"

static json baseOf(const Server& server, const std::string& map) {
  return planIn(server.game + "/maps/" + map + ".txt");
}

// Computer players have ids of their own: 900001 at town center 1, and so on; 900011, 900021, ... are
// others with that level.
static constexpr int towns = 10;

static int numberOf(const std::string& computer) {
  return (std::atoi(computer.c_str()) - firstComputer) % 100;
}

bool isComputer(const std::string& id) {
  int number = 0;
  return text::parse(id, number) && number >= firstComputer && number < firstComputer + 100;
}

static std::string changesOf(const Server& server, const std::string& computer) {
  return server.data + "/computers/" + computer + ".json";
}

json changeComputer(Call& call, bool levelsOnly) {
  const std::string id = call.text("uid");
  call.needDeveloper();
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
      changed["castle_soldiers"] =
          acceptAll(accepted::troops, call.asked["castle_soldiers"], accepted::kindsOfTroops);
  }
  if (!Files::write(changesOf(call.server, id), changed.dump(2) + "\n"))
    throw std::runtime_error("a base of the computer cannot be kept");
  return json::object();
}

// Everybody whose town center is as high, and who can be attacked now; the last ones are computers.
static std::vector<std::string> equals(Call& call) {
  const int town = std::clamp(call.player()["role"].value("town", 1), 1, towns);
  std::vector<std::string> ids;
  for (const std::string& id : call.server.players.ids()) {
    const json& role = (*call.server.players.look(id))["role"];
    if (id != call.playerId() && role.value("town", 1) == town && role.value("tutorial", 0) < 0 &&
        obstacleTo(call, id) == Obstacle::None)
      ids.push_back(id);
  }
  const int computers = static_cast<int>(tableRows(call.server.sample("computers.json")).size());
  for (int number = town - 1; number < computers; number += towns)
    ids.push_back(std::to_string(firstComputer + number));
  return ids;
}

// Some of those who are found have a chest: the more stars, the more of it is won.
static json chestOf(Call& call, const json& battle) {
  const json chests = call.server.sample("battles.json")["chests"];
  if (dice(chests["one_in"]) > 0) return {{"chest_state", 0}};
  const int size = 1 + dice(chests["sizes"]), town = call.player()["role"].value("town", 1);
  json byStars = json::array();
  for (const json& part : chests["by_stars"]) byStars.push_back(part.get<int>() * size * town);
  call.player()["battles"][battle["battle_id"].get<std::string>()]["chest"] = byStars;
  return {{"chest_state", size}, {"chest_golds", byStars}, {"chest_oils", byStars}};
}

// Whom he has attacked last, and whom the game has seen since he left home, come again only when
// there is nobody else.
static json searchOpponent(Call& call) {
  const std::vector<std::string> all = equals(call);
  json seen = json::array();
  for (const json& battle : call.player()["battles"]) {
    if (battle.contains("loot_gold")) seen.push_back(battle["defense_uid"]);
  }
  for (const json& id : call.asked.value("fliter_ids", json::array())) seen.push_back(id);
  const auto lastSeen = [&](const std::string& id) {
    int place = 0;
    for (int i = 0; i < std::ssize(seen); ++i) {
      if (seen[i] == id) place = i + 1;
    }
    return place;
  };
  const std::string id = *std::ranges::min_element(all, {}, lastSeen);
  json found = beginAttack(call, id);
  found.update({{"opponent_id", id}, {"search_opponent", 1}});
  found.update(chestOf(call, found));
  return found;
}

json equipmentOf(const json& player) {
  return {{"opponent_bless", wornBlessings(player)},
          {"opponent_pets", player.at("role").value("pet", json::object())},
          {"opponent_skins", {{"skin_list", player.value("skins", json::array())}}}};
}

// Seen from another side.
static void turn(json& buildings) {
  constexpr int width = BasePlan::mapWidth;
  for (json& building : buildings) {
    const int cell = building["position"];
    building["position"] = cell / width + cell % width * width;
  }
}

static json byIds(const json& buildings) {
  json map = json::object();
  for (const json& building : buildings) map[building["build_id"].dump()] = building;
  return map;
}

json opponentOf(Call& call, const std::string& id) {
  if (const json* const player = call.server.players.look(id)) {
    json opponent = armed(*player);
    opponent.update(equipmentOf(*player));
    if (allianceIdOf(*player).empty()) opponent["union"] = nullptr;  // no banner
    opponent["map"] = player->at("buildings");
    opponent["reduce"] = call.server.sample("battles.json")["reduce"];
    return opponent;
  }
  // Those who fight for an alliance or in a championship have the same cities.
  const int number = isComputer(id) ? numberOf(id) : numberOf(id) % towns;
  const json computers = tableRows(call.server.sample("computers.json"));
  if (number < 0 || number >= static_cast<int>(computers.size()))
    throw Refusal{-1, "nobody has the id " + id};
  json opponent = computers[number];
  opponent["uid"] = id;
  // The game keeps those of the opponent before unless it is told others.
  opponent.update(equipmentOf({{"role", {{"pet", {{"pet_list", json::array()}}}}}}));
  const int town = number % towns + 1;
  const json help = call.server.sample("chat.json")["troops_of_computers"];
  opponent["castle_soldiers"] = {{{"avatar_id", help["kind"]},  // two friends have sent them
                                  {"level", town},
                                  {"num", help["number"].get<int>() * 2}}};
  const std::string plan = opponent["plan"].get<std::string>() + std::to_string(town);
  json base = baseOf(call.server, plan)["map"];
  if (number >= std::ssize(computers) / 2) turn(base);
  opponent["map"] = byIds(base);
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

static json getOpponent(Call& call) {
  const std::string id = call.text("uid");
  json opponent = opponentOf(call, id);
  meetOpponent(call, id);
  return opponent;
}

static json getStage(Call& call) {
  const std::string id = call.text("challenge_id");
  const json stages = tableRows(call.server.sample("tables/cnf_client_dungeons.json"));
  for (const json& stage : stages) {
    if (stage["challenge_id"] != id) continue;
    return {{"challenge_id", id},
            {"nickname", stage["challenge_name"]},
            {"challenge_name", stage["challenge_name"]},
            {"gold", 0},
            {"oil", 0},
            {"iron", 0},
            {"gem", 0},
            {"map", byIds(baseOf(call.server, stage["map_id"])["map"])},
            {"hero_list", stage["is_extra"] == 1 ? json::array({stage["rival"]}) : json::array()}};
  }
  throw Refusal{-1, "there is no stage " + id};
}

// Which computers there are: all, or those with a town center of one level.
void serveComputers(httplib::Server& web, Server& server) {
  web.Get("/get_npc_uid.php", [&server](const httplib::Request& request, httplib::Response& reply) {
    const int computers = static_cast<int>(tableRows(server.sample("computers.json")).size());
    json uids = json::array();
    for (int i = 0; i < computers; ++i) {
      const std::string town = std::to_string(i % towns + 1);
      if (request.has_param("town") && request.get_param_value("town") != town) continue;
      uids.push_back(std::to_string(firstComputer + i));
    }
    reply.set_content(uids.dump(), "application/json");
  });
}

static const Operations opponents{
    {"battle.searchOpponentV2", searchOpponent},
    {"api.getBattleRoleVar", getOpponent},
    {"single.getSingleMapData", getStage},
};
