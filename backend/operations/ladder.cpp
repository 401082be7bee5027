// The ladder. ladders.json tells its levels, and what the first arrival on each of them brings.
#include "backend/operations/Ladder.h"
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Resources.h"
#include "game/objects/QELObjectID.h"

namespace {

json getLevels(Call& call) { return {{"upward_configs", ladderLevels(call)}}; }

// Where the player was when it was last told, and how high it ever was.
json& placeOf(Call& call) {
  // The lookup adds a null entry for a player who has none, which is then filled with zeros. The
  // result is a reference into the player, so what getChange assigns to it is kept.
  json& place = call.player()["ladder"];
  if (place.is_null()) place = {{"level", 0}, {"best", 0}};
  return place;
}

// Pays promotion bonuses by comparing the level of now with the best one kept. With best 2 and
// level 4, the rows 3 and 4 are paid and best becomes 4. Falling to 3 and climbing back to 4 pays
// nothing, because best stays 4.
json getChange(Call& call) {
  json& place = placeOf(call);
  const int level = ladderOf(ladderLevels(call), call.player()), best = place["best"];
  // Has to be built before the place is overwritten, or last_upward_level would tell the new
  // level.
  const json reply = {{"upward_level", level},
                      {"last_upward_level", place["level"]},
                      {"is_reward", int(level > best)}};
  place = {{"level", level}, {"best", std::max(level, best)}};
  if (level <= best) return reply;
  // Also for those that were passed since the last look.
  for (const json& row : ladderLevels(call)) {
    if (row["level"] > best && row["level"] <= level)
      earn(call.player(), "gem", row["promotion_bonus"]);
  }
  return reply;
}

json getPlace(Call& call) {
  enum { Climbing = 0, NotOnTheLadder = -2 };
  const int level = ladderOf(ladderLevels(call), call.player());
  auto players = everyone(call);
  std::erase_if(players, [](const json& player) { return player["upward_level"] == 0; });
  // Players with equal points keep the order in which everyone gave them.
  std::ranges::stable_sort(players, std::greater(),
                           [](const json& player) { return player["achieve_point"].get<int>(); });
  int rank = 0;
  // Ranks are given before the list is cut, so a player far down still sees the true rank.
  for (json& player : players) player.update({{"rank", ++rank}, {"s_rank", -1}});
  keepShown(call, players);
  // The kept place is only read here. The difference between the two levels remains until
  // getChange stores the new one.
  return {{"state", level > 0 ? Climbing : NotOnTheLadder},
          {"upward_level", level},
          {"last_upward_level", placeOf(call)["level"]},
          {"best_upward_level", placeOf(call)["best"]},
          {"next_time", beginOfWeek(thisWeek() + 1)},  // then places bring their rewards
          {"start_h", ladderLevels(call).at(1)["h_entry"]},
          {"leaderboard_players", players}};
}

// The triumphal arch gives honor once a day, more with each of its levels.
json checkDailyHonor(Call& call) {
  if (left(call, call.player(), Count::ArchHonor) < 1) throw Refusal{-1, "it was taken today"};
  return json::object();
}

json takeDailyHonor(Call& call) {
  countOne(call, call.player(), Count::ArchHonor);
  json& player = call.player();
  // Stays 0 if no arch stands or the table has no row for its level, and both are refused below.
  int honor = 0;
  for (const json& building : player["buildings"]) {
    if (building["build_type"] != int(BID_Arch)) continue;
    for (const json& row : tableRows(call.server.sample("tables/cnf_client_noattacks.json"))) {
      if (row.value("id", "") == "BID_Arch" && row["level"] == building["level"])
        honor = row["dailyReward"];
    }
  }
  if (honor == 0) throw Refusal{-1, "the player has no arch"};
  earn(player, "achieve_point", honor);
  return {{"achieve_point", player["role"]["achieve_point"]}};
}

const Operations ladder{
    {"api.checkWorldBattleReward", checkDailyHonor},
    {"api.getWorldBattleReward", takeDailyHonor},
    {"Upward.getUpwardConfig", getLevels},
    {"upward.getUpwardUpdate", getChange},
    {"upward.getUpwardData", getPlace},
};

}  // namespace

std::vector<json> ladderLevels(Call& call) { return tableRows(call.server.sample("ladders.json")); }

// A level is entered at h_entry but held down to h_min. If level 3 has h_entry 1000 and h_min 900,
// a player with 950 points stays there if 3 was reached before, while one coming from level 2 does
// not enter. Rows may have any order, and 0 means that no level fits.
int ladderLevel(const std::vector<json>& levels, int points, int reached) {
  int highest = 0;
  for (const json& row : levels) {
    const bool stays = row["level"] == reached && points >= row["h_min"];
    if (stays || points >= row["h_entry"]) highest = std::max(highest, row["level"].get<int>());
  }
  return highest;
}

// Reads without adding anything to the player, so a missing place counts as level 0. The role has
// to exist.
int ladderOf(const std::vector<json>& levels, const json& player) {
  const json place = player.value("ladder", json::object());
  return ladderLevel(levels, player.at("role").value("achieve_point", 0), place.value("level", 0));
}

// Expects a sorted list. The first 100 stay, and the calling player stays at any place: as number
// 250, that player becomes entry 101.
void keepShown(Call& call, std::vector<json>& ranked) {
  constexpr int shown = 100;
  int place = 0;
  std::erase_if(ranked, [&](const json& player) {
    return ++place > shown && player["uid"] != call.playerId();
  });
}
