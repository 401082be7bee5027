// Attacks between players, as the attacker's game tells them. Their records are kept with the
// attacker, by the id of the battle; the player who was attacked reads them there. battles.json has
// what the stars are worth.
#include "backend/operations/Battles.h"
#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Items.h"
#include "backend/operations/Ladder.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Shields.h"
#include "engine/store/Files.h"

// What only a replay needs is large. It lies in files of its own: the city as it was, and the log.
static constexpr const char* replayParts[] = {"city", "log"};

// The path is made of the attacker, the battle and the part, so a record needs attack_uid and
// battle_id before anything can be written for it. Players have separate files even when their
// battles share an id.
static std::string fileOf(const Server& server, const json& record, const char* part) {
  return fmt::format("{}/battles/{}-{}-{}.json", server.data,
                     record["attack_uid"].get<std::string>(),
                     record["battle_id"].get<std::string>(), part);
}

// Writes one part over whatever was there. A failed write throws, so the caller stops instead of
// going on as if the replay had been kept.
void keepPart(const Server& server, const json& record, const char* part, const json& content) {
  // Text from the game may hold bytes that are not valid UTF-8. With replace they turn into a
  // substitute character; the default handler would throw here.
  const std::string text = content.dump(-1, ' ', false, json::error_handler_t::replace);
  if (!Files::writePrivate(fileOf(server, record, part), text))
    throw std::runtime_error("a battle cannot be kept");
}

// Battles of pets once held all of it themselves.
static bool hasFiles(const json& record) { return record.contains("battle_id"); }

// Works on a copy, so the large parts never get into the player's own data. Each file holds an
// object whose keys are laid over the record: the log file's "log" takes the place of the short
// one with result and has_replay. A part without a file is passed over.
json wholeRecord(const Server& server, json record) {
  if (!hasFiles(record)) return record;
  for (const char* const part : replayParts) {
    if (const auto text = Files::read(fileOf(server, record, part)))
      record.update(json::parse(*text));
  }
  return record;
}

// The files go first, because their names are made from the record that is erased at the end.
void forget(const Server& server, json& battles, const std::string& id) {
  for (const char* const part : replayParts) {
    if (hasFiles(battles[id])) Files::remove(fileOf(server, battles[id], part));
  }
  battles.erase(id);
}

// Others may still ask for it: both sides of a war, or who was attacked. He can look back for some
// days after he has heard of it, and take revenge.
static bool isAwaited(Call& call, const json& record, const std::set<int>& wars) {
  // A record of a war stays as long as that war is among the caller's. Any other needs loot_gold
  // and a defender who is a stored player. Until getFastLog sets "told" it is awaited at any age;
  // after that only for three days from battle_time, so one that was told and is four days old may
  // go.
  constexpr int remembered = 3 * 86400;
  if (record.contains("war")) return wars.contains(record["war"]);
  return record.contains("loot_gold") && call.server.players.look(record["defense_uid"]) &&
         (!record.contains("told") || record["battle_time"] > now() - remembered);
}

// The last ones stay, and those that are awaited.
static void forgetOld(Call& call, json& battles) {
  // Goes from the newest to the oldest. Awaited records do not use up the 20 places: of 30 records
  // with 5 awaited, the 25 others are counted and the oldest 5 of them go. Beyond the 100th
  // newest, awaited ones go as well.
  constexpr int last = 20, most = 100;
  // With 20 records or fewer neither limit can be passed, so the wars need not be looked up.
  if (battles.size() <= last) return;
  const std::set<int> wars = warsOf(call, call.playerId());
  std::vector<std::string> old;
  int seen = 0, others = 0;
  for (auto battle = battles.rbegin(); battle != battles.rend(); ++battle) {
    const bool isAnOther = !isAwaited(call, *battle, wars);
    others += isAnOther;
    if (++seen > most || (isAnOther && others > last)) old.push_back(battle.key());
  }
  // Erasing waits until the walk is over, since removing entries during it would disturb the
  // iterator.
  for (const std::string& id : old) forget(call.server, battles, id);
}

// Cities that were only looked at leave no record.
static bool wasFought(const json& record) {
  // One of these three is enough, and they arrive with different calls. A battle that got no
  // further than looking at the city has none.
  return record.contains("collect_star") || record.contains("loot_gold") || record.contains("log");
}

// Opens a record for the caller and answers with its id and the points for each star. Whatever
// asks for the last battle from now on gets this one, until the next begins.
json beginBattle(Call& call, const std::string& opponent) {
  json& battles = call.player()["battles"];
  // Has to come before the new record is put in, for then the last one would be the new one. An
  // absent list counts as empty.
  if (!battles.empty() && !wasFought(std::prev(battles.end()).value()))
    forget(call.server, battles, std::prev(battles.end()).key());
  // Milliseconds since the epoch have 13 digits now and for a long time to come, so comparing the
  // keys as text gives the order of time. battle(), victory() and attackedBy() all take the
  // greatest key for the latest battle.
  const std::string id = std::to_string(std::int64_t(now() * 1000));  // sorts by time
  battles[id] = {{"battle_id", id},
                 {"attack_uid", call.playerId()},
                 {"defense_uid", opponent},
                 {"battle_time", std::int64_t(now())}};
  // Comes after the insertion, so the new record is counted too. It is the newest and therefore
  // never among those dropped.
  forgetOld(call, battles);
  json reply = {{"battle_id", id}};
  const json points = call.server.sample("battles.json")["points"];
  // The lists of the table become objects by name: a list [a, b, c, d] under "attack" is sent as
  // star_0 to star_3 under "attack".
  for (const auto& [side, byStars] : points.items()) {
    for (int star = 0; star < std::ssize(byStars); ++star)
      reply[side][fmt::format("star_{}", star)] = byStars[star];
  }
  return reply;
}

// The constants are kept as text, so the number has to be parsed; it starts from 0.
int gameplay(Call& call, std::string_view key) {
  int number = 0;
  text::parse(constantOf(call.server, key), number);
  return number;
}

// Begins the battle and tells the server that the defender is under attack. attackedBy() relies on
// that entry: without it no losses, shields or points reach the defender. The computer's cities
// get no entry.
json beginAttack(Call& call, const std::string& opponent) {
  json reply = beginBattle(call, opponent);
  constexpr int late = 20;  // seconds until the last upload is here
  // An attack that the caller left open ends here, before the new one is entered.
  call.server.endAttack(call.playerId());
  if (!isComputer(opponent)) {
    // The attack lasts for the time to look, the time to fight and 20 seconds more. With 30 and
    // 180 seconds in the constants that would be 230.
    call.server.beginAttack(call.playerId(), opponent,
                            gameplay(call, "BattleViewTime") + gameplay(call, "BattleTime") + late);
  }
  // Level 0 stands for no place on the ladder and gets no award, even if the table had a row for
  // it.
  const int level = ladderOf(ladderLevels(call), call.player());
  for (const json& row : tableRows(call.server.sample("ladders.json"))) {
    if (row["level"] != level || level == 0) continue;
    const json award = {{"gold", row["bouns_att_gold"]}, {"oil", row["bouns_att_food"]}};
    // The award is fixed in the record now. payForVictory() reads it from there, so a change of
    // level during the battle does not alter it.
    call.player()["battles"][reply["battle_id"].get<std::string>()]["award"] = award;
    reply.update({{"extra_award", award}, {"star_rates", {0, 100, 100, 100}}, {"ladder", level}});
  }
  return reply;
}

// One that the caller fights, by its id or else the last.
static json& battle(Call& call, const std::string& id = {}) {
  // Returns a reference into the player's data, so changes to it are kept. It must not be used
  // after the record has been erased. With no battle at all, or an unknown id, the call is refused
  // rather than a record made up.
  json& battles = call.player()["battles"];
  if (!battles.is_object() || battles.empty()) throw Refusal{-1, "there is no battle"};
  if (id.empty()) return std::prev(battles.end()).value();
  if (!battles.contains(id)) throw Refusal{-1, "there is no battle " + id};
  return battles[id];
}

// For calls that name their battle. When the id is empty, the last battle is meant.
static json& battleOf(Call& call) { return battle(call, call.text("battle_id")); }

// What strengthens a side, as it is now: a replay fights the same battle only with all of it.
static void keepSide(json& record, const json& role, const json& equipment, bool attacks) {
  // The same value is kept under one of two names, depending on the side. Null values are left
  // out, so a missing key in the replay means that the side had nothing of the kind.
  const auto keep = [&](const char* attack, const char* defence, const json& value) {
    if (!value.is_null()) record[attacks ? attack : defence] = value;
  };
  const auto part = [&](const char* name) { return role.value(name, json()); };
  // Heroes fall back to an empty list instead of null, so this key is there for each side even
  // without heroes.
  keep("hero_list_attack", "hero_list", role.value("hero_list", json::array()));
  keep("map_extra_attack", "map_extra_defence", part("map_extra"));
  keep("player_extra_attack", "player_extra_defence", part("player_extra"));
  keep("attack_smithing_item_list", "defense_smithing_item_list", part("smithing_item_list"));
  // What equipment holds is named opponent_ for both sides, also when it is the attacker's own.
  keep("blessing_attack", "blessing_defence", equipment.value("opponent_bless", json()));
  keep("pet_attack", "pet_defence", equipment.value("opponent_pets", json()));
  keep("skin_attack", "skin_defence", equipment.value("opponent_skins", json()));
}

// Blessings count in battles of players whose town center is high enough for them.
static bool hasBlessings(Call& call) {
  // A player without a town level counts as level 1. If the table has no such row, the required
  // level stays 0 and blessings count for such a player too.
  int required = 0;
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_game_settings.json"))) {
    if (row["key"] == "blessing_required_town_lv")
      text::parse(row["val"].get<std::string>(), required);
  }
  return call.player()["role"].value("town", 1) >= required;
}

// Battles of pets ask for this, too. They leave no record, and the last battle keeps its own city.
static json saveMap(Call& call) {
  // Without this check battleOf() would refuse the call when the player has never fought.
  if (call.player()["battles"].empty()) return json::object();
  json& record = battleOf(call);
  // Only the first call for a battle stores the city. A later one would find it already damaged,
  // and the replay would start from the wrong state.
  if (Files::read(fileOf(call.server, record, "city"))) return json::object();
  record.update(accept(accepted::loot, call.asked));
  const std::string id = record["defense_uid"];
  // The kind of battle decides which base was fought: the one for the war, the one for the
  // championship round, or the player's usual city. A record with "war" is treated as war even if
  // it has a round.
  const json defender = record.contains("war")     ? baseFor(call, id, forWar)
                        : record.contains("round") ? baseFor(call, id, forChampionship)
                                                   : opponentOf(call, id);
  json city = {{"map", {{"map", listOf(defender.at("map"))}}},
               {"group_id", defender.value("group_id", 0)}};
  // The defender's entry serves as role and equipment at once, while the attacker's two come from
  // separate functions. Both sides go into one object, which works because their keys differ.
  keepSide(city, defender, defender, false);
  keepSide(city, armed(call.player()), equipmentOf(call.player()), true);
  // The caller's town level decides for both sides, so the replay never has blessings on one side
  // only.
  if (!hasBlessings(call)) {
    city.erase("blessing_attack");
    city.erase("blessing_defence");
  }
  keepPart(call.server, record, "city", city);
  return json::object();
}

// It is taken once the player has seen whom he avenges himself on.
static void markRevenge(Call& call, const json& record) {
  if (!record.contains("revenge_for")) return;
  // The one attacked now is the former attacker, and the record of the former battle lies with
  // him. If it has been forgotten since, nothing is marked, and the check keeps [] from creating
  // an empty one.
  json* const attacker = call.server.players.find(record["defense_uid"]);
  const std::string id = record["revenge_for"];
  if (attacker && attacker->value("battles", json::object()).contains(id))
    (*attacker)["battles"][id]["is_revenged"] = true;
}

// Splits the log: the outcome and a flag stay in the record, the replay goes to its file. The log
// is taken by value because it is cut down and then moved from.
static void keepLog(Call& call, json& record, json log) {
  // These belong to the call itself and not to the battle.
  for (const char* const name : {"api_name", "u", "t"}) log.erase(name);
  record["log"]["result"] = accept(accepted::outcome, log.value("result", json::object()));
  const json replay = acceptReplay(std::move(log));
  // Must be set even when there is no replay, since canBeWatched() takes a missing flag for true.
  record["log"]["has_replay"] = !replay.is_null();
  if (!replay.is_null()) keepPart(call.server, record, "log", {{"log", replay}});
}

// Logs without the flag count as watchable; only an explicit false rules a replay out.
static bool canBeWatched(const json& record) {
  return record.contains("log") && record["log"].value("has_replay", true);
}

// Looks among the player's battles and then among those of pets. A battle of pets needs only to
// exist, as no flag is checked for it.
bool hasReplay(const Server& server, const std::string& player, const std::string& battle) {
  const json* const owner = server.players.look(player);
  if (!owner) return false;
  const auto battles = owner->find("battles"), ofPets = owner->find("pet_battles");
  return (battles != owner->end() && battles->contains(battle) &&
          canBeWatched(battles->at(battle))) ||
         (ofPets != owner->end() && ofPets->contains(battle));
}

static json saveResult(Call& call) {
  battleOf(call).update(accept(accepted::result, call.asked));
  return json::object();
}

// Uses the counter once there is one. Counting the records is only the start for players without
// it, because old records are forgotten and the number would shrink with them.
int victoriesOf(const json& player) {
  if (player.contains("victories")) return player["victories"];
  // Once nobody counted them.
  const auto battles = player.find("battles");
  const auto won = [](const json& battle) { return battle.value("collect_star", 0) > 0; };
  return battles == player.end() ? 0 : static_cast<int>(std::ranges::count_if(*battles, won));
}

// Who has lost stars is left in peace for a while.
static void keepStars(Call& call, json& record, int told) {
  // The game may tell the stars again as they grow. Only the step from none to some adds a
  // victory, so reports of 1, 2 and 3 stars in one battle make one.
  const int stars = std::clamp(told, 0, 3);
  // Must precede the writing of collect_star. For a player without a counter and with 4 won
  // battles this gives 4 + 1 = 5; written first, the record would be among those counted and the
  // result would be 6.
  if (stars > 0 && record.value("collect_star", 0) == 0)
    call.player()["victories"] = victoriesOf(call.player()) + 1;
  record["collect_star"] = stars;
  // There is a defender only while this attack is running and he is a stored player, so late
  // reports still set the stars but give no shield.
  if (json* const defender = attackedBy(call, record); defender && stars > 0)
    shield(call, *defender, stars);
}

static json saveStars(Call& call) {
  keepStars(call, battle(call), call.number("star"));
  return json::object();
}

// Also works for an earlier battle, if the call names it.
static json saveLog(Call& call) {
  keepLog(call, battleOf(call), call.asked);
  return json::object();
}

// Puts a single report into the form of upload(), with the part's name as key, so that
// takeLosses() handles both alike. Parts that are absent change nothing.
static json saveLosses(Call& call, const char* part) {
  json& record = battle(call);
  // These calls name the player and not the battle, so the uid has to fit the last battle.
  if (record["defense_uid"] != call.text("uid")) throw Refusal{-1, "this player is not attacked"};
  takeLosses(call, record, {{part, call.asked}});
  return json::object();
}

static json saveDefender(Call& call) { return saveLosses(call, "setRoleVar"); }

// setBuildings() comes here when the buildings sent are those of another player.
json saveDamage(Call& call) { return saveLosses(call, "setAndDeleteBuildDatas"); }

// Where the game leaves points to the server. It tells of a battle several times; what has changed
// since the last one counts.
static void count(json* player, const char* points, json& record, const char* side, int worth) {
  // "counted" remembers what this battle has already changed, and it is taken off before the new
  // worth is added. With 100 points and a worth of -8 the player has 92 and counted is -8. If -20
  // is told later, 92 + 8 gives 100 again, then 80, and counted is -20.
  if (!player) return;
  json& counted = record["counted"][std::string(points) + side];
  json& owned = (*player)["role"][points];
  const int before = counted.is_null() ? 0 : counted.get<int>();
  const int without = (owned.is_null() ? 0 : owned.get<int>()) - before;
  owned = std::max(0, without + worth);
  // Keeps the real change and not the worth: someone with 5 points who should lose 8 goes to 0 and
  // -5 is counted. Otherwise the next report would give him back 3 too many.
  counted = owned.get<int>() - without;  // nobody has fewer than none
}

// Both sides win and lose points only while the attack runs; the computer's cities wait for none.
static bool isFought(Call& call, const json& record) {
  // A defender who is not among the stored players is taken for the computer's.
  return attackedBy(call, record) || !call.server.players.look(record["defense_uid"]);
}

// Counts for both sides at once. Against the computer attackedBy() gives null, and count() then
// leaves the second side out.
static void countPoints(Call& call, json& record, int stars, const char* points) {
  if (!isFought(call, record)) return;
  const json worth = call.server.sample("battles.json")["points"];
  const int place = std::clamp(stars, 0, 3);
  count(&call.player(), points, record, "attack", worth["attack"][place]);
  count(attackedBy(call, record), points, record, "beattack", worth["beattack"][place]);
}

// All of it at once, several times in a battle.
static json upload(Call& call) {
  // Brings together what the separate calls do, for the battle named in the result or else the
  // last one. Each part may be missing.
  const json result = call.asked.value("saveBattleResult", json::object());
  json& record = battle(call, result.value("battle_id", ""));
  record.update(accept(accepted::result, result));
  if (call.asked.contains("saveBattleLog")) keepLog(call, record, call.asked["saveBattleLog"]);
  takeLosses(call, record, call.asked);  // before a shield counts as a new one
  if (call.asked.contains("beAttackedShield")) {
    const int stars = call.asked["beAttackedShield"].value("star", 0);
    keepStars(call, record, stars);
    if (record.value("is_world_battle", 0) == 1) {
      const json honor = call.server.sample("battles.json")["points"]["attack_honor"];
      countPoints(call, record, stars, "w_achieve_point");
      // Honor goes to the attacker alone; the defender loses none.
      if (isFought(call, record))
        count(&call.player(), "w_honor", record, "attack", honor[std::clamp(stars, 0, 3)]);
    } else {  // the attacker's game tells his own
      const json worth = call.server.sample("battles.json")["points"]["beattack"];
      count(attackedBy(call, record), "achieve_point", record, "beattack",
            worth[std::clamp(stars, 0, 3)]);
    }
  }
  return json::object();
}

// The last battle, when it was a victory over who is named and nobody was rewarded for it yet.
static json* victory(Call& call) {
  // Finds the battle to be rewarded and marks it in the same step, so that a repeated end of the
  // battle gets null and pays nothing.
  json& battles = call.player()["battles"];
  if (!battles.is_object() || battles.empty()) return nullptr;
  json& record = std::prev(battles.end()).value();
  const bool won = record.value("collect_star", 0) > 0;
  if (!won || record.contains("rewarded") || record["defense_uid"] != call.text("uid"))
    return nullptr;
  record["rewarded"] = true;
  return &record;
}

// The ladder's award, and the chest when there was one.
static void payForVictory(Call& call, const json& record) {
  const json award = record.value("award", json::object());
  // The list has an entry for each number of stars, and more stars than entries take the last one.
  // With [0, 50] and 3 stars the index is min(3, 1) = 1, so 50 is added to gold and to oil each.
  // Without a chest the list is [0] and adds nothing.
  const json chest = record.value("chest", json::array({0}));
  const std::size_t stars = std::min(record["collect_star"].get<std::size_t>(), chest.size() - 1);
  for (const char* const resource : {"gold", "oil"}) {
    earn(call.player(), resource, award.value(resource, 0) + chest[stars].get<int>());
  }
}

// One for each star, all of the same hero.
static json findSouls(Call& call, int stars) {
  // One throw picks the row, and all the stars go into that one kind. With 2 stars the player gets
  // 2 of the same soul, and add_stack tells the game so.
  const json souls = tableRows(call.server.sample("tables/cnf_item_hero_soul.json"));
  const json& soul = souls.at(dice(static_cast<int>(souls.size())));
  json found = addOrSend(call, soul["item_code"], stars);
  for (json& own : found) own["add_stack"] = stars;
  return found;
}

// Who was attacked by the caller and has lost no star has held off the attack.
static void countDefence(Call& call) {
  json& battles = call.player()["battles"];
  // battle() would refuse a player without battles, and the end of a battle should go through
  // without one.
  if (!battles.is_object() || battles.empty()) return;
  json& record = battle(call);
  json* const defender = attackedBy(call, record);
  // The default of -1 separates a battle whose stars were never told from one that ended with 0.
  // Only the latter counts as held, and "held" lets it count once.
  if (!defender || record.value("collect_star", -1) != 0 || record.contains("held")) return;
  record["held"] = true;
  (*defender)["defences_held"] = defender->value("defences_held", 0) + 1;
}

// The defence must be counted before the server ends the attack, because attackedBy() finds the
// defender only while it runs.
static json endAttack(Call& call) {
  countDefence(call);
  call.server.endAttack(call.playerId());
  const json* const record = victory(call);
  // A victory in a war is marked as rewarded by victory(), too, but pays nothing here.
  if (!record || record->contains("war")) return json::object();
  payForVictory(call, *record);
  return {{"hero_soul_list", findSouls(call, std::min(record->at("collect_star").get<int>(), 3))}};
}

// As long as the price is in the record, the opponent has not been met and the challenge can be
// undone. Gems and the attempt are returned and the price is erased, so a second call returns
// nothing more.
json giveBackChallenge(Call& call) {
  json& battles = call.player()["battles"];
  if (battles.empty() || !battle(call).contains("price")) return json::object();
  earn(call.player(), "gem", battle(call)["price"]);
  giveBack(call, call.player(), Count::PlayerChallenges);
  battle(call).erase("price");
  return {{"res", resources(call.player())},
          {"challenge_times", made(call, call.player(), Count::PlayerChallenges)}};
}

// The point of no return: the price goes, so it can no longer be given back, and a revenge counts
// as taken. Nothing happens if the last battle is against somebody else.
void meetOpponent(Call& call, const std::string& id) {
  json& battles = call.player()["battles"];
  if (battles.empty() || battle(call)["defense_uid"] != id) return;
  json& record = battle(call);
  record.erase("price");
  markRevenge(call, record);
  // The troops are noted as they are now. takeCastleTroops() takes away only what is missing from
  // these, and nothing at all without this list.
  if (const json* const defender = call.server.players.look(id))
    record["castle_seen"] = defender->at("role").value("castle_soldiers", json::array());
}

// Same order as in endAttack(), but without souls. The price comes back only if the opponent was
// never met.
static json endChallenge(Call& call) {
  countDefence(call);
  call.server.endAttack(call.playerId());
  if (const json* const record = victory(call)) payForVictory(call, *record);
  return giveBackChallenge(call);
}

// The attacks on the caller that came to a result, by battle.
static std::map<std::string, json*> attacksOn(Call& call) {
  // Gathers them from the records of all players, since nothing is kept with the defender. The map
  // is sorted by battle id and so by time. Its pointers lead into the attackers' data, so no
  // record may be erased while they are in use.
  std::map<std::string, json*> attacks;
  const std::string& defender = call.playerId();
  for (const std::string& id : call.server.players.ids()) {
    const json& known = *call.server.players.look(id);
    const auto isOnCaller = [&](const json& one) { return one["defense_uid"] == defender; };
    // Players are only read at first; the writable entry is fetched just for those who have fought
    // the caller.
    if (!known.contains("battles") || std::ranges::none_of(known["battles"], isOnCaller)) continue;
    json& attacker = *call.server.players.find(id);
    for (auto& [battle, record] : attacker["battles"].items()) {
      // Without loot_gold the battle has not come to a result yet. Those of wars are left out here
      // and reached through battleOfWar().
      if (record["defense_uid"] == defender && record.contains("loot_gold") &&
          !record.contains("war"))
        attacks[battle] = &record;
    }
  }
  return attacks;
}

// The uid must belong to a stored player. Those passed here come from records that were found with
// one.
static const json& roleOf(Call& call, const json& uid) {
  return (*call.server.players.look(uid))["role"];
}

// What the attack has done to the defender's points: nobody loses more than he has.
static int pointsOf(const json& attack) {
  // The key is the one that count() builds from the points' name and the side. Where nothing was
  // counted, the record's own achieve_point is given.
  const bool world = attack.value("is_world_battle", 0) == 1;
  return attack.value("counted", json::object())
      .value(world ? "w_achieve_pointbeattack" : "achieve_pointbeattack",
             attack.value("achieve_point", 0));
}

// Those since the last time, the newest first: the window has room for a few.
static json getFastLog(Call& call) {
  json rows = json::array();
  const auto attacks = attacksOn(call);
  for (const auto& [id, attack] : std::views::reverse(attacks)) {
    // The mark is set in the attacker's record, so each attack is listed here once. It also starts
    // the limit of days in isAwaited().
    if (attack->contains("told")) continue;
    (*attack)["told"] = true;
    const json& attacker = roleOf(call, (*attack)["attack_uid"]);
    rows.push_back({{"nickname", attacker["nickname"]},
                    {"exp", attacker["exp"]},
                    {"achieve_point", pointsOf(*attack)},
                    {"timestamp", (*attack)["battle_time"]},
                    {"is_world_battle", attack->value("is_world_battle", 0)}});
  }
  return {{"ret", true}, {"data", rows}};
}

// Lists them from the oldest to the newest, including those that were told before.
static json getIds(Call& call) {
  json ids = json::array();
  for (const auto& [id, attack] : attacksOn(call)) ids.push_back({{"id", id}});
  return {{"ret", true}, {"ids", ids}};
}

static json getResults(Call& call) {
  json rows = json::object();
  const auto attacks = attacksOn(call);
  // Ids that are not an attack on the caller are passed over without an error, so the answer may
  // have fewer rows than were asked for.
  for (const json& id : call.asked.at("battle_ids")) {
    const auto attack = attacks.find(id);
    if (attack == attacks.end()) continue;
    // A copy, so that what is added for the window does not end up in the attacker's record.
    json row = *attack->second;
    const json& attacker = roleOf(call, row["attack_uid"]);
    const json alliance = attacker.value("union", json::object());
    const std::string allianceId = alliance.value("union_id", "");
    const char* const points =
        row.value("is_world_battle", 0) == 1 ? "w_achieve_point" : "achieve_point";
    row.update({{"nickname", attacker["nickname"]},
                {"exp", attacker["exp"]},
                {"achieve_point", pointsOf(*attack->second)},
                {"attack_achieve_point", attacker.value(points, 0)},
                {"union_id", allianceId.empty() ? "-1" : allianceId},
                {"name", alliance.value("name", "")},
                {"flag", alliance.value("flag", -1)},
                {"is_revenged", row.value("is_revenged", false)},
                {"is_replay_available", int(canBeWatched(row))}});
    json& told = rows[id.get<std::string>()] = json::object();
    for (const auto& [name, value] : row.items()) {  // without all that only a replay needs
      if (!value.is_structured() || name == "attack_spend") told[name] = value;
    }
  }
  return {{"ret", true}, {"data", rows}};
}

// Both alliances may watch the battles of their war.
static const json* battleOfWar(Call& call, const std::string& id) {
  // Goes through all players, as a battle lies only with the one who attacked. An id that is found
  // without a war does not end the search.
  for (const std::string& name : call.server.players.ids()) {
    const json& player = *call.server.players.look(name);
    const auto battles = player.find("battles");
    const bool fought = battles != player.end() && battles->contains(id);
    if (fought && battles->at(id).contains("war")) return &battles->at(id);
  }
  return nullptr;
}

static json getLog(Call& call) {
  const std::string id = call.text("battle_id");
  const auto attacks = attacksOn(call);
  const auto attack = attacks.find(id);
  const json* const ofWar = battleOfWar(call, id);
  // An attack on the caller comes first, then a battle of a war, then the caller's own, where an
  // unknown id is refused.
  const json& record = attack != attacks.end() ? *attack->second
                       : ofWar                 ? *ofWar
                                               : battle(call, id);
  if (!canBeWatched(record)) throw Refusal{-1, "this battle has no record"};
  return wholeRecord(call.server, record);
}

// Who wanted to play and has to wait for the end of an attack comes in before the next one.
Obstacle obstacleTo(Call& call, const std::string& id) {
  // The order decides which obstacle is told when there are several. Someone who began to wait at
  // second 1000 counts as under attack until 1600, even if nobody attacks him. The caller's own
  // attack is no obstacle.
  constexpr int comesBack = 600;  // seconds
  const json* const player = call.server.players.look(id);
  if (!player) return Obstacle::None;  // the computer's
  const Server::Attack* const attack = call.server.attackOn(id);
  const bool byOther = attack && attack->attacker != call.playerId();
  if (byOther || player->value("waits_outside", 0.0) + comesBack > now())
    return Obstacle::UnderAttack;
  if (call.server.isPlaying(id)) return Obstacle::Playing;
  if (player->at("role").value("shield_end_time", 0.0) > now()) return Obstacle::Shield;
  // Two players without an alliance both have an empty id, which must not make them members of the
  // same one.
  const std::string alliance = allianceIdOf(call.player());
  const bool together = !alliance.empty() && allianceIdOf(*player) == alliance;
  return together ? Obstacle::OwnAlliance : Obstacle::None;
}

// There is one for each attack.
static void needAttackBy(Call& call, const std::string& player, const std::string& battle) {
  // Looks among the attacks on the caller, so the battle has to be one that this very player
  // fought against him and that is still on record.
  const auto attacks = attacksOn(call);
  const auto attack = attacks.find(battle);
  if (attack == attacks.end() || attack->second->at("attack_uid") != player)
    throw Refusal{-1, "this player has not attacked"};
  if (attack->second->value("is_revenged", false)) throw Refusal{-1, "this was revenged before"};
}

static json revenge(Call& call) {
  const std::string id = call.text("appoint_uid"), avenged = call.text("battle_id");
  const bool isSent = call.player()["account"].contains("rival");  // the server has chosen whom
  const bool isTry = call.server.developers && avenged.empty();
  // A rival chosen by the server needs no proof and meets no obstacles. A developer's try without
  // a battle skips only the proof.
  if (!isSent && !isTry) needAttackBy(call, id, avenged);
  static const std::map<Obstacle, const char*> words = {{Obstacle::UnderAttack, "onattack"},
                                                        {Obstacle::Playing, "online"},
                                                        {Obstacle::Shield, "onshield"}};
  // OwnAlliance is not among the words, so it has to be let through before they are looked up;
  // at() would throw for it.
  const Obstacle obstacle = isSent ? Obstacle::None : obstacleTo(call, id);
  // The game itself tells who attacks a member of his alliance that he cannot.
  if (obstacle != Obstacle::None && obstacle != Obstacle::OwnAlliance)
    return {{"ret", false}, {"data", {{"status", words.at(obstacle)}}}};
  // From here on the local name hides the function, hence the :: in the next line. The revenge is
  // only noted there; meetOpponent() marks it as taken.
  const json battle = beginAttack(call, id);
  ::battle(call)["revenge_for"] = avenged;
  return {{"ret", true}, {"data", battle}};
}

// A player of the leaderboard is attacked for gems, more for each time.
static json challenge(Call& call) {
  // All refusals come before the first change, so a refused challenge costs neither gems nor an
  // attempt.
  enum { NoMoney = -4, OutOfChallenges = -7 };
  static const std::map<Obstacle, Refusal> obstacles = {
      {Obstacle::Playing, {-2, "the player is in the game"}},
      {Obstacle::UnderAttack, {-3, "somebody else attacks the player"}},
      {Obstacle::Shield, {-6, "the player has a shield"}},
      {Obstacle::OwnAlliance, {-8, "the player is in the same alliance"}}};
  const std::string id = call.text("challenge_uid");
  const int made = ::made(call, call.player(), Count::PlayerChallenges);
  const json prices = tableRows(call.server.sample("tables/cnf_challenge_gems.json"));
  // The table has a row for each attempt: after 2 challenges the one with times 3 gives the price.
  // No row means that no more can be bought.
  const auto price = std::ranges::find_if(
      prices, [&](const json& row) { return row.value("times", 0) == made + 1; });
  if (price == prices.end() || left(call, call.player(), Count::PlayerChallenges) < 1)
    throw Refusal{OutOfChallenges, "no challenges are left"};
  if (id == call.playerId()) throw Refusal{-8, "players cannot challenge themselves"};
  opponentOf(call, id);
  if (const Obstacle obstacle = obstacleTo(call, id); obstacle != Obstacle::None)
    throw obstacles.at(obstacle);
  // Null for the computer's cities, which have no limit of defeats.
  json* const opponent = call.server.players.find(id);
  if (opponent && left(call, *opponent, Count::LostChallenges) < 1)
    throw Refusal{-5, "the player was beaten often enough today"};
  if (call.player()["role"].value("gem", 0) < price->value("gem", 0))
    throw Refusal{NoMoney, "too few gems"};
  pay(call.player(), "gem", price->value("gem", 0));
  countOne(call, call.player(), Count::PlayerChallenges);
  // The price stays in the record until the opponent is met, so that giveBackChallenge() knows
  // what to return. "challenge" stays for good, and saveChallenge() asks for it.
  json battle = beginAttack(call, id);
  ::battle(call).update({{"price", price->value("gem", 0)}, {"challenge", true}});
  // Turns star_0, star_1 and so on back into plain lists. The keys of an object are sorted, so the
  // place in the list is again the number of stars.
  for (const char* const points : {"attack", "beattack", "attack_honor"}) {
    json byStars = json::array();
    for (const json& value : battle[points]) byStars.push_back(value);
    battle[points] = byStars;
  }
  battle["opponent_id"] = id;
  // Comes last, so that the copy has the lists and the opponent's id as well.
  battle["extra_awards"] = battle;  // the same under another name
  return {{"data", battle}, {"res", resources(call.player())}, {"challenge_times", made + 1}};
}

static json saveChallenge(Call& call) {
  json& record = battle(call);
  if (record["defense_uid"] != call.text("uid") || !record.contains("challenge"))
    throw Refusal{-1, "this player is not challenged"};
  record.update(accept(accepted::result, call.asked.value("result", json::object())));
  keepLog(call, record, call.asked.value("replay", json::object()));
  json* const defender = attackedBy(call, record);
  // Has to run before keepStars(), which overwrites collect_star: only the step from no star to
  // some counts as a defeat, so repeated reports do not use up the defender's limit.
  if (defender && record.value("collect_star", 0) == 0 && call.number("star") > 0 &&
      left(call, *defender, Count::LostChallenges) > 0)
    countOne(call, *defender, Count::LostChallenges);
  // Here, too, the stars are kept first and the points after; countPoints() corrects what an
  // earlier report of the same battle gave.
  keepStars(call, record, call.number("star"));
  countPoints(call, record, call.number("star"), "achieve_point");
  return json::object();
}

static json getChallenges(Call& call) {
  const int made = ::made(call, call.player(), Count::PlayerChallenges);
  return {{"pvpCount", made}, {"buyCount", made}};
}

// Several names share a function: both kinds of battle store their city through saveMap().
// api.setRoleVar stands here because it reports the state of the player under attack.
static const Operations battles{
    {"battle.saveBattleMap", saveMap},
    {"battle.saveBattleResult", saveResult},
    {"battle.beAttackedShield", saveStars},
    {"battle.saveBattleLog", saveLog},
    {"battle.cmdsCall", upload},
    {"battle.endBattle", endAttack},
    {"battle.revenge", revenge},
    {"battle.getFastBattleLog", getFastLog},
    {"battle.getBattleIds", getIds},
    {"battle.getBattleResult", getResults},
    {"battle.getBattleLog", getLog},
    {"api.setRoleVar", saveDefender},
    {"challenge.challenge", challenge},
    {"challenge.saveBattleMap", saveMap},
    {"challenge.cmdCalls", saveChallenge},
    {"challenge.endBattle", endChallenge},
    {"challenge.info", getChallenges},
};
