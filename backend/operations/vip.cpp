// What the VIP level brings: privileges that count anew every day, gifts by mail, a hero; and the
// sweeps of stages that were won. vip.json tells what those find.
#include "backend/operations/Vip.h"
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

static json rowsOf(Call& call) {
  return tableRows(call.server.sample("tables/cnf_client_vips.json"));
}

static int levelOf(const json& rows, int spent) {
  int level = 0;
  for (const json& row : rows) {
    if (row.contains("cost") && row["cost"] <= spent) level = std::max(level, int(row["level"]));
  }
  return level;
}

int vipLevel(Call& call) { return levelOf(rowsOf(call), call.player()["vip"].value("cost", 0)); }

static int allowed(const json& rows, int level, std::string_view type) {
  for (const json& row : rows) {
    if (row["level"] != level || row.value("type", "") != type) continue;
    return row["category"] == "Iron" ? 1 : row["number"].get<int>();  // that one tells the amount
  }
  return 0;
}

static void sendGifts(Call& call, const json& rows, int level) {
  json gifts = json::array();
  for (const json& row : rows) {
    if (row["category"] != "Period" || row["level"] != level) continue;
    gifts.push_back({{"item_code", row["item_code"]}, {"stack", row["stack"]}});
  }
  if (gifts.empty()) return;
  sendMail(call.player(), "Today's gifts for VIP {0}.", {{"items", gifts}}, json::array({level}));
}

json& vipOf(Call& call) {
  static constexpr std::pair<Privilege, const char*> privileges[] = {
      {Privilege::Dungeons, "Dungeons"}, {Privilege::EmpireOfRaids, "EmpireOfRaids"},
      {Privilege::Alchemy, "Alchemy"},   {Privilege::ChallengeCount, "ChallengeCount"},
      {Privilege::GetIron, "GetIron"},   {Privilege::ArenaCount, "ArenaCount"},
      {Privilege::PetRaid, "PetRaid"}};
  json& vip = call.player()["vip"];
  const json rows = rowsOf(call);
  const int level = levelOf(rows, vip.value("cost", 0));
  const bool newDay = vip.value("day", 0) != today();
  const int before = newDay ? 0 : vip.value("level", 0);
  if (!newDay && level == before) return vip;
  if (newDay) vip.update({{"challenge_times", 0}, {"privileges", json::array()}});
  json left = json::array();
  for (const auto& [privilege, type] : privileges) {
    int number = allowed(rows, level, type) - allowed(rows, before, type);
    for (const json& one : vip["privileges"]) {
      if (one["type"] == int(privilege)) number += one["number"].get<int>();
    }
    left.push_back({{"type", int(privilege)}, {"number", number}});
  }
  vip.update({{"privileges", left}, {"day", today()}, {"level", level}});
  sendGifts(call, rows, level);
  return call.player()["vip"];  // a first mail has moved it
}

static json& privilegeOf(Call& call, Privilege privilege) {
  for (json& one : vipOf(call)["privileges"]) {
    if (one["type"] == int(privilege)) return one;
  }
  throw Refusal{-1, "there is no such privilege"};
}

int vipLeft(Call& call, Privilege privilege) { return privilegeOf(call, privilege)["number"]; }

json useVip(Call& call, Privilege privilege) {
  constexpr int runOut = -7;
  json& own = privilegeOf(call, privilege);
  const int left = own["number"];
  if (left < 1) throw Refusal{runOut, "this is used up for today"};
  own["number"] = left - 1;
  return own;
}

namespace {

json getVip(Call& call) {
  json heroes = json::array();
  const int level = vipLevel(call);
  for (const json& row : rowsOf(call)) {
    if (row["category"] != "VipHero" || row["level"] > level) continue;
    const int hero = heroNamed(text::replace(row["type"].get<std::string>(), "Hero", "HID_"));
    if (!hasHero(call, hero)) heroes.push_back(addHero(call, hero));
  }
  json reply = {{"vip", vipOf(call)}};
  if (!heroes.empty()) reply["reward"] = {{"vip_hero", heroes}};
  return reply;
}

// Once a day, as much as the level's row says.
json takeIron(Call& call) {
  const int level = vipLevel(call);
  for (const json& row : rowsOf(call)) {
    if (row["category"] != "Iron" || row["level"] != level) continue;
    const json left = useVip(call, Privilege::GetIron);
    json& role = call.player()["role"];
    role["iron"] = role.value("iron", 0) + row["number"].get<int>();
    return {{"res", resources(call.player())}, {"privilege", left}};
  }
  throw Refusal{-7, "the player has no VIP level"};
}

// An item that the game names is used up, otherwise one of the day's recoveries.
json healHero(Call& call) {
  json& hero = heroOf(call, call.number("hero_id"));
  json reply = {{"hero_id", hero["hero_id"]}};
  if (call.asked.contains("item_guid")) {
    const json& guid = call.asked["item_guid"];
    if (itemOf(call, guid)["item_code"] != constantOf(call.server, "hero_recovery_code"))
      throw Refusal{-1, "this item heals no hero"};
    reply["item"] = take(call, guid, 1);
    reply["privilege"] = privilegeOf(call, Privilege::Alchemy);
  } else {
    reply["privilege"] = useVip(call, Privilege::Alchemy);
  }
  hero["recover_start_time"] = 0;
  return reply;
}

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
    return std::ranges::any_of(
        stages[list], [&](const json& stage) { return stage["id"] == id && stage["star"] > 0; });
  };
  if (!isWon("level_data") && !isWon("challenge_data"))
    throw Refusal{-2, "the stage has not been won"};
  const int energy = call.also("api.getSingleWorldData")["energy_num"];
  if (energy < 1) throw Refusal{-1, "no energy is left"};
  const json left = useVip(call, Privilege::Dungeons);
  stages["energy_num"] = energy - 1;
  return {{"privilege", left}, {"items", find(call, "Dungeons")}, {"energy", energy - 1}};
}

// It counts as a victory.
json sweepRaid(Call& call) {
  const int stars = call.server.sample("vip.json")["raid_stars"];
  const json left = useVip(call, Privilege::EmpireOfRaids);
  const json won = {{"u", call.asked["u"]}, {"t", call.asked["t"]}, {"star", stars}};
  Call victory(call.server, won);
  json reply = victory.also("union.updateNewEmpireChallenge");
  if (reply["code"] != 0) throw Refusal{reply["code"], "no challenges are left today"};
  reply.update({{"privilege", left},
                {"items", find(call, "EmpireOfRaids")},
                {"raid_star", stars},
                {"donate_cnt", call.player()["challenge"].value("donate_cnt", 0)}});
  return reply;
}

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
