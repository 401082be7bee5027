// Achievements, the missions that guide new players, and those of the tutorial.
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

static json getAchievements(Call& call) {
  return {{"ret", true}, {"data", call.player()["achievements"]}};
}

static json getMissions(Call& call) { return {{"ret", true}, {"data", call.player()["missions"]}}; }

// Claimed steps are paid. The game itself counts the experience.
static void reward(Call& call, const json& claims, const char* kind, const json& known) {
  json& role = call.player()["role"];
  for (const json& claim : claims) {
    const auto sameId = [&](const json& one) { return one.at("id") == claim.at("id"); };
    const auto before = std::ranges::find_if(known, sameId);
    const int paid = before == known.end() ? 0 : before->value("compelete_lv", 0);
    for (const json& row : tableRows(call.server.sample("tables/cnf_client_achievements.json"))) {
      if (row["type"] != kind || !sameId(row)) continue;
      json gems = json::parse(row["rewardGem"].get<std::string>());
      if (!gems.is_array()) gems = json::array({gems});
      for (int step = paid; step < claim.value("compelete_lv", 0); ++step) {
        role["gem"] = role.value("gem", 0) + gems.at(step).get<int>();
        if (!row.contains("rewardResource")) continue;
        const std::string resource = resourceNamed(row["rewardResource"]);
        role[resource] = role.value(resource, 0) + row.value("rewardCount", 0);
      }
    }
  }
}

static json update(Call& call) {
  json& player = call.player();
  reward(call, call.asked.value("mission_list", json::array()), "Achievement",
         player["achievements"]);
  reward(call, call.asked.value("newer_mission_list", json::array()), "RecAchievement",
         player["missions"]["mission"]);
  if (call.asked.contains("mission_list")) {
    merge(player["achievements"], call.asked["mission_list"], "id");
  }
  json& missions = player["missions"];
  if (call.asked.contains("newer_mission_list")) {
    merge(missions["mission"], call.asked["newer_mission_list"], "id");
  }
  missions["cur_index"] = call.number("cur_index", missions.value("cur_index", 0));
  return {{"res", resources(player)}};
}

// The same lists without the reward.
static json setAchievements(Call& call) {
  merge(call.player()["achievements"], call.asked.value("mission_list", json::array()), "id");
  return json::object();
}

static json setMissions(Call& call) {
  json& missions = call.player()["missions"];
  merge(missions["mission"], call.asked.value("mission_list", json::array()), "id");
  missions["cur_index"] = call.number("cur_index", missions.value("cur_index", 0));
  return json::object();
}

static json getTutorial(Call& call) { return call.player()["tutorial"]; }

static const Operations missions{
    {"mission.getAchievements", getAchievements},
    {"mission.getMissions", getMissions},
    {"api.updateMission", update},
    {"mission.setMissions", setAchievements},
    {"mission.setNewerMissions", setMissions},
    {"tut.gettutorialdata", getTutorial},
};
