// Battles between the pets of players, and the raids of alliances. Each player keeps his line-ups
// and his rank under "pet_fights"; all members of an alliance keep the same state of its boss under
// "pet_raid". The pets of the computer grow with the town of their owner.
#include "backend/operations/PetFights.h"

#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "backend/operations/Vip.h"

namespace {

constexpr int duelEnergy = 5, energyPrice = 20, lowestRank = 1000;
constexpr int rest = 300, restPrice = 10;  // seconds after a duel, and gems to go on at once
constexpr int dropsOfDay = 3;              // victories that bring holy water
constexpr const char* holyWater = "7014013";

// Codes that the game explains in the words of cnf_client_localization.
constexpr int stillTired = -31002, noAttempts = -31003, noAlliance = -31004;

int seconds() { return static_cast<int>(now()); }

json lineUp(const json& pets) {  // the first three
  json places = json::array();
  for (const json& pet : pets) {
    const int place = static_cast<int>(places.size()) + 1;
    if (place <= 3) places.push_back({{"pet_id", pet["pet_id"]}, {"mode", place}});
  }
  return places;
}

json petsOf(const json& player) {
  const json pets = player["role"].value("pet", json());
  return pets.is_object() ? pets.value("pet_list", json::array()) : json::array();
}

// With the energy that has come since somebody looked.
json& fightsOf(json& player) {
  json& fights = player["pet_fights"];
  if (fights.is_null()) {
    fights = {{"rank", lowestRank}, {"best_rank", lowestRank}, {"energy_num", duelEnergy}};
  }
  regainEnergy(fights, duelEnergy, 3600);
  return fights;
}

json statusOf(const json& fights) {
  return {{"last_recover_time", fights["last_recover_time"]},
          {"energy_num", fights["energy_num"]},
          {"buy_energy_cost", energyPrice},
          {"buy_energy_times", fights.value("buy_energy_times", 0)},
          {"next_attack_ts", fights.value("next_attack_ts", 0)},
          {"buy_cd_cost", restPrice},
          {"buy_cd_times", fights.value("buy_cd_times", 0)}};
}

void count(json& fights, const char* what) { fights[what] = fights.value(what, 0) + 1; }

int dropsToday(const json& player) {
  const json drops = player["pet_fights"].value("drops", json::object());
  return drops.value("day", 0) == today() ? drops.value("made", 0) : 0;
}

json infoOf(const std::string& id, const json& role, const json& profile, int rank) {
  return {{"uid", id},
          {"avatar", profile.value("avatar", 0)},
          {"avatar_frame", profile.value("avatar_frame", 0)},
          {"nickname", role.value("nickname", "")},
          {"rank", rank}};
}

json sideOf(const std::string& id, json& player, const char* fightsWith) {
  const json& fights = fightsOf(player);
  const json pets = petsOf(player), usual = lineUp(pets);
  return {
      {"info", infoOf(id, player["role"], player.value("profile", json::object()), fights["rank"])},
      {"pet_list", pets},
      {"pet_battle_list", fights.value(fightsWith, usual)},
      {"pet_defence_list", fights.value("defence", usual)}};
}

int rankOfComputer(int town) { return (11 - town) * 50; }

// Each town has other pets, up to three.
json computerSide(Call& call, int town) {
  constexpr const char* kinds[] = {"4002", "4001", "4006", "4003", "4004", "4005",
                                   "4007", "4008", "4009", "4010", "4011", "4012"};
  const json owner = tableRows(call.server.sample("computers.json"))[town - 1];
  json pets = json::array();
  for (int i = 0; i < std::min((town + 2) / 3, 3); ++i) {
    const char* const id = kinds[town - 1 + i];
    pets.push_back({{"item_guid", fmt::format("{}-{}", id, town)},
                    {"item_code", id},
                    {"pet_id", id},
                    {"pet_level", town * 2},
                    {"star", 1}});
  }
  const json places = lineUp(pets);
  return {{"info", infoOf(std::to_string(firstComputer + town - 1), owner, json::object(),
                          rankOfComputer(town))},
          {"pet_list", pets},
          {"pet_battle_list", places},
          {"pet_defence_list", places}};
}

template <class T>
std::vector<T> someOf(std::vector<T> all, std::size_t number) {
  std::vector<T> some;
  while (!all.empty() && some.size() < number) {
    const auto drawn = all.begin() + dice(int(all.size()));
    some.push_back(*drawn);
    all.erase(drawn);
  }
  return some;
}

// Others who have pets, and three of the computer: those who stand next above the player, or the
// best when he has passed them all.
json opponents(Call& call) {
  constexpr int towns = 10, near = 5;
  std::vector<std::string> others;
  for (const std::string& id : call.server.players.ids()) {
    if (id != call.playerId() && !petsOf(*call.server.players.find(id)).empty())
      others.push_back(id);
  }
  json all = json::array();
  for (const std::string& id : someOf(others, 3))
    all.push_back(sideOf(id, *call.server.players.find(id), "defence"));
  int first = 1;
  while (first <= towns - 3 && rankOfComputer(first) >= fightsOf(call.player())["rank"]) ++first;
  std::vector<int> above;
  for (int town = first; town <= std::min(first + near - 1, towns); ++town) above.push_back(town);
  std::vector<int> chosen = someOf(above, 3);
  std::ranges::sort(chosen, std::greater());  // the last one is selected first: the weakest
  for (const int town : chosen) all.push_back(computerSide(call, town));
  return all;
}

json getDuels(Call& call) {
  json& player = call.player();
  return {{"res", resources(player)},
          {"status", statusOf(fightsOf(player))},
          {"player", sideOf(call.playerId(), player, "attack")},
          {"oppos", opponents(call)},
          {"drop_extra", int(dropsToday(player) < dropsOfDay)}};
}

json searchOpponents(Call& call) { return {{"oppos", opponents(call)}}; }

json saveAttack(Call& call) {
  keepLineUp(call, "attack", call.asked.at("pet_battle_list"));
  return json::object();
}

json saveDefence(Call& call) {
  keepLineUp(call, "defence", call.asked.at("pet_battle_list"));
  return {{"msg", "Your defence is saved."}};
}

json startDuel(Call& call) {
  json& fights = fightsOf(call.player());
  const int energy = fights["energy_num"];
  if (energy < 1) throw Refusal{noAttempts, "no attempt is left"};
  if (fights.value("next_attack_ts", 0) > seconds()) throw Refusal{stillTired, "the pets rest"};
  keepLineUp(call, "attack", call.asked.at("pet_battle_list"));
  fights["energy_num"] = energy - 1;
  fights["next_attack_ts"] = seconds() + rest;
  fights["fight"] = {{"defence_uid", call.text("defence_uid")}};
  return {{"target_status", 0}};
}

json enterDuel(Call& call) {
  call.playerId();
  return json::object();
}

json opponentInfo(Call& call, const std::string& id) {
  return petSide(call, id, "defence")["info"];
}

json& fightOf(Call& call) {
  json& fights = fightsOf(call.player());
  if (!fights.contains("fight")) throw Refusal{-1, "there was no battle"};
  return fights["fight"];
}

// The first victories of a day bring holy water.
json dropOf(Call& call, bool won) {
  json reply = {{"star", call.number("star")},
                {"drop_extra", int(dropsToday(call.player()) < dropsOfDay)}};
  if (!won || reply["drop_extra"] == 0) return reply;
  json& fights = fightsOf(call.player());
  fights["drops"] = {{"day", today()}, {"made", dropsToday(call.player()) + 1}};
  reply["bag_souls"] = json::array({addPetSoul(call, holyWater, 1)});
  reply["ui_items"] = {{{"item_guid", holyWater}, {"item_code", holyWater}, {"stack", 1}}};
  return reply;
}

// Who beats a better player takes his rank.
json endDuel(Call& call) {
  json& fight = fightOf(call);
  json& fights = fightsOf(call.player());
  if (fight.contains("battle_result")) return dropOf(call, false);
  const std::string other = fight["defence_uid"];
  const int old = fights["rank"], theirs = opponentInfo(call, other)["rank"];
  const bool won = call.number("star") > 0, climbs = won && theirs < old;
  if (climbs) {
    fights["rank"] = theirs;
    fights["best_rank"] = std::min(fights["best_rank"].get<int>(), theirs);
    if (json* const player = call.server.players.find(other)) fightsOf(*player)["rank"] = old;
  }
  const int coins = won ? 20 : 5;
  json& role = call.player()["role"];
  role["pet_coin"] = role.value("pet_coin", 0) + coins;
  const auto change = [](const std::string& id, int before, int after) -> json {
    return {{"uid", id}, {"old_rank", before}, {"new_rank", after}};
  };
  fight["battle_result"] = {{"attack", change(call.playerId(), old, climbs ? theirs : old)},
                            {"defence", change(other, theirs, climbs ? old : theirs)},
                            {"is_rank_change", int(climbs)},
                            {"is_win", int(won)}};
  fight["promote_rank"] = climbs ? old - theirs : 0;
  fight["obtain_pet_coin"] = coins;
  return dropOf(call, won);
}

json queryResult(Call& call) {
  json reply = fightOf(call);
  if (!reply.contains("battle_result")) throw Refusal{-1, "the battle has not ended"};
  reply["player"] = sideOf(call.playerId(), call.player(), "attack")["info"];
  reply["oppo"] = opponentInfo(call, reply["defence_uid"]);
  reply["best_rank"] = fightsOf(call.player())["best_rank"];
  return reply;
}

json getLadder(Call& call) {
  std::vector<json> rows;
  for (const std::string& id : call.server.players.ids()) {
    json& player = *call.server.players.find(id);
    if (player.contains("pet_fights")) rows.push_back(sideOf(id, player, "attack")["info"]);
  }
  for (int town = 1; town <= 10; ++town) rows.push_back(computerSide(call, town)["info"]);
  std::ranges::stable_sort(rows, {}, [](const json& row) { return row["rank"].get<int>(); });
  for (json& row : rows) row["p_rank"] = -1;
  return {{"ladders", rows}};
}

json buyDuel(Call& call) {
  pay(call.player(), "gem", energyPrice);
  json& fights = fightsOf(call.player());
  fights["energy_num"] = fights["energy_num"].get<int>() + 1;
  count(fights, "buy_energy_times");
  return {{"res", resources(call.player())}, {"status", statusOf(fights)}};
}

json endRest(Call& call) {
  json& fights = fightsOf(call.player());
  if (fights.value("next_attack_ts", 0) > seconds()) {
    pay(call.player(), "gem", restPrice);
    fights["next_attack_ts"] = 0;
    count(fights, "buy_cd_times");
  }
  return {{"res", resources(call.player())}, {"status", statusOf(fights)}};
}

json shopRows(Call& call) {
  json rows = json::array();
  for (const json& soul : tableRows(call.server.sample("tables/cnf_item_pet_soul.json"))) {
    rows.push_back({{"id", rows.size() + 1},
                    {"display_order", rows.size() + 1},
                    {"enable", 1},
                    {"challenge_id", "Forest_1"},
                    {"item_code", soul["item_code"]},
                    {"stack", 1},
                    {"price", soul.value("soul_type", "") == "Chip" ? 40 : 15},
                    {"price_type", "pet_coin"},
                    {"desc", soul["name"]}});
  }
  return rows;
}

json getShop(Call& call) { return {{"item_list", shopRows(call)}}; }

json buyItem(Call& call) {
  const std::string code = call.text("item_code");
  const json rows = shopRows(call);
  const auto row =
      std::ranges::find_if(rows, [&](const json& one) { return one["item_code"] == code; });
  if (row == rows.end()) throw Refusal{-1, "the shop has no " + code};
  pay(call.player(), "pet_coin", (*row)["price"]);
  const json soul = addPetSoul(call, code, 1);
  return {{"res", resources(call.player())}, {"pet_soul", json::array({soul})}};
}

std::string allianceOf(json& player) {
  const json alliance = player["role"].value("union", json());
  return alliance.is_object() ? alliance.value("union_id", "") : "";
}

json stages(Call& call) { return tableRows(call.server.sample("pet_raids.json")); }

json freshBoss(const json& stage) {
  return {{"current_level", stage["level"]},
          {"remain_hp", stage["raid_boss_hp"]},
          {"total_hp", stage["raid_boss_hp"]},
          {"update_ts", seconds()}};
}

std::vector<json*> members(Call& call, const std::string& alliance) {
  std::vector<json*> all;
  for (const std::string& id : call.server.players.ids()) {
    json* const player = call.server.players.find(id);
    if (allianceOf(*player) == alliance) all.push_back(player);
  }
  return all;
}

// The boss of the caller's alliance, as all members have it.
json bossOf(Call& call) {
  const std::string alliance = allianceOf(call.player());
  if (alliance.empty()) throw Refusal{noAlliance, "raids are fought by alliances"};
  for (const json* const member : members(call, alliance)) {
    if (!member->value("pet_raid", json()).is_object()) continue;
    const json& raid = (*member)["pet_raid"];
    if (raid["union_id"] == alliance) return raid["union"];
  }
  return freshBoss(stages(call)[0]);
}

void keepBoss(Call& call, const json& boss) {
  const std::string alliance = allianceOf(call.player());
  for (json* const member : members(call, alliance)) {
    (*member)["pet_raid"]["union_id"] = alliance;
    (*member)["pet_raid"]["union"] = boss;
  }
}

int raidsToday(const json& player) {
  const json own = player.value("pet_raid", json());
  return own.is_object() && own.value("day", 0) == today() ? own.value("made", 1) : 0;
}

// One, and more with a VIP level.
int raidsADay(const json& player) {
  const json vip = player.value("vip", json::object());
  for (const json& one : vip.value("privileges", json::array())) {
    if (one["type"] == int(Privilege::PetRaid)) return 1 + one["number"].get<int>();
  }
  return 1;
}

json raidState(Call& call, json boss) {
  boss["union_id"] = allianceOf(call.player());
  vipOf(call);  // a new level or day changes it
  const bool noneLeft = raidsToday(call.player()) >= raidsADay(call.player());
  return {{"season", {{"season_id", "1"}, {"season_battle_list", stages(call)}}},
          {"union", boss},
          {"player", {{"union_id", boss["union_id"]}, {"is_begin", int(noneLeft)}}},
          {"cmdTime", 10},
          {"res", resources(call.player())}};
}

json getRaid(Call& call) { return raidState(call, bossOf(call)); }

json readyForRaid(Call& call) {
  json reply = getRaid(call);
  if (reply["player"]["is_begin"] != 0) throw Refusal{noAttempts, "no raids are left today"};
  return reply;
}

json enterRaid(Call& call) {
  const json boss = bossOf(call);
  keepBoss(call, boss);
  call.player()["pet_raid"].update({{"day", today()},
                                    {"made", raidsToday(call.player()) + 1},
                                    {"hp_before", boss["remain_hp"]}});
  return getRaid(call);
}

// Hit points only fall. Behind a dead boss waits the next one.
json hurtBoss(Call& call) {
  json boss = bossOf(call);
  const int left = std::clamp(call.number("remain_hp"), 0, boss["remain_hp"].get<int>());
  boss["remain_hp"] = left;
  boss["update_ts"] = seconds();
  keepBoss(call, boss);
  return raidState(call, boss);
}

// Souls for what the boss has lost, and more of them for its end. The game shows what has come, and
// is told what the player has now.
void payRaid(Call& call, const json& boss, json& reply) {
  json& before = call.player()["pet_raid"]["hp_before"];
  const int left = boss["remain_hp"];
  const int lost = before.is_null() ? 0 : before.get<int>() - left;
  before = nullptr;  // once
  const json loot = call.server.sample("pet_raids.json")["loot"];
  json won = json::array();
  for (const json& soul : loot["damage"]) {
    const int number = lost * 100 / boss["total_hp"].get<int>() / soul["percent"].get<int>();
    if (number > 0) won.push_back({{"item_code", soul["item_code"]}, {"stack", number}});
  }
  if (left == 0 && lost > 0) won.insert(won.end(), loot["end"].begin(), loot["end"].end());
  reply["ui_items"] = reply["pet_soul"] = json::array();
  for (json& soul : won) {
    soul["item_guid"] = soul["item_code"];
    reply["ui_items"].push_back(soul);
    merge(reply["pet_soul"], json::array({addPetSoul(call, soul["item_code"], soul["stack"])}),
          "item_code");
  }
}

json endRaid(Call& call) {
  json reply = hurtBoss(call);
  const json boss = reply["union"];
  if (boss["remain_hp"] == 0) {
    for (const json& stage : stages(call)) {
      if (stage["level"] != boss["current_level"].get<int>() + 1) continue;
      keepBoss(call, freshBoss(stage));
      reply = raidState(call, bossOf(call));
    }
  }
  payRaid(call, boss, reply);
  return reply;
}

int lostOf(const json& boss) {  // in percent
  return 100 - static_cast<int>(boss["remain_hp"].get<std::int64_t>() * 100 /
                                boss["total_hp"].get<std::int64_t>());
}

json raidBoard(Call& call) {
  std::map<std::string, json> alliances;
  for (const std::string& id : call.server.players.ids()) {
    json& player = *call.server.players.find(id);
    const std::string alliance = allianceOf(player);
    if (alliance.empty() || !player["pet_raid"].is_object()) continue;
    const json& named = player["role"]["union"];
    const json& boss = player["pet_raid"]["union"];
    alliances[alliance] = {{"union_id", alliance},
                           {"name", named.value("name", "")},
                           {"level", named.value("level", 1)},
                           {"flag", named.value("flag", 0)},
                           {"current_level", boss["current_level"]},
                           {"last_update", boss["update_ts"]},
                           {"progress", fmt::format("{}%", lostOf(boss))}};
  }
  std::vector<json> rows;
  for (const auto& [id, row] : alliances) rows.push_back(row);
  std::ranges::stable_sort(rows, std::greater(),
                           [](const json& row) { return row["current_level"].get<int>(); });
  int rank = 0;
  for (json& row : rows) row["rank"] = ++rank;
  return {{"leaderboard", {{"unions", rows}}}, {"reward", ""}, {"close_time", seconds() + 86400}};
}

json raiders(Call& call) {
  json rows = json::array();
  for (const std::string& id : call.server.players.ids()) {
    json& player = *call.server.players.find(id);
    if (allianceOf(player) != allianceOf(call.player())) continue;
    rows.push_back({{"uid", id},
                    {"current_challenge_count", raidsToday(player)},
                    {"max_challenge_count", raidsADay(player)},
                    {"player_info", sideOf(id, player, "attack")["info"]}});
  }
  return {{"player_list", rows}};
}

const Operations fights{
    {"petbattle.getStatus", getDuels},
    {"petbattle.searchOppos", searchOpponents},
    {"petbattle.saveAttackList", saveAttack},
    {"petbattle.saveDefenceList", saveDefence},
    {"petbattle.start", startDuel},
    {"petbattle.enter", enterDuel},
    {"petbattle.end", endDuel},
    {"petbattle.queryResult", queryResult},
    {"petbattle.getLeader", getLadder},
    {"petbattle.buyEnergy", buyDuel},
    {"petbattle.clearCD", endRest},
    {"petbattle.getShopList", getShop},
    {"petbattle.buyItem", buyItem},
    {"petraid.getStatus", getRaid},
    {"petraid.battleready", readyForRaid},
    {"petraid.battleEnter", enterRaid},
    {"petraid.cmdCalls", hurtBoss},
    {"petraid.battleEnd", endRaid},
    {"petraid.getUnionLeaderboard", raidBoard},
    {"petraid.getUnionPlayerInfo", raiders},
};

}  // namespace

json petSide(Call& call, const std::string& id, const char* fightsWith) {
  if (json* const player = call.server.players.find(id)) return sideOf(id, *player, fightsWith);
  const int town = (std::atoi(id.c_str()) - firstComputer) % 100 + 1;
  if (town < 1 || town > 10) throw Refusal{-1, "there is no player " + id};
  return computerSide(call, town);
}

void keepLineUp(Call& call, const char* fightsWith, const json& pets) {
  json places = json::array();
  for (const json& place : pets) {
    places.push_back({{"pet_id", place.at("pet_id")}, {"mode", place.at("mode")}});
  }
  fightsOf(call.player())[fightsWith] = places;
}

void payDuelists(Call& call) {
  json& player = call.player();
  if (!player.contains("pet_fights")) return;
  const int rank = fightsOf(player)["rank"];
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_pet_pvp_awards.json"))) {
    if (rank < row["start"] || rank > row["end"]) continue;
    const int coins = row["reward_pet_coin"];
    json& role = player["role"];
    role["pet_coin"] = role.value("pet_coin", 0) + coins;
    return sendMail(player, "Your pets are number {0} of all. {1} pet coins are yours.", {},
                    json::array({rank, coins}));
  }
}
