// What the VIP level brings: privileges that count anew every day, gifts by mail, a hero; and the
// sweeps of stages that were won. vip.json tells what those find.
#include "backend/operations/Vip.h"
#include "backend/TableRows.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

static json rowsOf(Call& call) {
  return tableRows(call.server.sample("tables/cnf_client_vips.json"));
}

// The highest level whose cost has been reached, whatever the order of the rows. With costs of 100
// for level 1 and 500 for level 2, 300 spent give level 1. Rows without a cost are passed over,
// and without any match the level is 0.
int vipLevel(Call& call, const json& player) {
  const int spent = player.at("vip").value("cost", 0);
  int level = 0;
  for (const json& row : rowsOf(call)) {
    if (row.contains("cost") && row["cost"] <= spent) level = std::max(level, int(row["level"]));
  }
  return level;
}

// What the day's use of a privilege counts as. Others add to what everybody may do.
struct VipPrivilege {
  Privilege privilege;
  // Empty for a privilege whose use is not counted here; leftOf then tells the whole allowance.
  std::optional<Count> used;
};
// useVip looks up its entry by the count and healHero by the privilege, and both read what they
// find without asking. So whatever they look for must stand in this list.
static const std::vector<VipPrivilege> privileges = {
    {Privilege::Dungeons, Count::StageSweeps},
    {Privilege::EmpireOfRaids, Count::ChallengeSweeps},
    {Privilege::Alchemy, Count::HeroRecoveries},
    {Privilege::ChallengeCount, {}},
    {Privilege::GetIron, Count::VipIron},
    {Privilege::ArenaCount, Count::BoughtHeroBattles},
    {Privilege::PetRaid, {}}};

int vipAllows(Call& call, const json& player, Privilege privilege) {
  if (privilege == Privilege::None) return 0;
  const int level = vipLevel(call, player);
  if (privilege == oftenBlessed) {
    const json rows = tableRows(call.server.sample("tables/cnf_blessing_vip.json"));
    // This table is read by position, with the level as index. Levels past its end get the last
    // row: with 10 rows, level 12 reads row 9.
    return rows.at(std::min<std::size_t>(level, rows.size() - 1))["time"];
  }
  const std::string type = enumText(privilege);
  // Only the row of exactly this level counts, so it has to tell the full number and not what it
  // adds to the level below.
  for (const json& row : rowsOf(call)) {
    if (row["level"] != level || row.value("type", "") != type) continue;
    return row["category"] == "Iron" ? 1 : row["number"].get<int>();  // that one tells the amount
  }
  return 0;
}

// Called whenever the VIP data is asked for, so the count is what keeps the mail from coming
// again. The level goes along with the count as text: who rises during the day also gets the gifts
// of the new level.
static void sendGifts(Call& call, int level) {
  json gifts = json::array();
  for (const json& row : rowsOf(call)) {
    if (row["category"] != "Period" || row["level"] != level) continue;
    gifts.push_back({{"item_code", row["item_code"]}, {"stack", row["stack"]}});
  }
  const std::string of = std::to_string(level);
  if (gifts.empty() || left(call, call.player(), Count::VipGifts, of) < 1) return;
  // Counted only after it is known that there are gifts; a level without any uses up nothing.
  countOne(call, call.player(), Count::VipGifts, of);
  sendMail(call.player(), "Today's gifts for VIP {0}.", {{"items", gifts}}, json::array({level}));
}

// For a counted privilege this is what remains today, for the others what the level allows.
static json leftOf(Call& call, const VipPrivilege& one) {
  const json& player = call.player();
  return {{"type", int(one.privilege)},
          {"number",
           one.used ? left(call, player, *one.used) : vipAllows(call, player, one.privilege)}};
}

json vipOf(Call& call) {
  // Reading the VIP data is also what sends the day's gifts.
  const int level = vipLevel(call, call.player());
  sendGifts(call, level);
  const json& player = call.player();
  // The total is put together from both halves: 3 made and 2 left are told as 5.
  const int challenges = made(call, player, Count::PlayerChallenges);
  json vip = {{"cost", player["vip"]["cost"]},
              {"level", level},
              {"challenge_times", challenges},
              {"total_challenge_times", challenges + left(call, player, Count::PlayerChallenges)},
              {"privileges", json::array()}};
  for (const VipPrivilege& one : privileges) vip["privileges"].push_back(leftOf(call, one));
  return vip;
}

// Gives what is left of it.
static json useVip(Call& call, Count what) {
  // Counted first, so that the number given back is already the one after this use.
  countOne(call, call.player(), what);
  return leftOf(call, *std::ranges::find(privileges, what, &VipPrivilege::used));
}

namespace {

json getVip(Call& call) {
  json heroes = json::array();
  const int level = vipLevel(call, call.player());
  for (const json& row : rowsOf(call)) {
    // Heroes of all levels up to the player's own, so one who skips a level misses none.
    if (row["category"] != "VipHero" || row["level"] > level) continue;
    // The table writes the type with "Hero" where the name of the hero's id has "HID_".
    const int hero = heroNamed(text::replace(row["type"].get<std::string>(), "Hero", "HID_"));
    // Keeps a hero from being given again on the next call; the reply names a reward only if
    // somebody was added.
    if (!hasHero(call, hero)) heroes.push_back(addHero(call, hero));
  }
  json reply = {{"vip", vipOf(call)}};
  if (!heroes.empty()) reply["reward"] = {{"vip_hero", heroes}};
  return reply;
}

// Once a day, as much as the level's row says.
json takeIron(Call& call) {
  const int level = vipLevel(call, call.player());
  for (const json& row : rowsOf(call)) {
    if (row["category"] != "Iron" || row["level"] != level) continue;
    // The use is counted before the iron is given, and the resources are read after it, so the
    // reply shows the new amount.
    const json left = useVip(call, Count::VipIron);
    earn(call.player(), "iron", row["number"]);
    return {{"res", resources(call.player())}, {"privilege", left}};
  }
  throw Refusal{-7, "the player has no VIP level"};
}

// The day's recoveries come first: those that are left are gone at midnight. Then an item that the
// game names is used up. A hero who has recovered by now needs neither.
json healHero(Call& call) {
  json& hero = heroOf(call, call.number("hero_id"));
  json reply = {{"hero_id", hero["hero_id"]}};
  // The field holds the moment at which the hero is well again, so he is hurt as long as it lies
  // ahead.
  const bool isHurt = hero.value("recover_start_time", 0.0) > now();
  const bool isFree = left(call, call.player(), Count::HeroRecoveries) > 0;
  if (isHurt && !isFree && call.asked.contains("item_guid")) {
    const json& guid = call.asked["item_guid"];
    // The item is checked before it is taken, so a wrong one is not lost.
    if (itemOf(call, guid)["item_code"] != constantOf(call.server, "hero_recovery_code"))
      throw Refusal{-1, "this item heals no hero"};
    reply["item"] = take(call, guid, 1);
  } else if (isHurt) {
    countOne(call, call.player(), Count::HeroRecoveries);
  }
  // Built after the counting above, so it tells what is left now.
  reply["privilege"] =
      leftOf(call, *std::ranges::find(privileges, Privilege::Alchemy, &VipPrivilege::privilege));
  hero["recover_start_time"] = 0;
  return reply;
}

// The weights keep the order of the prizes, so the index that draw gives fits both lists. The name
// picks the list of prizes, "Dungeons" for stages and "EmpireOfRaids" for raids.
json find(Call& call, const char* where) {
  const json prizes = call.server.sample("vip.json")["sweeps"].at(where);
  std::vector<int> weights;
  for (const json& prize : prizes) weights.push_back(prize["rate"]);
  const json& prize = prizes[draw(weights)];
  return json::array({add(call, prize["item_code"], prize["stack"])});
}

json sweepStage(Call& call) {
  json& stages = call.player()["stages"];
  const std::string id = call.text("id");
  const auto isWon = [&](const char* list) {
    // Being in the list is not enough: storeResult also keeps a stage that ended with 0 stars.
    return std::ranges::any_of(
        stages[list], [&](const json& stage) { return stage["id"] == id && stage["star"] > 0; });
  };
  if (!isWon("level_data") && !isWon("challenge_data"))
    throw Refusal{-2, "the stage has not been won"};
  // Asked through the operation and not read from stages, because that first adds the energy that
  // has come with time.
  const int energy = call.also("api.getSingleWorldData")["energy_num"];
  if (energy < 1) throw Refusal{-1, "no energy is left"};
  // Comes after the checks for victory and energy, so that a refused sweep does not use up one of
  // the day's.
  const json left = useVip(call, Count::StageSweeps);
  stages["energy_num"] = energy - 1;
  return {{"privilege", left}, {"items", find(call, "Dungeons")}, {"energy", energy - 1}};
}

// It counts as a victory.
json sweepRaid(Call& call) {
  const int stars = call.server.sample("vip.json")["raid_stars"];
  const json left = useVip(call, Count::ChallengeSweeps);
  const json won = {{"u", call.asked["u"]}, {"t", call.asked["t"]}, {"star", stars}};
  // The victory goes through the same operation as a fought one, with a question made up here:
  // target and player from the game, the stars from vip.json.
  Call victory(call.server, won);
  json reply = victory.also("union.updateNewEmpireChallenge");
  // A refusal there is passed on with its own code.
  if (reply["code"] != 0) throw Refusal{reply["code"], "no challenges are left today"};
  reply.update({{"privilege", left},
                {"items", find(call, "EmpireOfRaids")},
                {"raid_star", stars},
                {"donate_cnt", made(call, call.player(), Count::BoughtChallenges)}});
  return reply;
}

// Stages and challenges share one function, as sweepStage looks for the id in both lists.
const Operations vip{
    {"vip.getVip", getVip},
    {"vip.getIron", takeIron},
    {"vip.heroRecovery", healHero},
    {"vip.raidSingle", sweepStage},
    {"vip.raidSingleChallenge", sweepStage},
    {"vip.raidUnion", sweepRaid},
    {"vip.raidNewUnion", sweepRaid},
};

}  // namespace
