// Achievements, the missions that guide new players, and those of the tutorial.
#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "game/objects/QELObjectID.h"

// Most achievements are counted where they happen, by the game. What stands in the city is known
// here, too.
static void countCity(json& player) {
  // The numbers are the ids of achievements. Buildings below level 1 do not count: of five huts
  // with one at level 0, four are reached. The kept value only rises, so losing a wall later takes
  // nothing back, and the claimed steps in compelete_lv are left alone.
  enum { TownCenter = 1, Huts = 2, Walls = 11 };
  std::map<int, int> reached = {{TownCenter, player["role"].value("town", 1)}};
  for (const json& building : player["buildings"]) {
    if (building.value("level", 0) < 1) continue;
    reached[Huts] += building["build_type"] == int(BID_Hut);
    reached[Walls] += building["build_type"] == int(BID_Wall);
  }
  json& known = player["achievements"];
  for (const auto& [id, number] : reached) {
    // Adding to the map makes an entry even for a sum of 0, which must not become a known
    // achievement.
    if (number < 1) continue;
    const auto one =
        std::ranges::find_if(known, [&](const json& each) { return each["id"] == id; });
    if (one == known.end())
      known.push_back({{"id", id}, {"value", number}, {"compelete_lv", 0}});
    else
      (*one)["value"] = std::max(one->value("value", 0), number);
  }
}

static json getAchievements(Call& call) {
  countCity(call.player());
  return {{"ret", true}, {"data", call.player()["achievements"]}};
}

static json getMissions(Call& call) { return {{"ret", true}, {"data", call.player()["missions"]}}; }

// What each step brings. The table has a list in a text, or the number of the only one.
static json stepsOf(const json& row, const char* reward) {
  // The text "[5,10,20]" gives three steps and "5" gives one. A row without the column gives none.
  if (!row.contains(reward)) return json::array();
  const json steps = json::parse(row[reward].get<std::string>());
  return steps.is_array() ? steps : json::array({steps});
}

// Claimed steps are paid.
static void reward(Call& call, const json& claims, const char* kind, const json& known) {
  // Pays the steps between the known and the claimed number. With 1 known and 3 claimed, the
  // entries 1 and 2 of the gem list are paid, counted from 0, and entry 0 is not paid again. An
  // unknown achievement starts at 0, and a claim that is not higher pays nothing.
  for (const json& claim : claims) {
    const auto sameId = [&](const json& one) { return one.at("id") == claim.at("id"); };
    const auto before = std::ranges::find_if(known, sameId);
    const int paid = before == known.end() ? 0 : before->value("compelete_lv", 0);
    for (const json& row : tableRows(call.server.sample("tables/cnf_client_achievements.json"))) {
      if (row["type"] != kind || !sameId(row)) continue;
      const json gems = stepsOf(row, "rewardGem");
      for (int step = paid; step < claim.value("compelete_lv", 0); ++step) {
        // A claimed step needs its entry in the gem list, otherwise at throws. The resource below
        // has one amount for each step alike.
        earn(call.player(), "gem", gems.at(step));
        if (row.contains("rewardResource"))
          earn(call.player(), resourceNamed(row["rewardResource"]), row.value("rewardCount", 0));
      }
    }
  }
}

// Steps that were claimed stay so: nobody has their reward again.
static json uploadedMissions(Call& call, const char* list, const json& known) {
  // A missing list counts as empty. The result holds only what was uploaded, with the higher
  // number of claimed steps: 3 known and 1 uploaded stay 3.
  json missions = acceptAll(accepted::achievement, call.asked.value(list, json::array()), 1000);
  for (json& mission : missions) {
    for (const json& before : known) {
      if (before.at("id") == mission.at("id"))
        mission["compelete_lv"] =
            std::max(before["compelete_lv"].get<int>(), mission["compelete_lv"].get<int>());
    }
  }
  return missions;
}

static json update(Call& call) {
  json& player = call.player();
  json& missions = player["missions"];
  // Both lists are checked before the first reward is paid.
  const json achievements = uploadedMissions(call, "mission_list", player["achievements"]),
             guiding = uploadedMissions(call, "newer_mission_list", missions["mission"]);
  // Rewards come before the merge, since they are the difference to what is still known. After it,
  // known and claimed steps would be equal and nothing would be paid.
  reward(call, achievements, "Achievement", player["achievements"]);
  reward(call, guiding, "RecAchievement", missions["mission"]);
  merge(player["achievements"], achievements, "id");
  merge(missions["mission"], guiding, "id");
  // An upload without an index keeps the one from before, or 0 if there was none.
  missions["cur_index"] = call.number("cur_index", missions.value("cur_index", 0));
  return {{"res", resources(player)}};
}

// The same lists without the reward.
static json setAchievements(Call& call) {
  json& achievements = call.player()["achievements"];
  // Steps claimed this way are recorded as claimed, so a later update does not pay for them.
  merge(achievements, uploadedMissions(call, "mission_list", achievements), "id");
  return json::object();
}

static json setMissions(Call& call) {
  json& missions = call.player()["missions"];
  // Here mission_list means the guiding missions, while update takes the achievements from that
  // name and these from newer_mission_list.
  merge(missions["mission"], uploadedMissions(call, "mission_list", missions["mission"]), "id");
  missions["cur_index"] = call.number("cur_index", missions.value("cur_index", 0));
  return json::object();
}

// The missions took the place of the goals that guided players before. Who has been paid for those
// does not have the same reward again: mission Q7 is the seventh goal.
static json getTutorial(Call& call) {
  json& missions = call.player()["tutorial"]["missions"];
  // The old goals are carried over only while the list is empty, so progress made since is not
  // overwritten.
  if (!missions.empty()) return call.player()["tutorial"];
  for (const json& goal : call.player()["missions"]["mission"]) {
    if (goal["compelete_lv"] == 0) continue;
    // Goal 7 becomes "Q7", which relies on the id being a number, as dump would put quotes around
    // a text. With is_picked at 1, pickMission refuses to pay it.
    missions.push_back({{"id", "Q" + goal["id"].dump()}, {"progress", 0}, {"is_picked", 1}});
  }
  return call.player()["tutorial"];
}

// Writes to the list in which pickMission looks up progress and is_picked.
void keepMissions(json& player, const json& told) {
  merge(player["tutorial"]["missions"], acceptAll(accepted::mission, told, 1000), "id");
}

// The table names rewards by their pictures.
static void payReward(Call& call, const std::string& icon, int number, json& items) {
  // Food is kept under the name oil. An icon outside this map is looked up as an item, and only
  // items are added to the list, because the reply tells resources as balances.
  static const std::map<std::string, const char*> resources = {
      {"IconGold", "gold"}, {"IconFood", "oil"}, {"IconDiamond", "gem"}, {"IconIron", "iron"}};
  if (const auto resource = resources.find(icon); resource != resources.end()) {
    earn(call.player(), resource->second, number);
  } else {
    items.push_back(add(call, itemWith(call, icon), number));
  }
}

// The reward of a mission of the home base, once it is reached.
static json pickMission(Call& call) {
  const std::string id = call.text("mission_id");
  json& missions = call.player()["tutorial"]["missions"];
  const auto mission =
      std::ranges::find_if(missions, [&](const json& one) { return one["id"] == id; });
  if (mission == missions.end()) throw Refusal{-1, "the player does not know mission " + id};
  // Goes back as a reply and not as a Refusal, both for a mission already picked and for one not
  // yet reached, such as progress 4 where complete_val is 5.
  const json refused = {{"code", -1}, {"mission", *mission}};  // the game believes it
  if (mission->value("is_picked", 0) > 0) return refused;
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_tutorials.json"))) {
    if (row["id"] != id) continue;
    if (mission->value("progress", 0) < row["complete_val"]) return refused;
    json items = json::array();
    // A row has up to three rewards. Those without a picture or with number 0 are passed over.
    for (const char* const place : {"1", "2", "3"}) {
      const std::string icon = row.value(std::string("reward_icon_") + place, "");
      const int number = row.value(std::string("reward_num_") + place, 0);
      if (!icon.empty() && number > 0) payReward(call, icon, number, items);
    }
    (*mission)["is_picked"] = 1;
    // The mission is copied into the reply after it was marked, so the game sees is_picked as 1.
    return {{"mission", *mission}, {"res", resources(call.player())}, {"items", items}};
  }
  // Reached when the player has the mission but the table has no row for it.
  throw Refusal{-1, "there is no mission " + id};
}

// Sums the claimed steps, not the achievements: three with 3, 0 and 2 steps make 5.
int achievementsDone(Call& call) {
  int steps = 0;
  for (const json& one : call.player()["achievements"]) steps += one.value("compelete_lv", 0);
  return steps;
}

// Once a day, for all achievements so far.
static json payForAchievements(Call& call) {
  const json gifts = call.server.sample("assets/data/DailyAssets.json").at("achieveCfgs");
  json best;
  // The last row that fits wins, so the rows have to rise. With rows for 10, 20 and 50, a player
  // with 25 steps gets the one for 20.
  for (const json& row : gifts) {
    if (row["achieve"] <= achievementsDone(call)) best = row;
  }
  if (best.is_null()) throw Refusal{-2, "nothing is due now"};
  // Counted only once a gift is found, so a refusal for too few steps does not use up the day.
  countOne(call, call.player(), Count::AchievementGems);
  for (const json& gift : best["resCfgs"])
    earn(call.player(), resourceNamed(gift["res"]), gift["number"]);
  return {{"res", resources(call.player())}, {"items", json::array()}};
}

static const Operations missions{
    {"mission.getAchievements", getAchievements},
    {"mission.getMissions", getMissions},
    {"api.updateMission", update},
    {"mission.setMissions", setAchievements},
    {"mission.setNewerMissions", setMissions},
    {"tut.gettutorialdata", getTutorial},
    {"mission.pickNewMission", pickMission},
    {"event.getAchieveReward", payForAchievements},
};
