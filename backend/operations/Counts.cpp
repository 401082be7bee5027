/*
 * Limits how often a player or an alliance may do something in a day, and how soon again. Each
 * Count has a Rule, and its tally of day, number and last time lies under "counts" in the record
 * of its owner. countOne asks nextTime and left before it writes, and giveBack takes one off
 * again. Nothing is reset at midnight: a tally from another day simply counts as none. The last
 * functions number the weeks, from Monday to Monday.
 */
#include "backend/operations/Counts.h"

#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Vip.h"

namespace {

struct Rule {
  const char* name;  // in the record of whoever it belongs to
  // A number, or where it stands: a constant of the game, or a file of its data with the place. Of
  // a list of prices there can be as many as it has.
  const char* most = "0";
  Privilege more = Privilege::None;  // adds what the player's VIP level allows
  std::optional<Count> bought = {};  // each of these adds one
  bool ofAlliance = false;           // otherwise of each player
  const char* pause = "0";           // seconds from one to the next
  int refused = -1;                  // games have words for some codes
};

// A Count without an entry here makes rules.at throw. Two of them share the name "calls" without
// mixing, since one is kept with the alliance and the other with the player.
const std::map<Count, Rule> rules = {
    {Count::HelpRequests,
     {.name = "help", .most = "union_help_daily_times", .pause = "union_help_request_interval"}},
    {Count::RewardedTroops, {.name = "rewarded_troops", .most = "chat.json/donations/a_day"}},
    {Count::AllianceChallenges,
     {.name = "alliance_challenges",
      .most = "assets/data/LevelSaveData.json/m_PlayerChallengeMinCount",
      .bought = Count::BoughtChallenges,
      .refused = -2}},
    {Count::BoughtChallenges,
     {.name = "bought_challenges",
      .most = "assets/data/LevelSaveData.json/m_ChallengeDonateValue",
      .ofAlliance = true,
      .refused = -6}},
    {Count::WorldHorns, {.name = "world_horns", .most = "chat.json/free_horns/free_bugle"}},
    {Count::CallsForMembers,
     {.name = "calls", .most = "chat.json/free_horns/union_bugle", .ofAlliance = true}},
    {Count::CallsForAlliances, {.name = "calls", .most = "chat.json/free_horns/invite_bugle"}},
    {Count::PlayerChallenges,
     {.name = "challenges",
      .most = "battles.json/challenges/made",
      .more = Privilege::ChallengeCount,
      .refused = -7}},
    {Count::LostChallenges,
     {.name = "lost_challenges", .most = "battles.json/challenges/lost", .refused = -5}},
    {Count::Blessings, {.name = "blessings", .more = oftenBlessed, .refused = -30010}},
    {Count::HeroBattles,
     {.name = "hero_battles", .most = "hero_war.json/battles", .bought = Count::BoughtHeroBattles}},
    {Count::BoughtHeroBattles, {.name = "bought_hero_battles", .more = Privilege::ArenaCount}},
    {Count::DuelPrizes, {.name = "duel_prizes", .most = "3"}},
    {Count::Raids, {.name = "raids", .most = "1", .more = Privilege::PetRaid, .refused = -31003}},
    {Count::ArchHonor, {.name = "arch_honor", .most = "1"}},
    {Count::AchievementGems, {.name = "achievement_gems", .most = "1", .refused = -2}},
    {Count::DailyGift, {.name = "daily_gift", .most = "1", .refused = -2}},
    {Count::FreePetDraws,
     {.name = "free_pet_draws",
      .most = "pet_draws.json/free_times",
      .pause = "pet_draws.json/free_pause",
      .refused = -31001}},
    {Count::PetSweeps,
     {.name = "pet_sweeps", .most = "new_player.json/pet_dungeon/raid_num", .refused = -31003}},
    {Count::StageSweeps, {.name = "stage_sweeps", .more = Privilege::Dungeons, .refused = -7}},
    {Count::ChallengeSweeps,
     {.name = "challenge_sweeps", .more = Privilege::EmpireOfRaids, .refused = -7}},
    {Count::HeroRecoveries, {.name = "hero_recoveries", .more = Privilege::Alchemy, .refused = -7}},
    {Count::VipIron, {.name = "vip_iron", .more = Privilege::GetIron, .refused = -7}},
    {Count::VipGifts, {.name = "vip_gifts", .most = "1"}},
};

// Three forms are told apart: "3" is the number itself, "union_help_daily_times" is a constant of
// the game, and "chat.json/donations/a_day" is the place /donations/a_day in chat.json. A list
// gives its length.
int numberAt(Call& call, const std::string& place) {
  int number = 0;
  if (text::parse(place, number)) return number;
  const std::size_t end = place.find(".json/");
  if (end == std::string::npos) return gameplay(call, place);
  const std::size_t inside = end + std::strlen(".json");
  const json data = call.server.sample(place.substr(0, inside));
  const json& found = data.at(json::json_pointer(place.substr(inside)));
  return found.is_array() ? static_cast<int>(found.size()) : found.get<int>();
}

// Whoever has no tally yet gets one of zeros, so that callers need no case for the first time. The
// name and what it is of are joined into one key, which keep has to form in the same way.
json tallyOf(Call& call, const json& player, Count what, const std::string& of) {
  const Rule& rule = rules.at(what);
  const json& owner = rule.ofAlliance ? allianceRecord(call, allianceIdOf(player)) : player;
  return owner.value("counts", json::object())
      .value(rule.name + of, json{{"day", 0}, {"number", 0}, {"last", 0}});
}

// For a rule of an alliance this changes the record that all members share, and leaves the
// player's own as it is.
void keep(Call& call, json& player, Count what, const std::string& of, const json& tally) {
  const Rule& rule = rules.at(what);
  json& owner = rule.ofAlliance ? allianceRecord(call, allianceIdOf(player)) : player;
  owner["counts"][rule.name + of] = tally;
}

}  // namespace

int made(Call& call, const json& player, Count what, const std::string& of) {
  const json tally = tallyOf(call, player, what, of);
  return tally["day"] == today() ? tally["number"].get<int>() : 0;
}

int left(Call& call, const json& player, Count what, const std::string& of) {
  const Rule& rule = rules.at(what);
  // With 3 from the rule, 2 from VIP and 1 bought today, 6 are allowed; after 4 of them 2 are
  // left. What was bought counts only on its day, and is tallied without regard to what this one
  // is of.
  const int most = numberAt(call, rule.most) + vipAllows(call, player, rule.more) +
                   (rule.bought ? made(call, player, *rule.bought) : 0);
  return std::max(0, most - made(call, player, what, of));
}

// Unlike the number, this outlasts the day, so a pause that begins before midnight still holds
// after it.
std::int64_t lastTime(Call& call, const json& player, Count what, const std::string& of) {
  return tallyOf(call, player, what, of)["last"];
}

std::int64_t nextTime(Call& call, const json& player, Count what, const std::string& of) {
  return lastTime(call, player, what, of) + numberAt(call, rules.at(what).pause);
}

// Refuses by throwing before anything is written, so a refused call leaves the tally as it was.
void countOne(Call& call, json& player, Count what, const std::string& of) {
  const Rule& rule = rules.at(what);
  const auto time = std::int64_t(now());
  const bool early = nextTime(call, player, what, of) > time;
  if (early || left(call, player, what, of) < 1)
    throw Refusal{rule.refused,
                  fmt::format("{}: {}", rule.name, early ? "it is too early" : "none is left")};
  // On a new day made gives 0, so the number starts again at 1.
  const int number = made(call, player, what, of) + 1;
  keep(call, player, what, of, {{"day", today()}, {"number", number}, {"last", time}});
}

// Only for tallies that are not split by what they are of. The last time stays, so a pause goes on
// even though the use is given back.
void giveBack(Call& call, json& player, Count what) {
  json tally = tallyOf(call, player, what, "");
  // Uses of an earlier day cannot be given back, and the number does not fall below 0.
  if (made(call, player, what) < 1) return;
  tally["number"] = tally["number"].get<int>() - 1;
  keep(call, player, what, "", tally);
}

static constexpr int firstMonday = 4;  // 1970 began on a Thursday

// Day 20000 is in week 2856, as 19996 / 7 is rounded down.
int thisWeek() { return (today() - firstMonday) / 7; }

// Undoes thisWeek: week 2856 begins on day 19996. The days are widened before they become seconds,
// which would outgrow an int from day 24856 on.
std::int64_t beginOfWeek(int week) { return std::int64_t(week * 7 + firstMonday) * 86400; }
