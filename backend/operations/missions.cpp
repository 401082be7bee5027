// Achievements, the missions that guide new players, and those of the tutorial.
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

static json getAchievements(Call& call) {
  return {{"ret", true}, {"data", call.player()["achievements"]}};
}

static json getMissions(Call& call) { return {{"ret", true}, {"data", call.player()["missions"]}}; }

static json update(Call& call) {
  json& player = call.player();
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
