// Attacks between players, as the attacker's game tells them. Their records are kept with the
// attacker, by the id of the battle; the player who was attacked reads them there.
#include "backend/operations/Battles.h"
#include "backend/TableRows.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

static constexpr size_t kept = 20;  // of each attacker

json beginBattle(Call& call, const std::string& opponent) {
  json& battles = call.player()["battles"];
  const std::string id = std::to_string(std::int64_t(now() * 1000));  // sorts by time
  battles[id] = {{"battle_id", id},
                 {"attack_uid", call.playerId()},
                 {"defense_uid", opponent},
                 {"battle_time", std::int64_t(now())}};
  while (battles.size() > kept) battles.erase(battles.begin());
  const json points = {{"star_0", 0}, {"star_1", 5}, {"star_2", 10}, {"star_3", 15}};
  return {{"battle_id", id}, {"attack", points}, {"beattack", points}, {"attack_honor", points}};
}

bool hasAttacked(Call& call, const std::string& player) {
  return std::ranges::any_of(call.player()["battles"],
                             [&](const json& battle) { return battle["defense_uid"] == player; });
}

// One that the caller fights, by its id or else the last.
static json& battle(Call& call, const std::string& id = {}) {
  json& battles = call.player()["battles"];
  if (!battles.is_object() || battles.empty()) throw Refusal{-1, "there is no battle"};
  if (id.empty()) return std::prev(battles.end()).value();
  if (!battles.contains(id)) throw Refusal{-1, "there is no battle " + id};
  return battles[id];
}

static json& battleOf(Call& call) { return battle(call, call.text("battle_id")); }

// The player whom the caller attacks; none for computer players.
static json* attacked(Call& call) { return call.server.players.find(battle(call)["defense_uid"]); }

static void copy(const json& from, json& to, std::initializer_list<const char*> names) {
  for (const char* name : names) {
    if (from.contains(name)) to[name] = from[name];
  }
}

static json saveMap(Call& call) {
  json& record = battleOf(call);
  copy(call.asked, record, {"gold", "food", "banner_id"});
  const json defender = opponentOf(call, record["defense_uid"]);
  record["map"] = {{"map", listOf(defender.at("map"))}};
  record["hero_list"] = defender.value("hero_list", json::array());
  record["hero_list_attack"] = call.player()["role"].value("hero_list", json::array());
  return json::object();
}

static void keepResult(json& record, const json& result) {
  copy(result, record,
       {"src_loot_gold", "return_gold", "protected_gold", "loot_gold", "loot_oil", "achieve_point",
        "is_world_battle", "own_server_id", "opp_server_Id", "attack_spend"});
}

static void keepLog(json& record, json log) {
  for (const char* const name : {"api_name", "u", "t"}) log.erase(name);
  record["log"] = std::move(log);
}

static json saveResult(Call& call) {
  keepResult(battleOf(call), call.asked);
  return json::object();
}

static json saveStars(Call& call) {
  battle(call)["collect_star"] = call.number("star");
  return json::object();
}

static json saveLog(Call& call) {
  keepLog(battleOf(call), call.asked);
  return json::object();
}

// What the attack has changed in the state of the player who is attacked.
static json saveDefender(Call& call) {
  if (call.text("uid") != battle(call)["defense_uid"])
    throw Refusal{-1, "this player is not attacked"};
  if (json* const defender = attacked(call)) keepRole(*defender, call.asked);
  return json::object();
}

// All of it at once, several times in a battle.
static json upload(Call& call) {
  const json result = call.asked.value("saveBattleResult", json::object());
  json& record = battle(call, result.value("battle_id", ""));
  keepResult(record, result);
  if (call.asked.contains("saveBattleLog")) keepLog(record, call.asked["saveBattleLog"]);
  if (call.asked.contains("beAttackedShield"))
    record["collect_star"] = call.asked["beAttackedShield"].value("star", 0);
  if (json* const defender = call.server.players.find(record["defense_uid"])) {
    keepRole(*defender, call.asked.value("setRoleVar", json::object()));
    keepBuildings(*defender, call.asked.value("setAndDeleteBuildDatas", json::object()));
    if (call.asked.contains("tombstone")) (*defender)["tombstone"] = call.asked["tombstone"];
  }
  return json::object();
}

static json end(Call& call) {
  call.playerId();
  return json::object();
}

static json changeShield(Call& call) {
  const std::string id = call.text("uid");
  if (id == call.playerId()) {
    call.player()["role"]["shield_end_time"] = call.number("timestamp");
  } else if (id != battle(call)["defense_uid"]) {
    throw Refusal{-1, "this player is not attacked"};
  } else if (json* const defender = attacked(call)) {
    (*defender)["role"]["shield_end_time"] = call.number("timestamp");
  }
  return json::object();
}

// The attacks on the caller that came to a result, by battle.
static std::map<std::string, json*> attacksOn(Call& call) {
  std::map<std::string, json*> attacks;
  const std::string& defender = call.playerId();
  for (const std::string& id : call.server.players.ids()) {
    json& attacker = *call.server.players.find(id);
    if (!attacker.contains("battles")) continue;
    for (auto& [battle, record] : attacker["battles"].items()) {
      if (record["defense_uid"] == defender && record.contains("loot_gold"))
        attacks[battle] = &record;
    }
  }
  return attacks;
}

static const json& roleOf(Call& call, const json& uid) {
  return (*call.server.players.find(uid))["role"];
}

// Those since the last time.
static json getFastLog(Call& call) {
  json rows = json::array();
  for (const auto& [id, attack] : attacksOn(call)) {
    if (attack->contains("told")) continue;
    (*attack)["told"] = true;
    const json& attacker = roleOf(call, (*attack)["attack_uid"]);
    rows.push_back({{"nickname", attacker["nickname"]},
                    {"exp", attacker["exp"]},
                    {"achieve_point", attack->value("achieve_point", 0)},
                    {"timestamp", (*attack)["battle_time"]},
                    {"is_world_battle", attack->value("is_world_battle", 0)}});
  }
  return {{"ret", true}, {"data", rows}};
}

static json getIds(Call& call) {
  json ids = json::array();
  for (const auto& [id, attack] : attacksOn(call)) ids.push_back({{"id", id}});
  return {{"ret", true}, {"ids", ids}};
}

static json getResults(Call& call) {
  json rows = json::object();
  const auto attacks = attacksOn(call);
  for (const json& id : call.asked.at("battle_ids")) {
    const auto attack = attacks.find(id);
    if (attack == attacks.end()) continue;
    json row = *attack->second;
    const json& attacker = roleOf(call, row["attack_uid"]);
    row.update({{"nickname", attacker["nickname"]},
                {"exp", attacker["exp"]},
                {"attack_achieve_point", attacker["achieve_point"]},
                {"union_id", "-1"},
                {"is_revenged", row.value("is_revenged", false)},
                {"is_replay_available", int(row.contains("log"))}});
    for (const char* const name : {"log", "map", "hero_list", "hero_list_attack"}) row.erase(name);
    rows[id.get<std::string>()] = std::move(row);
  }
  return {{"ret", true}, {"data", rows}};
}

static json getLog(Call& call) {
  const std::string id = call.text("battle_id");
  const auto attacks = attacksOn(call);
  const auto attack = attacks.find(id);
  const json& record = attack == attacks.end() ? battle(call, id) : *attack->second;
  if (!record.contains("log")) throw Refusal{-1, "this battle has no record"};
  return record;
}

static json revenge(Call& call) {
  const std::string id = call.text("appoint_uid");
  const json* const target = call.server.players.find(id);
  if (!target) throw Refusal{-1, "there is no player " + id};
  const auto refused = [](const char* status) -> json {
    return {{"ret", false}, {"data", {{"status", status}}}};
  };
  if (call.server.isPlaying(id)) return refused("online");
  if (target->at("role").value("shield_end_time", 0) > now()) return refused("onshield");
  const auto attacks = attacksOn(call);
  const auto attack = attacks.find(call.text("battle_id"));
  if (attack != attacks.end()) (*attack->second)["is_revenged"] = true;
  return {{"ret", true}, {"data", beginBattle(call, id)}};
}

// A player of the leaderboard is attacked for gems, more for each time.
static json challenge(Call& call) {
  enum { InBattle = -2, NoMoney = -4, OutOfChallenges = -7 };
  const std::string id = call.text("challenge_uid");
  json& vip = call.player()["vip"];
  const int made = vip.value("challenge_times", 0);
  const json prices = tableRows(call.server.sample("tables/cnf_challenge_gems.json"));
  const auto price = std::ranges::find_if(
      prices, [&](const json& row) { return row.value("times", 0) == made + 1; });
  if (price == prices.end() || made >= vip.value("total_challenge_times", 0))
    throw Refusal{OutOfChallenges, "no challenges are left"};
  if (id == call.playerId()) throw Refusal{-1, "players cannot challenge themselves"};
  opponentOf(call, id);
  if (call.server.isPlaying(id)) throw Refusal{InBattle, "the player is in the game"};
  if (call.player()["role"].value("gem", 0) < price->value("gem", 0))
    throw Refusal{NoMoney, "too few gems"};
  pay(call.player(), "gem", price->value("gem", 0));
  vip["challenge_times"] = made + 1;
  json battle = beginBattle(call, id);
  for (const char* const points : {"attack", "beattack", "attack_honor"}) {
    json byStars = json::array();
    for (const json& value : battle[points]) byStars.push_back(value);
    battle[points] = byStars;
  }
  battle["opponent_id"] = id;
  return {{"data", battle}, {"res", resources(call.player())}, {"challenge_times", made + 1}};
}

static json saveChallenge(Call& call) {
  json& record = battle(call);
  if (call.text("uid") != record["defense_uid"]) throw Refusal{-1, "this player is not attacked"};
  keepResult(record, call.asked.value("result", json::object()));
  keepLog(record, call.asked.value("replay", json::object()));
  record["collect_star"] = call.number("star");
  return json::object();
}

static json getChallenges(Call& call) {
  const int made = call.player()["vip"].value("challenge_times", 0);
  return {{"pvpCount", made}, {"buyCount", made}};
}

static const Operations battles{
    {"battle.saveBattleMap", saveMap},
    {"battle.saveBattleResult", saveResult},
    {"battle.beAttackedShield", saveStars},
    {"battle.saveBattleLog", saveLog},
    {"battle.cmdsCall", upload},
    {"battle.endBattle", end},
    {"battle.revenge", revenge},
    {"battle.getFastBattleLog", getFastLog},
    {"battle.getBattleIds", getIds},
    {"battle.getBattleResult", getResults},
    {"battle.getBattleLog", getLog},
    {"api.setRoleVar", saveDefender},
    {"api.changeShield", changeShield},
    {"challenge.challenge", challenge},
    {"challenge.saveBattleMap", saveMap},
    {"challenge.cmdCalls", saveChallenge},
    {"challenge.endBattle", end},
    {"challenge.info", getChallenges},
};
