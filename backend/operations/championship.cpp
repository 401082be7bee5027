// The championship of cities: attacks on the bases of the others in the bracket. The battles are
// kept as all others are; the season remembers how they went.
#include <httplib.h>

#include "backend/Peers.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Season.h"
#include "engine/store/Codecs.h"

namespace {

Season seasonOf(Call& call) { return Season(call, "players"); }

json getBoard(Call& call) { return seasonOf(call).board(); }

// The base is found by the player's uid, and the nickname is added here, so the entry passed in
// must hold both.
json baseOf(Call& call, const json& player) {
  json base = baseFor(call, player["uid"], forChampionship);
  base["nickname"] = player["nickname"];
  return base;
}

json visit(Call& call) { return baseOf(call, seasonOf(call).player(call.text("uid"))); }

// The opponent's base is the start of the reply and the fields of beginBattle are laid over it, so
// where both have a key, that of the battle stays.
json startGame(Call& call) {
  Season season = seasonOf(call);
  const json opponent = season.opponent();
  // Comes before beginBattle, so that no battle has begun if this throws. Starting does not count
  // an attack yet; enter does.
  season.needAttack();
  json reply = baseOf(call, opponent);
  reply.update(beginBattle(call, opponent["uid"]));
  // The stored battle learns its round, which enter and uploadGame later compare with the running
  // one. Both players are kept as the season shows them at the start.
  call.player()["battles"][reply["battle_id"].get<std::string>()].update(
      {{"round", season.roundBegin()},
       {"attack_player", season.player(call.playerId())},
       {"defence_player", opponent}});
  return reply;
}

// Gives the stored battle itself, so that what enter writes is kept. The check is needed because
// operator[] would add an empty battle for an unknown id.
json& gameOf(Call& call, const std::string& id) {
  json& battles = call.player()["battles"];
  if (!battles.contains(id)) throw Refusal{-1, "there is no battle " + id};
  return battles[id];
}

// Who has only looked at the base and gone again has not attacked.
void enter(Season& season, json& battle) {
  // The key "entered" marks a battle as counted, so further calls change nothing and one battle
  // costs one attack. A battle of another round is neither counted nor marked.
  if (battle.contains("entered") || battle["round"] != season.roundBegin()) return;
  season.countAttack();
  battle["entered"] = std::int64_t(now());
}

// The attack is counted before battle.saveBattleMap runs, whose reply is passed on. An unknown
// battle is refused before either.
json enterGame(Call& call) {
  Season season = seasonOf(call);
  enter(season, gameOf(call, call.text("battle_id")));
  return call.also("battle.saveBattleMap");
}

// Whole seconds since enter marked the battle. One that was never marked gives 0, as the default
// is the present time.
int secondsUsed(const json& battle) {
  const auto entered = battle.value("entered", std::int64_t(now()));
  return static_cast<int>(std::int64_t(now()) - entered);
}

// battle.cmdsCall runs first, so the stars and the log are read from the battle as that operation
// leaves it. Its reply is returned whether or not the fight still counts.
json uploadGame(Call& call) {
  const json reply = call.also("battle.cmdsCall");
  const std::string id = call.asked.at("saveBattleResult").at("battle_id");
  Season season = seasonOf(call);
  json& battle = gameOf(call, id);
  if (battle.value("round", 0) != season.roundBegin()) return reply;  // too late
  enter(season, battle);  // should the game not have told that it began
  // A battle without a log or a result counts as one with no damage.
  const json result = battle.value("log", json::object()).value("result", json::object());
  // What remains of BattleTime is part of the fight and does not fall below 0. If BattleTime were
  // 180, an upload 50 seconds after entering would leave 130, one after 200 seconds 0.
  json fight = Season::fight(battle["collect_star"], result.value("damageRatio", 0),
                             std::max(0, gameplay(call, "BattleTime") - secondsUsed(battle)),
                             std::int64_t(now()));
  fight["battle_id"] = id;
  season.keep(fight);
  return reply;
}

// No id is asked for: the last battle in the player's record is meant. The check must stay, since
// std::prev has nothing to step back to in an empty object.
json endGame(Call& call) {
  const json& battles = call.player()["battles"];
  if (!battles.is_object() || battles.empty()) throw Refusal{-1, "there was no battle"};
  return {{"time_used", secondsUsed(std::prev(battles.end()).value())}};
}

json buyGame(Call& call) { return seasonOf(call).buyAttack(); }

const Operations championship{
    {"championship.getPlayerScoreBoard", getBoard},
    {"map.getChampionMap", visit},
    {"championship.start", startGame},
    {"championship.enter", enterGame},
    {"championship.cmdsCall", uploadGame},
    {"championship.end", endGame},
    {"championship.buyChallenge", buyGame},
};

// The computer's players have not really fought. Their record sends titans into the base for as
// long as they need for what they are said to have destroyed; games show no more than the result.
json madeUp(Server& server, const std::string& base, const std::string& name, int star, int rate) {
  constexpr int titan = 211, begin = 60, wholeBattle = 3000;  // steps
  constexpr int border[] = {6470, 6205, 5809, 6733};          // places
  const json nothing = json::object();
  Call call(server, nothing);
  json units = json::array();
  // The 24 titans come 3 steps apart, from step 60 to step 129, and take the four places in turn,
  // so that six come at each.
  for (int i = 0; i < 24; ++i) {
    units.push_back({{"uid", 100001 + i},
                     {"oid", titan},
                     {"position", border[i % 4]},
                     {"level", 6},
                     {"friend", true},
                     {"time", begin + i * 3}});
  }
  // The end grows with the destruction: a rate of 50 gives 60 + 3000 * 50 / 100 = 1560. Only here
  // is the rate held within 1 and 100, so a rate of 0 still lasts until step 90. The result tells
  // the rate as it was given.
  const json log = {{"battle_rand_seed", 1},
                    {"battle_end_time", begin + wholeBattle * std::clamp(rate, 1, 100) / 100},
                    {"total_battle_time", gameplay(call, "BattleTime")},
                    {"replayVer", "100"},
                    {"playdata", units},
                    {"result", {{"star", star}, {"damageRatio", rate}}}};
  // A player on this server is shown with his present nickname, anybody else with the name from
  // the request.
  const json* const player = server.players.look(base);
  // Addresses do not name players.
  const json defender = player ? player->at("role").at("nickname") : json(name);
  return {{"map", {{"map", baseFor(call, base, forChampionship)["map"]}}},
          {"hero_list", json::array()},
          {"hero_list_attack", json::array()},
          {"banner_id", -1},
          {"defence_player", {{"nickname", defender}}},
          {"log", log}};
}

// One that games have uploaded.
json keptRecord(Server& server, const std::string& player, const std::string& battle) {
  const json* const owner = server.players.look(player);
  // Gives null if the player, the kind of battles or the battle itself is unknown.
  const auto kept = [&](const char* kind) {
    const json records = owner ? owner->value(kind, json()) : json();  // none before the first one
    return records.contains(battle) ? records[battle] : json();
  };
  // Battles for pets are searched only if no other battle has this id.
  const json record = kept("battles");
  return wholeRecord(server, record.is_null() ? kept("pet_battles") : record);
}

}  // namespace

// Games fetch records of championship battles as files.
void serveReplays(httplib::Server& web, Server& server) {
  // httplib answers on threads of its own, so the lock is held until the handler ends. The server
  // is captured by reference and must outlive web.
  web.Get("/replay", [&server](const httplib::Request& request, httplib::Response& reply) {
    const std::scoped_lock lock(server.mutex);
    const auto asked = [&](const char* name) { return request.get_param_value(name); };
    // A parameter that is absent reads as an empty text, of which atoi makes 0, as it does of text
    // that is no number.
    const auto number = [&](const char* name) { return std::atoi(asked(name).c_str()); };
    json record;
    try {
      // The parameter base decides: with it a record is made up, without it one is looked up by
      // player and battle.
      record = request.has_param("base")
                   ? madeUp(server, asked("base"), asked("name"), number("star"), number("rate"))
                   : keptRecord(server, asked("player"), asked("battle"));
    } catch (const Refusal& refusal) {
      Log::warning("there is no such record: {}", refusal.why);
    }
    // After a refusal the record is still null, and that becomes the 404.
    reply.status = record.is_null() ? 404 : 200;
    if (!record.is_null())
      reply.set_content(codec::compress(record.dump()), "application/octet-stream");
  });
}
