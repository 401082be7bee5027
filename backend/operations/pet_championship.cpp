// The championship of pets: everybody fights for points first, then those of the bracket fight each
// other. The running battle is kept under "pet_champion", records under "pet_battles".
#include "backend/Accepted.h"
#include "backend/operations/Battles.h"
#include "backend/operations/PetFights.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Season.h"

namespace {

// uploadFight trims the player's records to this many after every upload, so an eleventh record
// pushes one out.
constexpr size_t keptRecords = 10;
constexpr int isOver = -31008;  // cnf_client_localization has words for it

Season petSeasonOf(Call& call) { return Season(call, "pets"); }

json getPetBoard(Call& call) {
  const Season season = petSeasonOf(call);
  json reply = season.board();
  reply["rank_list"] = season.qualifiers();
  // The player's own rank is taken from the rows of the qualifiers. Without a row of his among
  // them, nothing is written to my_rank here.
  for (const json& row : reply["rank_list"]) {
    if (row["uid"] == call.playerId()) reply["my_rank"] = row["rank"];
  }
  return reply;
}

// A look at the ranks begins no season.
json getLastBest(Call& call) {
  const bool known = Season::isKnown(call, "pets");
  return {{"rank_list", known ? Season(call, "pets", Season::Stays).lastBest() : json::array()},
          {"desc_list", call.server.sample("championships.json")["pets"]["awards"]}};
}

// With the place that the qualifiers gave him; -1 before he has fought.
json placed(const Season& season, const json& uid) {
  json player = season.player(uid);
  player["rank"] = -1;
  for (const json& row : season.qualifiers()) {
    if (row["uid"] == uid) player["rank"] = row["rank"];
  }
  return player;
}

// The season names the opponent, petSide gives both sides, and the battle is noted with the
// player. Nothing is counted yet; that waits for startFight. Preparing again replaces the noted
// battle: the old id is then refused by startFight, and the mark that endFight asks for is gone as
// well.
json prepare(Call& call) {
  const Season season = petSeasonOf(call);
  const json other = season.opponent();
  json player = petSide(call, call.playerId(), "champion_attack");
  // With "champion_defence" both line-ups of the opponent come from his defence, since there is no
  // "attack" in that name for petSide to turn into one. His pet_defence_list is what
  // defence_pet_total counts below.
  json opponent = petSide(call, other["uid"], "champion_defence");
  player["info"] = placed(season, call.playerId());
  opponent["info"] = placed(season, other["uid"]);
  // The id is the clock in milliseconds, written as text: 12.5 seconds give "12500".
  const json battle = {{"battle_id", std::to_string(std::int64_t(now() * 1000))},
                       {"attack_uid", call.playerId()},
                       {"defence_uid", other["uid"]},
                       {"create_time", std::int64_t(now())},
                       {"attack_pet_total", player["pet_battle_list"].size()},
                       {"defence_pet_total", opponent["pet_defence_list"].size()}};
  call.player()["pet_champion"] = battle;
  // The round goes into the stored battle only, not into battle_data of the reply. startFight and
  // endFight compare it with the round of their own moment.
  call.player()["pet_champion"]["round"] = season.roundBegin();
  return {{"player", player}, {"opponent", opponent}, {"battle_data", battle}};
}

// Gives the stored battle itself, not a copy, so what callers write into it stays with the player.
// A missing entry reads as null and is refused.
json& petFightOf(Call& call) {
  json& battle = call.player()["pet_champion"];
  if (battle.is_null()) throw Refusal{-1, "there is no battle"};
  return battle;
}

json startFight(Call& call) {
  Season season = petSeasonOf(call);
  const json& battle = petFightOf(call);
  // The id catches a battle that a later prepare has replaced, the round one that was prepared
  // before the present round began.
  if (battle["battle_id"] != call.text("battle_id") || battle["round"] != season.roundBegin()) {
    throw Refusal{isOver, "this battle is over"};
  }
  season.needAttack();
  season.countAttack();
  // endFight accepts only a battle with this mark and takes it away again, so one start brings
  // coins once at most.
  petFightOf(call)["runs"] = true;
  keepLineUp(call, "champion_attack", call.asked.at("pet_attack_position"));
  return json::object();
}

json enterFight(Call& call) {
  petFightOf(call)["start_time"] = call.number("start_time");
  return json::object();
}

json uploadFight(Call& call) {
  json& records = call.player()["pet_battles"];
  const json replay = acceptReplay(call.asked.value("save_battle_log", json()));
  if (!replay.is_null()) {
    // The id is also the key, so a second upload for the same battle replaces the first. As it
    // counts milliseconds, keys of equal length sort by age, and the loop below, which takes from
    // the front, forgets the oldest.
    const std::string id = petFightOf(call)["battle_id"];
    const json& record = records[id] = {{"battle_id", id}, {"attack_uid", call.playerId()}};
    keepPart(call.server, record, "log", replay);
  }
  while (records.size() > keptRecords) forget(call.server, records, records.begin().key());
  return json::object();
}

json endFight(Call& call) {
  Season season = petSeasonOf(call);
  // A copy: the mark is cleared in the stored battle right after the check, while the rest is
  // still read from here.
  const json battle = petFightOf(call);
  if (!battle.value("runs", false)) throw Refusal{isOver, "this battle does not run"};
  petFightOf(call)["runs"] = false;
  const int all = battle["defence_pet_total"];
  const int star = std::clamp(call.number("star"), 0, 3);
  // The share of defenders beaten, from 0 to 100: 3 dead of 5 give 300 / 5 = 60. The clamp keeps a
  // reported number within the line-up, and the divisor of at least 1 makes an empty line-up give
  // 0 instead of a division by zero.
  const int rate = std::clamp(call.number("defence_pet_dead"), 0, all) * 100 / std::max(all, 1);
  const bool won = star > 0 && call.number("is_giveup") != 1;
  json fight = Season::fight(star, rate, call.number("left_time"), std::int64_t(now()));
  fight["battle_id"] = battle["battle_id"];
  // A battle that outlasted its round no longer counts for the season, but its coins are paid
  // below all the same.
  if (battle["round"] == season.roundBegin()) season.keep(fight);

  const int coins = won ? 20 : 5;
  earn(call.player(), "pet_coin", coins);
  const json own = placed(season, call.playerId()), other = placed(season, battle["defence_uid"]);
  return {{"winner", won ? own : other},
          {"loser", won ? other : own},
          {"score", fight["score"]},
          {"is_win", int(won)},
          {"obtain_pet_coin", coins}};
}

// Writes the same line-up as startFight does, only from another field of the request. Whichever
// comes last is what prepare shows next time.
json savePetAttack(Call& call) {
  keepLineUp(call, "champion_attack", call.asked.at("pet_battle_list"));
  return json::object();
}

json savePetDefence(Call& call) {
  keepLineUp(call, "champion_defence", call.asked.at("pet_battle_list"));
  return {{"msg", "Your defence is saved."}};
}

json buyFight(Call& call) { return petSeasonOf(call).buyAttack(); }

const Operations petChampionship{
    {"petchampion.getQualifierLeaderBoard", getPetBoard},
    {"petchampion.getLastLeaderBoard", getLastBest},
    {"petchampion.prepare", prepare},
    {"petchampion.start", startFight},
    {"petchampion.enter", enterFight},
    {"petchampion.cmdscall", uploadFight},
    {"petchampion.end", endFight},
    {"petchampion.buyChallenge", buyFight},
    {"petchampion.saveAttackList", savePetAttack},
    {"petchampion.saveDefenceList", savePetDefence},
};

}  // namespace
