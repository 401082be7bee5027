// Each week ends in the night to Monday. The best players, their leaders, alliances and duelists
// find their rewards in the mail then: ranks.json and alliances.json tell how much.
#include "backend/operations/Alliances.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Mail.h"
#include "backend/operations/PetFights.h"

namespace {

// Rows and gems run side by side, best first. The third row has place 2, gets gems[2] and reads
// "number 3" in the mail. Who is not in the rows, or stands beyond the end of gems, gets nothing.
void payRank(Call& member, const json& gems, const std::vector<json>& rows, const char* text) {
  const auto own = std::ranges::find(rows, json(member.playerId()),
                                     [](const json& row) { return row.at("uid"); });
  const std::size_t place = own - rows.begin();
  if (own != rows.end() && place < gems.size())
    sendMail(member.player(), text, {{"gem", gems[place]}}, json::array({place + 1}));
}

// Alliances share theirs by the jobs of their members: caesar, praetor, goddess, elder, knight.
void payAlliance(Call& member, const json& places) {
  const json& own = member.player()["role"]["union"];
  // One flat list with five numbers for each place. An elder of the second alliance has place 1
  // and column 3 and so gets number 1 * 5 + 3 = 8, counted from 0. Any job without a column takes
  // the last of the five.
  const json gems = member.server.sample("alliances.json")["rewards"];
  for (std::size_t place = 0; place < places.size() && place * 5 < gems.size(); ++place) {
    if (places[place]["union_id"] != own.value("union_id", "")) continue;
    static const std::map<int, std::size_t> columns = {
        {Caesar, 0}, {Praetor, 1}, {Goddess, 2}, {Elder, 3}};
    const auto job = columns.find(own.value("role_grade", 1));
    const std::size_t column = job == columns.end() ? 4 : job->second;
    sendMail(member.player(), "Your alliance is number {0} of all.",
             {{"gem", gems[place * 5 + column]}}, json::array({place + 1}));
  }
}

json getAwardTimes(Call& call) {
  // Settled first, so that the times told below belong to a week whose rewards are already out.
  settleEndings(call);
  json& known = call.player()["week_paid"];
  // A new player counts as paid for the running week, so his first rewards come when it ends.
  if (!known.is_number()) known = thisWeek();  // his first one
  const std::int64_t next = beginOfWeek(thisWeek() + 1);
  return {{"player", next},
          {"union", next},
          {"caesar", next},
          {"pet", next},
          {"caesar_point", call.server.sample("ranks.json")["leader_points"]}};
}

const Operations week{{"event.getNextAwardTime", getAwardTimes}};

}  // namespace

// For the places that all have in that moment.
void settleWeek(Call& call) {
  // A reference into the data common to all players, so the week is settled once for everybody and
  // not once for each caller.
  json& settled = call.server.players.common()["week_settled"];
  if (settled == thisWeek()) return;
  const json ranks = call.server.sample("ranks.json"), nothing, kind = {{"type", 2}};
  const json alliances = Call(call.server, kind).also("leaderboard.getList")["unions"];
  std::vector<json> players = everyone(call);
  // Ranked once, before anybody is paid, so that all are measured by the same list. Equal points
  // keep their order.
  std::ranges::stable_sort(players, std::greater(),
                           [](const json& row) { return row["achieve_point"].get<int>(); });
  std::vector<json> leaders = players;
  // What remains keeps the order of the players, so places among the leaders need no sorting of
  // their own.
  std::erase_if(leaders, [&](const json& row) {
    return row.value("role_grade", 0) != Caesar || row["achieve_point"] < ranks["leader_points"];
  });
  // Set before the loop, so that a call arriving here again meanwhile turns back at once.
  settled = thisWeek();
  for (const std::string& id : call.server.players.ids()) {
    settleApart("the week of player " + id, [&] {
      Call member(call.server, nothing, id);
      json& paid = member.player()["week_paid"];
      // No number means that the player has not yet asked for the award times, which is what
      // begins his count.
      if (!paid.is_number() || paid >= thisWeek()) return;
      paid = thisWeek();
      // Up to four kinds of reward may follow; comparing the number of mails announces them
      // together, and only if one came.
      const std::size_t before = member.player()["mails"].size();
      payRank(member, ranks["players"], players, "You are number {0} of all players.");
      payRank(member, ranks["leaders"], leaders, "You are number {0} of all leaders.");
      payAlliance(member, alliances);
      payDuelists(member);
      if (member.player()["mails"].size() > before) announceMail(member, member.player());
    });
  }
}
