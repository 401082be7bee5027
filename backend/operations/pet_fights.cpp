// Battles between the pets of players, and the raids of alliances. Each player keeps his line-ups
// and his rank under "pet_fights"; the ranks of the computer's players are kept with what all have
// in common. The pets of the computer grow with the town of their owner.
#include "backend/operations/PetFights.h"

#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/Texts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Ladder.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// A newcomer's rank, behind the computer's players, who begin at 950 or better. Many players can
// share it, so ranks are not unique.
constexpr int lowestRank = 1000;
constexpr int rest = 300, restPrice = 10;  // seconds after a duel, and gems to go on at once
constexpr const char* holyWater = "7014013";
constexpr const char* raidReward =
    "Raiders win essence and shards for the damage they do to a boss, and more for its end.";

// Codes that the game explains in the words of cnf_client_localization.
constexpr int stillTired = -31002, noAttempts = -31003, noBosses = -31009;

int seconds() { return static_cast<int>(now()); }

// Of who has never chosen: three that fight, and two that wait for their turn.
json lineUp(const json& pets) {
  json places = json::array();
  for (const json& pet : pets) {
    // Places are numbered from 1 in the order of the pets, and that number is the mode. Of seven
    // pets the first five get modes 1 to 5 and the last two are left out.
    const int place = static_cast<int>(places.size()) + 1;
    if (place <= 5) places.push_back({{"pet_id", pet["pet_id"]}, {"mode", place}});
  }
  return places;
}

// A player without pet data, or with something else than an object in its place, simply has no
// pets. The role itself has to be there.
json petsOf(const json& player) {
  const json pets = player["role"].value("pet", json());
  return pets.is_object() ? pets.value("pet_list", json::array()) : json::array();
}

// With the energy that has come since somebody looked.
json& fightsOf(Call& call, json& player) {
  json& fights = player["pet_fights"];
  // Having this record is what puts a player on the ladder and lets payDuelists consider him. It
  // is made at the first look, so being shown as somebody's opponent is enough.
  if (fights.is_null()) fights = {{"rank", lowestRank}, {"best_rank", lowestRank}};
  regainEnergy(call, fights, "duels");
  return fights;
}

// The first three fields are read without a default, so the record has to come from fightsOf and
// not straight from the player. The others are missing until something was bought or fought, and
// count as 0 until then.
json statusOf(const json& fights) {
  return {{"last_recover_time", fights["last_recover_time"]},
          {"energy_num", fights["energy_num"]},
          {"buy_energy_cost", fights["buy_energy_cost"]},
          {"buy_energy_times", fights.value("buy_energy_times", 0)},
          {"next_attack_ts", fights.value("next_attack_ts", 0)},
          {"buy_cd_cost", restPrice},
          {"buy_cd_times", fights.value("buy_cd_times", 0)}};
}

void count(json& fights, const char* what) { fights[what] = fights.value(what, 0) + 1; }

json infoOf(const std::string& id, const json& role, const json& profile, int rank) {
  return {{"uid", id},
          {"avatar", profile.value("avatar", 0)},
          {"avatar_frame", profile.value("avatar_frame", 0)},
          {"nickname", role.value("nickname", "")},
          {"rank", rank}};
}

// Those behind the third place wait until one before them falls: somebody has to begin.
json keptLineUp(const json& fights, const std::string& fightsWith, const json& usual) {
  constexpr int fighting = 3;
  // A championship line-up that was never saved falls back to the one for duels, and that one to
  // the usual: "champion_attack", then "attack", then the first pets. For duels the first two are
  // the same.
  const json ofDuels = fights.value(text::replace(fightsWith, "champion_", ""), usual);
  json places = fights.value(fightsWith, ofDuels);
  const auto waits = [](const json& place) { return place["mode"] > fighting; };
  // Only when nobody would fight are the places numbered anew: modes 4 and 5 become 1 and 2. The
  // saved line-up keeps its modes, as this is a copy. An empty list passes the test too, and the
  // loop then has nothing to do.
  if (std::ranges::all_of(places, waits)) {
    int front = 0;
    for (json& place : places) place["mode"] = ++front;
  }
  return places;
}

// Puts together what the game needs of one real player. For "attack" the two lists differ; for
// "defence" there is nothing to replace, so both show the defence. It takes the player as
// changeable because fightsOf may make his record or add energy.
json sideOf(Call& call, const std::string& id, json& player, const std::string& fightsWith) {
  const json& fights = fightsOf(call, player);
  const json pets = petsOf(player), usual = lineUp(pets);
  return {
      {"info", infoOf(id, player["role"], player.value("profile", json::object()), fights["rank"])},
      {"pet_list", pets},
      {"pet_battle_list", keptLineUp(fights, fightsWith, usual)},
      {"pet_defence_list",
       keptLineUp(fights, text::replace(fightsWith, "attack", "defence"), usual)}};
}

// How a player, or one of the computer's, stands on the ladder of duels.
json& standingOf(Call& call, const std::string& id) {
  // A real player's standing is his own pet_fights, a computer's lies in the data common to
  // everybody. Both have rank and best_rank, so moveTo and count work on either. An id that is no
  // player's is taken for a computer's without a check; callers must know that it exists.
  if (json* const player = call.server.players.find(id)) return fightsOf(call, *player);
  constexpr int firstRanks[] = {950, 800, 600, 400, 200, 100, 50, 10, 3, 1};  // by their towns
  json& standing = call.server.players.common()["duels"][id];
  // Counted from 0 here, unlike in computerOf, where towns begin at 1: firstComputer + 3 is index
  // 3 and begins at rank 400.
  const int town = (std::atoi(id.c_str()) - firstComputer) % 10;
  // Only the first look sets the rank. After that the stored one holds, so places lost to players
  // stay lost.
  if (standing.is_null()) standing = {{"rank", firstRanks[town]}, {"best_rank", firstRanks[town]}};
  return standing;
}

// A smaller rank is a better one. Going from 400 to 200 leaves a former rank of 400 and a best of
// 200; being pushed back to 1000 later makes the former rank 200 and leaves the best at 200. The
// former rank must be noted before the rank is overwritten.
void moveTo(json& standing, int rank) {
  standing["former_rank"] = standing["rank"];
  standing["rank"] = rank;
  standing["best_rank"] = std::min(standing["best_rank"].get<int>(), rank);
}

std::string computerOf(int town) { return std::to_string(firstComputer + town - 1); }

// Each town has other pets, up to three.
json computerSide(Call& call, int town) {
  constexpr const char* kinds[] = {"4002", "4001", "4006", "4003", "4004", "4005",
                                   "4007", "4008", "4009", "4010", "4011", "4012"};
  const json owner = tableRows(call.server.sample("computers.json"))[town - 1];
  json pets = json::array();
  // Towns 1 to 3 have one pet, 4 to 6 have two, and the others three: for town 10 the division
  // gives 4, which is cut to 3. The kinds begin at the town's own entry, so town 10 uses the last
  // three of the twelve; an eleventh town would need a longer table.
  for (int i = 0; i < std::min((town + 2) / 3, 3); ++i) {
    const char* const id = kinds[town - 1 + i];
    pets.push_back({{"item_guid", fmt::format("{}-{}", id, town)},
                    {"item_code", id},
                    {"pet_id", id},
                    {"pet_level", town * 2},
                    {"star", 1}});
  }
  const json places = lineUp(pets);
  const std::string id = computerOf(town);
  return {{"info", infoOf(id, owner, json::object(), standingOf(call, id)["rank"])},
          {"pet_list", pets},
          {"pet_battle_list", places},
          {"pet_defence_list", places}};
}

// Draws up to the given number of entries at random, none of them twice, since a drawn one is
// taken out. The list is passed by value for that reason, and the caller's stays whole. With too
// few entries all come back, in random order.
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
  constexpr int towns = 10, near = 5, shown = 3;
  std::vector<std::string> others;
  for (const std::string& id : call.server.players.ids()) {
    const json& other = *call.server.players.look(id);
    const bool isRival = other["account"].contains("rival");  // who stands among the computer's
    // The player himself, rivals, and players without pets are left out before the draw, so that
    // none of them uses up one of the places.
    if (id != call.playerId() && !isRival && !petsOf(other).empty()) others.push_back(id);
  }
  json all = json::array();
  for (const std::string& id : someOf(others, shown))
    all.push_back(sideOf(call, id, *call.server.players.find(id), "defence"));
  const int own = fightsOf(call, call.player())["rank"];
  std::vector<std::pair<int, int>> computers;  // rank and town, the last ones first
  // The town is kept negative for the case of equal ranks. Sorted upwards in the end, the lower
  // town then comes last and counts as the weaker one. It is turned back when the side is built.
  for (int town = 1; town <= towns; ++town)
    computers.emplace_back(standingOf(call, computerOf(town))["rank"], -town);
  std::ranges::sort(computers, std::greater());
  // Drops computers behind the player from the front, where the worst ranks are. With the first
  // ranks and an own rank of 500, those at 950, 800 and 600 go, and the next five are 400, 200,
  // 100, 50 and 10, of which three are drawn. Three stay in any case, so a player at the top still
  // finds somebody.
  while (computers.size() > shown && computers.front().first > own)
    computers.erase(computers.begin());
  if (computers.size() > near) computers.resize(near);
  auto chosen = someOf(computers, shown);
  std::ranges::sort(chosen);  // the last one is selected first: the weakest
  for (const auto& [rank, town] : chosen) all.push_back(computerSide(call, -town));
  return all;
}

json getDuels(Call& call) {
  json& player = call.player();
  return {{"res", resources(player)},
          {"status", statusOf(fightsOf(call, player))},
          {"player", sideOf(call, call.playerId(), player, "attack")},
          {"oppos", opponents(call)},
          {"drop_extra", int(left(call, player, Count::DuelPrizes) > 0)}};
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

// Whether somebody attacks him just now.
bool isInDuel(Call& call, const std::string& defender) {
  const int longest = gameplay(call, "BattleTime");
  return std::ranges::any_of(call.server.players.ids(), [&](const std::string& id) {
    const json fight =
        call.server.players.look(id)->value("pet_fights", json::object()).value("fight", json());
    // A duel counts while it has no result and its time is not up: begun at 1000 with a BattleTime
    // of 180, it counts up to 1179. Thanks to that limit, a duel whose end was never told does not
    // mark its defender for good.
    return id != call.playerId() && fight.is_object() && !fight.contains("battle_result") &&
           fight["defence_uid"] == defender && fight.value("begun", 0) + longest > seconds();
  });
}

// Checked by startDuel and again by enterDuel, since time passes between them and the game may
// call the second by itself. It only checks and takes nothing; regained energy has been added by
// fightsOf before.
json& readyForDuel(Call& call) {
  json& fights = fightsOf(call, call.player());
  if (fights["energy_num"] < 1) throw Refusal{noAttempts, "no attempt is left"};
  if (fights.value("next_attack_ts", 0) > seconds()) throw Refusal{stillTired, "the pets rest"};
  return fights;
}

// The player is asked whether he fights an opponent who is being attacked. Until he enters the
// battle nothing is taken from him.
json startDuel(Call& call) {
  json& fights = readyForDuel(call);
  keepLineUp(call, "attack", call.asked.at("pet_battle_list"));
  const std::string other = call.text("defence_uid");
  // enterDuel fights whoever is noted here. Another start simply replaces the choice.
  fights["chosen"] = other;
  return {{"target_status", int(isInDuel(call, other))}};
}

json enterDuel(Call& call) {
  json& fights = readyForDuel(call);
  if (!fights.contains("chosen")) throw Refusal{-1, "no opponent was chosen"};
  fights["energy_num"] = fights["energy_num"].get<int>() - 1;
  // The rest counts from entering the battle, not from its end: who enters at 1000 may enter again
  // at 1300, however long he fought.
  fights["next_attack_ts"] = seconds() + rest;
  // Replaces the former duel together with its result. One that was never ended is dropped here
  // without coins or a change of rank, and its energy stays spent.
  fights["fight"] = {{"defence_uid", fights["chosen"]}, {"begun", seconds()}};
  // One choice is good for one battle; the next one needs startDuel again.
  fights.erase("chosen");
  return json::object();
}

json opponentInfo(Call& call, const std::string& id) {
  return petSide(call, id, "defence")["info"];
}

// The duel stays after its end, with its result in it, so that queryResult can read it until the
// next one begins.
json& fightOf(Call& call) {
  json& fights = fightsOf(call, call.player());
  if (!fights.contains("fight")) throw Refusal{-1, "there was no battle"};
  return fights["fight"];
}

// The first victories of a day bring holy water.
json dropOf(Call& call, bool won) {
  json reply = {{"star", call.number("star")},
                {"drop_extra", int(left(call, call.player(), Count::DuelPrizes) > 0)}};
  // drop_extra was worked out before this victory is counted, so it is still 1 for the last
  // victory that brings something.
  if (!won || reply["drop_extra"] == 0) return reply;
  countOne(call, call.player(), Count::DuelPrizes);
  reply["bag_souls"] = json::array({addPetSoul(call, holyWater, 1)});
  reply["ui_items"] = {{{"item_guid", holyWater}, {"item_code", holyWater}, {"stack", 1}}};
  return reply;
}

// Who beats a better player takes his rank.
json endDuel(Call& call) {
  json& fight = fightOf(call);
  // When the end is told twice, the second time changes no ranks and pays no coins and no holy
  // water; it is only answered.
  if (fight.contains("battle_result")) return dropOf(call, false);
  const std::string other = fight["defence_uid"];
  opponentInfo(call, other);  // there is such a player
  json &own = standingOf(call, call.playerId()), &standing = standingOf(call, other);
  // Both ranks are copied first, because moveTo overwrites them and the result needs the old ones.
  // Who wins at 1000 against 950 gets 950, the loser gets 1000, and promote_rank is 50.
  const int old = own["rank"], theirs = standing["rank"];
  // The ranks are exchanged only if the opponent's is really better. Between two newcomers at 1000
  // a victory brings coins but moves nobody.
  const bool won = call.number("star") > 0, climbs = won && theirs < old;
  if (climbs) {
    moveTo(own, theirs);
    moveTo(standing, old);
  }
  // The count goes to whoever prevailed: "won" for the attacker, "held" for the defender. The
  // ladder shows them as atk_win and def_win.
  count(won ? own : standing, won ? "won" : "held");
  const int coins = won ? 20 : 5;
  earn(call.player(), "pet_coin", coins);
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
  // A copy, so the names and ranks added below go into the reply and not into the stored duel.
  json reply = fightOf(call);
  if (!reply.contains("battle_result")) throw Refusal{-1, "the battle has not ended"};
  reply["player"] = sideOf(call, call.playerId(), call.player(), "attack")["info"];
  reply["oppo"] = opponentInfo(call, reply["defence_uid"]);
  reply["best_rank"] = fightsOf(call, call.player())["best_rank"];
  return reply;
}

json getLadder(Call& call) {
  std::vector<json> rows;
  for (json row : everyone(call)) {
    const std::string id = row["uid"];
    const json* const player = call.server.players.look(id);
    // isComputer comes first, so that stoi sees only ids of the computer's players; it would throw
    // on a text that is no number.
    const bool first = isComputer(id) && std::stoi(id) < firstComputer + 10;
    // Real players appear once they have a record of fights, computers only if they are among the
    // first ten, for whom standingOf has ranks. Checking the player before calling standingOf
    // matters, as that would make the missing record.
    if (player ? !player->contains("pet_fights") : !first) continue;
    const json& standing = standingOf(call, id);
    row.update({{"rank", standing["rank"]},
                {"p_rank", standing.value("former_rank", -1)},
                {"atk_win", standing.value("won", 0)},
                {"def_win", standing.value("held", 0)}});
    rows.push_back(std::move(row));
  }
  // Equal ranks are common, since newcomers share 1000. A stable sort leaves those rows in the
  // order in which everyone() gave them.
  std::ranges::stable_sort(rows, {}, [](const json& row) { return row["rank"].get<int>(); });
  keepShown(call, rows);
  return {{"ladders", rows}};
}

// One may have come back while the game still offers to sell one. Then it costs nothing.
json buyDuel(Call& call) {
  json& fights = fightsOf(call, call.player());
  if (fights["energy_num"] < 1) {
    pay(call.player(), "gem", fights["buy_energy_cost"]);
    // One attempt is bought, not a full supply as in the dungeon.
    fights["energy_num"] = 1;
    count(fights, "buy_energy_times");
  }
  return {{"res", resources(call.player())}, {"status", statusOf(fights)}};
}

json endRest(Call& call) {
  json& fights = fightsOf(call, call.player());
  // If the rest has ended by itself meanwhile, nothing is paid and the reply just shows the
  // present state. The 0 set below means that no rest is running.
  if (fights.value("next_attack_ts", 0) > seconds()) {
    pay(call.player(), "gem", restPrice);
    fights["next_attack_ts"] = 0;
    count(fights, "buy_cd_times");
  }
  return {{"res", resources(call.player())}, {"status", statusOf(fights)}};
}

// The goods are worked out anew from the table of souls each time. getDuelShop and buyItem both
// use this, so the price shown is also the price paid: 40 coins for a "Chip", 15 for anything
// else. The ids are row numbers from 1 and change if the table does; buying goes by item_code.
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

json getDuelShop(Call& call) { return {{"item_list", shopRows(call)}}; }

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

// Raids. All members of an alliance fight the same boss; each has his own game, which tells what
// hit points the boss has there. What a raider has taken from it since he last told counts.

json stages(Call& call) { return tableRows(call.server.sample("pet_raids.json")); }

json freshBoss(const json& stage) {
  return {{"current_level", stage["level"]},
          {"remain_hp", stage["raid_boss_hp"]},
          {"total_hp", stage["raid_boss_hp"]},
          {"update_ts", seconds()}};
}

// The season's boss of an alliance. Who still fights when a season ends fights its last boss.
json raidOf(Call& call, const std::string& alliance) {
  const json raid = allianceRecord(call, alliance).value("raid", json::object());
  // Gives a copy and stores nothing: a caller that changes the raid must write it back with
  // allianceRecord. In a new week the stored boss becomes last_boss and the first stage's boss
  // stands ready, but only enterRaid or hurtBoss makes that lasting.
  if (raid.value("season", -1) == thisWeek()) return raid;
  return {{"season", thisWeek()},
          {"boss", freshBoss(stages(call)[0])},
          {"last_boss", raid.value("boss", json::object())}};
}

// The player's own raid, for the alliance in which he began it. He may have left that one since.
json& ownRaid(Call& call) {
  json& player = call.player();
  if (!player.contains("raid")) throw Refusal{-1, "the player is in no raid"};
  return player["raid"];
}

// The common reply of the raid operations. The boss is the caller's choice, the alliance's or the
// one in the player's own game, and is taken by value because union_id is added to it. is_begin is
// 1 when the player has no raid left today.
json raidState(Call& call, const std::string& alliance, json boss) {
  boss["union_id"] = alliance;
  const bool noneLeft = left(call, call.player(), Count::Raids) < 1;
  return {{"season",
           {{"season_id", std::to_string(thisWeek())},
            {"season_begin_time", beginOfWeek(thisWeek())},
            {"season_end_time", beginOfWeek(thisWeek() + 1)},
            {"season_battle_list", stages(call)}}},
          {"union", boss},
          {"player", {{"union_id", boss["union_id"]}, {"is_begin", int(noneLeft)}}},
          {"cmdTime", 10},
          {"res", resources(call.player())}};
}

json getRaid(Call& call) {
  const std::string alliance = ownAlliance(call);
  return raidState(call, alliance, raidOf(call, alliance)["boss"]);
}

// Does the checks for readyForRaid and enterRaid by reading the finished state. The hit points can
// stand at 0 only when no further stage was found, because hurtBoss otherwise puts the next boss
// in the place of a beaten one.
json openRaid(Call& call, const std::string& alliance) {
  const json state = raidState(call, alliance, raidOf(call, alliance)["boss"]);
  if (state["player"]["is_begin"] != 0) throw Refusal{noAttempts, "no raids are left today"};
  if (state["union"]["remain_hp"] == 0) throw Refusal{noBosses, "all bosses are beaten"};
  return state;
}

json readyForRaid(Call& call) {
  const std::string alliance = ownAlliance(call);
  // Noted so that enterRaid can go on for this alliance even if the player has left it by then.
  call.player()["ready_for"] = alliance;
  return openRaid(call, alliance);
}

// The pets are on their way already: who is sent away in that moment fights all the same.
json enterRaid(Call& call) {
  const std::string ready = call.player().value("ready_for", "");
  const std::string alliance = ready.empty() ? ownAlliance(call) : ready;
  openRaid(call, alliance);
  call.player().erase("ready_for");
  breakOffRaid(call, call.player());  // his game may have failed to tell the end
  countOne(call, call.player(), Count::Raids);
  const json raid = raidOf(call, alliance);
  // The first raid of a week thereby stores the new season and its boss for the whole alliance.
  allianceRecord(call, alliance)["raid"] = raid;
  // The raider gets his own copy of the boss, which then loses hit points in his game alone.
  // "taken" adds up his damage for the reward, "heard" is the time that settleRaids watches, and
  // "ended_it" tells whether the last blow was his.
  call.player()["raid"] = {{"union_id", alliance}, {"season", raid["season"]},
                           {"boss", raid["boss"]}, {"heard", seconds()},
                           {"taken", 0},           {"ended_it", false}};
  return raidState(call, alliance, raid["boss"]);
}

// Gives the player's raid. He is paid for all that he takes from the boss in his own game, also
// when others have beaten it meanwhile. The alliance's next boss loses nothing by that.
json hurtBoss(Call& call) {
  json& raider = ownRaid(call);
  json raid = raidOf(call, raider["union_id"]);
  // A raid begun last week goes on against last_boss, so it cannot hurt the boss of the new
  // season.
  json& boss = raid[raider["season"] == raid["season"] ? "boss" : "last_boss"];
  const int before = raider["boss"]["remain_hp"], all = boss["remain_hp"];
  // Hit points can only fall: a report above the former one is cut to it and counts as no damage.
  const int now = std::clamp(call.number("remain_hp"), 0, before);
  raider["boss"]["remain_hp"] = now;
  raider["heard"] = seconds();
  raider["taken"] = raider["taken"].get<int>() + before - now;
  if (raider["boss"]["current_level"] == boss["current_level"]) {
    // The alliance's boss loses no more than it has left. If a raider's game goes from 500 to 300
    // while the alliance's boss has 150, he is credited with 200, the boss loses 150, and he has
    // ended it.
    const int taken = std::min(before - now, all);
    boss.update({{"remain_hp", all - taken}, {"update_ts", seconds()}});
    // Without the first condition a boss already at 0 would look beaten again, as 0 taken equals 0
    // left, and another raider would get the reward for its end.
    if (taken > 0 && taken == all) {
      raider["ended_it"] = true;
      for (const json& stage : stages(call)) {
        if (stage["level"] == boss["current_level"].get<int>() + 1) {
          boss = freshBoss(stage);
          // The boss has just become the next one, so its level has risen. Without leaving here,
          // the loop would match the following stage as well and run on through the later bosses.
          break;
        }
      }
    }
  }
  // raidOf gave a copy, so the damage reaches the alliance only by this.
  allianceRecord(call, raider["union_id"])["raid"] = raid;
  return raider;
}

json reportRaid(Call& call) {
  const json raider = hurtBoss(call);
  // During the raid the player sees the boss of his own game. endRaid shows the alliance's boss
  // instead, perhaps already the next one.
  return raidState(call, raider["union_id"], raider["boss"]);
}

// Souls for what the raider has taken from the boss, and more of them for its end.
json wonBy(const Server& server, const json& raider) {
  const json loot = server.sample("pet_raids.json")["loot"];
  // Computed in 64 bits, since hit points above some 21 million times 100 would overflow an int.
  // 300000 taken of 1200000 are 25 percent, and a soul given for every 10 percent then comes
  // twice; the remainder is lost.
  const int percent = static_cast<int>(raider["taken"].get<std::int64_t>() * 100 /
                                       raider["boss"]["total_hp"].get<std::int64_t>());
  json won = json::array();
  for (const json& soul : loot["damage"]) {
    const int number = percent / soul["percent"].get<int>();
    if (number > 0) won.push_back({{"item_code", soul["item_code"]}, {"stack", number}});
  }
  if (raider["ended_it"]) won.insert(won.end(), loot["end"].begin(), loot["end"].end());
  return won;
}

// The game shows what has come, and is told what the player has now.
void payRaid(Call& call, const json& raider, json& reply) {
  json won = wonBy(call.server, raider);
  reply["ui_items"] = reply["pet_soul"] = json::array();
  for (json& soul : won) {
    soul["item_guid"] = soul["item_code"];
    reply["ui_items"].push_back(soul);
    // Damage and end can bring the same soul. ui_items lists each win by itself, while pet_soul is
    // merged by item_code, as it tells what the player owns afterwards.
    merge(reply["pet_soul"], json::array({addPetSoul(call, soul["item_code"], soul["stack"])}),
          "item_code");
  }
}

json endRaid(Call& call) {
  // The last report is counted before the raid is erased. This is a copy, so the reward can still
  // be worked out from it afterwards.
  const json raider = hurtBoss(call);
  call.player().erase("raid");
  json reply = raidState(call, raider["union_id"], raidOf(call, raider["union_id"])["boss"]);
  payRaid(call, raider, reply);
  return reply;
}

int lostOf(const json& boss) {  // in percent
  // The share that is left is rounded down, so the loss is rounded up: 999 of 1000 left give 99
  // and thus a loss of 1. Even the smallest damage shows, and 0 means an untouched boss.
  return 100 - static_cast<int>(boss["remain_hp"].get<std::int64_t>() * 100 /
                                boss["total_hp"].get<std::int64_t>());
}

// Those that have raided in this season: who came further, and who has taken more from the boss.
json raidBoard(Call& call) {
  std::vector<json> rows;
  std::set<std::string> known;
  for (const std::string& id : call.server.players.ids()) {
    const json& player = *call.server.players.look(id);
    const std::string alliance = allianceIdOf(player);
    // The first member found brings his alliance into the list, and the set keeps the others from
    // adding it again. Name, level and flag are read from that member's role.
    if (alliance.empty() || !known.insert(alliance).second) continue;
    const json& named = player["role"]["union"];
    const json boss = raidOf(call, alliance)["boss"];
    // Leaves out alliances whose first boss is still untouched, among them those with no raid this
    // week, for whom raidOf gives a fresh one.
    if (boss["current_level"] == 1 && lostOf(boss) == 0) continue;
    rows.push_back({{"union_id", alliance},
                    {"name", named.value("name", "")},
                    {"level", named.value("level", 1)},
                    {"flag", named.value("flag", 0)},
                    {"current_level", boss["current_level"]},
                    {"last_update", boss["update_ts"]},
                    {"progress", fmt::format("{}%", lostOf(boss))},
                    {"lost", lostOf(boss)}});
  }
  // The level decides first and the damage only within a level: level 3 with 5 percent stands
  // before level 2 with 90.
  std::ranges::stable_sort(rows, std::greater(), [](const json& row) {
    return std::pair(row["current_level"].get<int>(), row["lost"].get<int>());
  });
  int rank = 0;
  for (json& row : rows) row["rank"] = ++rank;
  return {{"leaderboard", {{"unions", rows}}},
          {"reward", textFor(call.server, call.player(), raidReward)},
          {"close_time", beginOfWeek(thisWeek() + 1)}};
}

json raiders(Call& call) {
  const std::string alliance = ownAlliance(call);
  json rows = json::array();
  for (const std::string& id : call.server.players.ids()) {
    if (allianceIdOf(*call.server.players.look(id)) != alliance) continue;
    json& player = *call.server.players.find(id);
    const int raids = made(call, player, Count::Raids);
    rows.push_back({{"uid", id},
                    {"current_challenge_count", raids},
                    {"max_challenge_count", raids + left(call, player, Count::Raids)},
                    {"player_info", sideOf(call, id, player, "attack")["info"]}});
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
    {"petbattle.getShopList", getDuelShop},
    {"petbattle.buyItem", buyItem},
    {"petraid.getStatus", getRaid},
    {"petraid.battleready", readyForRaid},
    {"petraid.battleEnter", enterRaid},
    {"petraid.cmdCalls", reportRaid},
    {"petraid.battleEnd", endRaid},
    {"petraid.getUnionLeaderboard", raidBoard},
    {"petraid.getUnionPlayerInfo", raiders},
};

}  // namespace

// Gives the side of a real player, or else of a computer's. The id is turned into a town from 1 to
// 10, so firstComputer + 4 is town 5; other towns are refused. endDuel relies on that refusal
// before it touches any ranks.
json petSide(Call& call, const std::string& id, const char* fightsWith) {
  if (json* const player = call.server.players.find(id))
    return sideOf(call, id, *player, fightsWith);
  const int town = (std::atoi(id.c_str()) - firstComputer) % 100 + 1;
  if (town < 1 || town > 10) throw Refusal{-1, "there is no player " + id};
  return computerSide(call, town);
}

// Each place has another pet of his.
void keepLineUp(Call& call, const char* fightsWith, const json& told) {
  constexpr std::size_t most = 5;
  const json pets = petsOf(call.player());
  json places = json::array();
  // A place is kept if the player owns the pet and no earlier place has it. If he owns A and B, a
  // list of A, A, C, B becomes A, B.
  for (const json& place : acceptAll(accepted::pet, told, most)) {
    const auto isSame = [&](const json& one) { return one["pet_id"] == place["pet_id"]; };
    if (std::ranges::any_of(pets, isSame) && std::ranges::none_of(places, isSame))
      places.push_back(place);
  }
  // The new list replaces the old one entirely, under the name that keptLineUp looks for later.
  fightsOf(call, call.player())[fightsWith] = places;
}

void breakOffRaid(Call& call, json& player) {
  if (!player.contains("raid")) return;
  // The reward has to be worked out before the raid is erased, as it depends on it. Erasing comes
  // before the mail, so calling this again finds no raid and sends nothing.
  const json won = wonBy(call.server, player["raid"]);
  player.erase("raid");
  // Too little damage for even one soul ends the raid without a letter.
  if (won.empty()) return;
  sendMail(player, "What your pets won in the raid that broke off.", {{"items", won}});
  announceMail(call, player);
}

void settleRaids(Call& call) {
  constexpr int silent = 300;  // seconds; games tell every ten
  for (const std::string& id : call.server.players.ids()) {
    settleApart("the raid of player " + id, [&] {
      if (!call.server.players.look(id)->contains("raid")) return;
      json& player = *call.server.players.find(id);
      // A raid is broken off when its game has been silent for more than five minutes: last heard
      // at 1000, it ends from 1301 on. Every report of damage through hurtBoss starts that time
      // again.
      if (player.contains("raid") && player["raid"].value("heard", 0) + silent < seconds())
        breakOffRaid(call, player);
    });
  }
}

void payDuelists(Call& call) {
  json& player = call.player();
  // Checked before fightsOf, which would make the record and so pay somebody who has none.
  if (!player.contains("pet_fights")) return;
  const int rank = fightsOf(call, player)["rank"];
  int coins = 0;  // of who stands behind all rows, as the last one says
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_pet_pvp_awards.json"))) {
    // Set before the range is compared, so that the last row's coins remain if no row fits. With
    // rows for 1 to 10 at 100 coins and 11 to 50 at 40, rank 20 stops at the second row, and rank
    // 700 leaves the loop with 40 as well.
    coins = row["reward_pet_coin"];
    if (rank >= row["start"] && rank <= row["end"]) break;
  }
  if (coins == 0) return;
  sendMail(player, "Your pets are number {0} of all. {1} pet coins are yours.",
           {{"pet_coin", coins}}, json::array({rank, coins}));
}
