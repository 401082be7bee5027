// The war of alliances. It goes through its phases by the clock: wars.json tells when. Alliances of
// players that have signed up fight each other. Who is left over fights one of the computer's;
// wars.json tells what those do. What an alliance does in a war is kept with the player who signed
// it up: the attacks, the troops in its houses, and who has had the rewards.
#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Chat.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "game/rules/Levels.h"

namespace {

// The table of texts tells them to the player.
enum Refused {
  NotNow = -51001,
  NoRight = rankTooLow,
  NoAttacks = -51003,
  Destroyed = -51004,
  NoRoom = -51005
};

constexpr std::size_t rememberedWars = 10;  // of each player who signs his alliance up

// Calendar

double offsetOf(const json& plan, std::string_view state) {  // of a phase, or of the next war
  double offset = 0;
  // Adds up the phases before the one that is looked for. A name that no phase has runs through to
  // the end and gives the length of a whole war: phases of 100, 200 and 300 seconds give 300 for
  // the third and 600 for an unknown name.
  for (const json& phase : plan["phases"]) {
    if (phase["state"] == state) break;
    offset += phase["lasts"].get<double>();
  }
  return offset;
}

// Wars follow each other without a gap, counted from 0 at "begin". With a begin of 1000 and wars
// of 600 seconds, a phase that starts 100 seconds into war 2 starts at 1000 + 1200 + 100 = 2300.
double timeOf(const json& plan, int number, std::string_view state) {
  return plan["begin"].get<double>() + number * offsetOf(plan, "") + offsetOf(plan, state);
}

// The reverse of timeOf: with the same numbers, a clock at 2300 gives 1300 / 600, a little over 2,
// so war 2 is on. The number goes by the clock alone, whether or not anybody takes part.
int presentWar(const json& plan) {
  return num::toInt((now() - plan["begin"].get<double>()) / offsetOf(plan, ""));
}

// The stars are counted until the phase "free" begins.
Ending endOf(const json& plan, int number) {
  // The second value is a length, not a time: with "settlement" at 2900 and "free" at 3000, it is
  // 100.
  const double closes = timeOf(plan, number, "settlement");
  return {closes, timeOf(plan, number, "free") - closes};
}

bool isBattle(const json& plan, int number) {
  return now() >= timeOf(plan, number, "battle") && endOf(plan, number).isOpen();
}

// What is kept of a war

std::string ownId(Call& call) {  // of the caller's alliance, if any
  return call.player()["role"]["union"].value("union_id", "");
}

// The wars of all players, oldest first, as pointers into their own records. What is changed
// through them changes there, but adding or removing a war, as enter does, leaves pointers into
// that player's list invalid.
std::vector<json*> allKept(Call& call) {
  std::vector<json*> wars;
  for (const std::string& id : call.server.players.ids()) {
    if (!call.server.players.look(id)->contains("wars")) continue;
    json& player = *call.server.players.find(id);
    for (json& war : player["wars"]) wars.push_back(&war);
  }
  // The order matters: pastWars passes it on, and getHistory counts its series of victories by it.
  std::ranges::sort(wars, {}, [](const json* war) { return war->at("number").get<int>(); });
  return wars;
}

std::vector<json*> keptOf(Call& call, const std::string& alliance) {
  std::vector<json*> wars = allKept(call);
  std::erase_if(wars, [&](const json* war) { return war->at("union_id") != alliance; });
  return wars;
}

bool has(const json& list, const json& one) { return std::ranges::find(list, one) != list.end(); }

json* keptOf(Call& call, const std::string& alliance, int number) {
  for (json* const war : keptOf(call, alliance)) {
    if (war->at("number") == number) return war;
  }
  return nullptr;
}

// The alliance of players that the war is against, as it is kept itself; none against the computer.
// Of a war that was settled both have a copy, and each can forget it without the other.
json* otherAllianceOf(Call& call, json& kept) {
  if (kept.contains("other")) return &kept["other"];
  return kept.contains("against") ? keptOf(call, kept["against"], kept["number"]) : nullptr;
}

// Those who signed up first wait for the next one.
void findEnemy(Call& call, json& kept) {
  for (const std::string& id : call.server.players.ids()) {
    if (!call.server.players.look(id)->contains("wars")) continue;
    json& player = *call.server.players.find(id);
    for (json& other : player["wars"]) {
      if (other["number"] != kept["number"] || other["union_id"] == kept["union_id"] ||
          other.contains("against"))
        continue;
      // Both records name each other, so neither is matched twice. If the loop ends without a
      // match, "against" stays missing, and this war can still be found by an alliance that signs
      // up later.
      other["against"] = kept["union_id"];
      kept["against"] = other["union_id"];
      return;
    }
  }
}

json& enter(Call& call, const json& plan, int number) {
  settleEndings(call);  // before the oldest war is forgotten
  json& wars = call.player()["wars"];
  // First those in which nobody has fought: such wars leave no badge.
  while (wars.size() >= rememberedWars) {
    const auto idle = std::ranges::find_if(wars, [](const json& war) {
      return war.value("settled", false) && war["attacks"].empty();
    });
    // New wars are added at the end, so the first one is the oldest. It goes when there is none
    // without a fight.
    wars.erase(idle == wars.end() ? wars.begin() : idle);
  }
  // The computer's enemy is chosen even if players are found afterwards, since warOf falls back on
  // it when their side is empty. With three enemies, war 7 gets 7 % 3 = 1.
  wars.push_back({{"number", number},
                  {"union_id", ownId(call)},
                  {"enemy", number % plan["enemies"].size()},
                  {"attacks", json::array()},
                  {"troops", json::object()},
                  {"members", json::array()},
                  {"paid", json::array()},
                  {"claimed", json::array()}});
  // Only before the war begins can two alliances be matched here. One that enters later, as ownWar
  // lets those of the computer do, fights the computer.
  if (now() < timeOf(plan, number, "ready")) findEnemy(call, wars.back());
  return wars.back();
}

// The war in which the caller's alliance takes part now. Those of the computer always do.
json* ownWar(Call& call, const json& plan) {
  // May write: an alliance of the computer that has no record for the present war gets one on the
  // first call, kept with whichever member asks.
  const std::string alliance = ownId(call);
  if (json* const war = keptOf(call, alliance, presentWar(plan))) return war;
  const json computers = call.server.sample("alliances.json")["alliances"];
  for (const json& one : computers) {
    if (one["union_id"] == alliance) return &enter(call, plan, presentWar(plan));
  }
  return nullptr;
}

// Both sides of it

struct Side {
  json alliance;              // what replies call its data
  std::vector<json> members;  // as they stand in line

  const json* find(const std::string& uid) const {
    const auto found =
        std::ranges::find_if(members, [&](const json& member) { return member["uid"] == uid; });
    return found == members.end() ? nullptr : &*found;
  }
};

// A picture of one war, put together anew by warOf. Sides and attacks are copies, changed for the
// replies; what has to last is written through kept. A null enemyKept means that the computer is
// the enemy.
struct War {
  json plan;
  json *kept, *enemyKept;  // the second one only of an alliance of players
  Side own, enemy;
  std::vector<json> attacks;  // of both sides, so far

  int number() const { return kept->at("number"); }
  bool isOver() const { return endOf(plan, number()).isFinal(); }
};

// Comes after the list of members is complete, since the places count from 1 in its order. Name
// and flag come from the side, so a member who has changed his alliance still shows the one for
// which he fights.
void line(Side& side) {
  int place = 0;
  for (json& member : side.members) {
    member.update({{"index", ++place},
                   {"level", rules::levelOf(member["exp"])},
                   {"union_id", side.alliance["union_id"]},
                   {"name", side.alliance["name"]},
                   {"flag", side.alliance["flag"]}});
  }
}

json bannerOf(Call& call, const std::string& id) {
  const json alliance = allianceOf(call, id);
  return {{"union_id", id}, {"name", alliance["name"]}, {"flag", alliance["flag"]}};
}

// Once the war has begun, who is in it stays in it, whatever becomes of his alliance. Nobody joins
// a war that is over, or stands on two sides.
Side playersSide(Call& call, const json& plan, json& kept) {
  // The list fills itself: the first call after the war has begun writes down who is in the
  // alliance, and later calls add those who have joined. Before that, members are shown but not
  // recorded, so whoever leaves in time is not in the war.
  json& known = kept["members"];
  if (!known.is_array()) known = json::array();
  const bool begun = now() >= timeOf(plan, kept["number"], "ready");
  // A war whose list is still empty does not count as over here. Otherwise one that nobody had
  // looked at until its end would have no members at all.
  const bool over = !known.empty() && !endOf(plan, kept["number"]).isOpen();
  Side side{kept.value("alliance", json{{"union_id", kept["union_id"]}, {"name", ""}, {"flag", 0}}),
            {}};
  const std::vector<json> all = everyone(call);
  for (const json& uid : known) {
    const auto row = std::ranges::find(all, uid, [](const json& one) { return one["uid"]; });
    if (row != all.end()) side.members.push_back(*row);
  }
  const auto isElsewhere = [&](const json& uid) {
    // Looks through the other wars of the same number, so that whoever changes his alliance during
    // a war is not counted for both.
    return std::ranges::any_of(allKept(call), [&](const json* war) {
      return war != &kept && war->at("number") == kept["number"] && has(war->at("members"), uid);
    });
  };
  for (const json& row : all) {
    if (over || kept["union_id"] != row.value("union_id", "")) continue;
    // The banner is refreshed as long as the war is open, and kept for later, when the alliance
    // may have no members left to take it from.
    kept["alliance"] = side.alliance = {
        {"union_id", kept["union_id"]}, {"name", row["name"]}, {"flag", row["flag"]}};
    if (side.find(row["uid"]) || isElsewhere(row["uid"])) continue;
    side.members.push_back(row);
    if (!begun) continue;
    known.push_back(row["uid"]);
    if (const json* const player = call.server.players.look(row["uid"]))
      kept["joined"][row["uid"].get<std::string>()] = player->value("joined", std::int64_t(0));
  }
  line(side);
  return side;
}

// Its members have the computer players' bases, under ids of their own.
Side computersSide(Call& call, const json& plan, int enemy) {
  const json& enemies = plan["enemies"];  // there may have been more
  Side side{enemies.at(enemy % enemies.size()), {}};
  const json names = side.alliance["members"];
  side.alliance.erase("members");
  side.members = tableRows(call.server.sample("computers.json")).get<std::vector<json>>();
  side.members.resize(names.size());
  for (std::size_t i = 0; i < names.size(); ++i) {
    // The third member (i = 2) of enemy 2 gets 900101 + 200 + 2 = 900303. Each enemy has a hundred
    // ids to itself, so up to a hundred members do not run into those of the next one.
    side.members[i].update(
        {{"uid", std::to_string(900101 + enemy * 100 + i)}, {"nickname", names[i]}});
  }
  line(side);
  return side;
}

// Nobody was attacked before he came. Whoever has left and come back since was there.
bool wasThere(const json& kept, const json& uid, const json& time) {
  // A player without a time counts as there from the start. One who joined at 500 was there at 600
  // but not at 400, and at 500 itself he was.
  const json joined = kept.value("joined", json::object());
  return joined.value(uid.get<std::string>(), std::int64_t(0)) <= time;
}

void addAttacksOfComputers(War& war) {
  if (war.own.members.empty()) return;  // all have left before the war
  // Places count from 1 and start over when the side is shorter than the plan expects: place 12
  // among 10 members is (12 - 1) % 10 = 1, the second one.
  const auto uid = [](const Side& side, const json& place) {
    return side.members[(place.get<std::size_t>() - 1) % side.members.size()]["uid"];
  };
  const double battle = timeOf(war.plan, war.number(), "battle");
  for (json attack : war.plan["attacks_of_enemies"]) {
    attack["time"] = std::int64_t(battle) + attack["after"].get<int>();
    // These attacks are worked out again on each call and not kept, so they turn up one by one as
    // their time comes.
    if (attack["time"] > now()) continue;
    attack.update({{"battle_id", ""},
                   {"by", uid(war.enemy, attack["by"])},
                   {"on", uid(war.own, attack["on"])}});
    if (wasThere(*war.kept, attack["on"], attack["time"])) war.attacks.push_back(attack);
  }
}

// Puts together both sides and what they have done. It also writes, as playersSide records the
// members of either side, so kept has to lead into the store and not to a copy.
War warOf(Call& call, const json& plan, json& kept) {
  json* enemy = otherAllianceOf(call, kept);
  const Side own = playersSide(call, plan, kept);
  Side others = enemy ? playersSide(call, plan, *enemy) : Side{};
  if (others.members.empty()) {  // also when all have left before the war
    // Null for the rest of the method as well, so that the attacks and troops of an empty alliance
    // are not taken for the computer's.
    enemy = nullptr;
    others = computersSide(call, plan, kept["enemy"]);
  }
  War war{plan, &kept, enemy, own, others, kept["attacks"].get<std::vector<json>>()};
  if (enemy) {
    const auto theirs = enemy->at("attacks").get<std::vector<json>>();
    war.attacks.insert(war.attacks.end(), theirs.begin(), theirs.end());
  } else {
    addAttacksOfComputers(war);
  }
  // Those of players who are no more.
  std::erase_if(war.attacks, [&](const json& attack) {
    // Later code looks up both players of an attack and uses the result without a check, as
    // attacksBy and getWarRecord do. That holds only because each attack with a missing player is
    // taken out here.
    const bool ours = war.own.find(attack["by"]);
    const Side &by = ours ? war.own : war.enemy, &on = ours ? war.enemy : war.own;
    return !by.find(attack["by"]) || !on.find(attack["on"]);
  });
  for (json& attack : war.attacks) {
    const std::string battle = attack["battle_id"];
    // "replay" is the id only if there is a recording; otherwise it is empty, and findReplay and
    // getWarRecord go by that.
    attack["replay"] = hasReplay(call.server, attack["by"], battle) ? battle : "";
  }
  std::ranges::stable_sort(war.attacks, {},
                           [](const json& attack) { return attack["time"].get<std::int64_t>(); });
  return war;
}

// Pairs compare by the stars first: 2 stars at a rate of 60 beat 1 star at 99, and the rate
// decides only between equal stars.
std::pair<int, int> successOf(const json& attack) { return {attack["star"], attack["rate"]}; }

// The best attack on a member; none before the first.
const json* bestOn(const War& war, const json& uid) {
  const json* best = nullptr;
  for (const json& attack : war.attacks) {
    // Strictly greater, and the attacks stand oldest first, so among equal ones the earliest
    // remains the best. The pointer leads into war.attacks itself, and attacksBy compares it by
    // address.
    if (attack["on"] == uid && (!best || successOf(attack) > successOf(*best))) best = &attack;
  }
  return best;
}

// Each member counts with the best attack on him alone: 2 stars and then 3 on the same base are 3
// lost, not 5.
int starsLost(const War& war, const Side& side) {
  int stars = 0;
  for (const json& member : side.members) {
    if (const json* const best = bestOn(war, member["uid"])) stars += best->at("star").get<int>();
  }
  return stars;
}

int attacksLeft(const War& war, const json& uid) {
  const auto made =
      std::ranges::count_if(war.attacks, [&](const json& attack) { return attack["by"] == uid; });
  return std::max(0, war.plan["attacks"].get<int>() - static_cast<int>(made));
}

// Those of the caller, who may have left his side since.
int ownAttacksLeft(Call& call, const War& war) {
  const bool fights = war.own.find(call.playerId()) && war.own.alliance["union_id"] == ownId(call);
  return fights ? attacksLeft(war, call.playerId()) : 0;
}

json lootOf(const War& war, const json& member) {
  const json loot = tableRows(war.plan["loot"]);
  // The row for the level of the town, held between the first and the last: with 10 rows, level 12
  // takes the tenth and level 0 the first.
  json offered = loot[std::clamp<int>(member["town"], 1, static_cast<int>(loot.size())) - 1];
  // What remains are resources alone, which wonBy adds up without looking at their names.
  offered.erase("level");
  return offered;
}

// What a member has won, or all of them together.
json wonBy(const War& war, const std::string& uid = {}) {
  json won = {{"gold", 0}, {"oil", 0}, {"iron", 0}, {"gem", 0}};
  for (const json& attack : war.attacks) {
    const json* const loser = war.enemy.find(attack["on"]);
    // Attacks on one's own side find no loser and are passed over. Each attack with a star earns
    // the whole loot, also when the base had been beaten before.
    if (!loser || attack["star"] == 0 || (!uid.empty() && attack["by"] != uid)) continue;
    const json loot = lootOf(war, *loser);
    for (const auto& [resource, number] : loot.items()) {
      won[resource] = won.value(resource, 0) + number.get<int>();
    }
  }
  return won;
}

json countOf(const War& war, const Side& side) {
  int made = 0, won = 0, stars = 0, rates = 0, seconds = 0;
  std::array<int, 4> byStars{};
  for (const json& attack : war.attacks) {
    if (!side.find(attack["by"])) continue;
    const int star = attack["star"];
    ++made;
    won += star > 0;
    stars += star;
    ++byStars.at(std::clamp(star, 0, 3));
    rates += attack["rate"].get<int>();
    seconds += attack["seconds"].get<int>();
  }
  const int all = static_cast<int>(side.members.size()) * war.plan["attacks"].get<int>();
  // Before the first attack the averages are 0 instead of a division by zero. With 3 attacks of 3,
  // 2 and 0 stars, "star_p_battle" is 5 / 3 as "1.7", while "avg_rate" drops what is behind the
  // point.
  const int divisor = std::max(made, 1);
  return {{"all_use_attacks", made},
          {"win_attacks", won},
          {"lost_attacks", made - won},
          {"left_attacks", std::max(0, all - made)},
          {"star3", byStars[3]},
          {"star2", byStars[2]},
          {"star1", byStars[1]},
          {"star_p_battle", fmt::format("{:.1f}", double(stars) / divisor)},
          {"avg_rate", std::to_string(rates / divisor)},
          {"all_battle_length", seconds}};
}

json summaryOf(const War& war) {
  // What a side has won is what the other has lost. Stars alone decide; the rates are shown but do
  // not break a tie, which gives 0 in "is_win".
  const int won = starsLost(war, war.enemy), lost = starsLost(war, war.own);
  return {{"index", war.number()},
          {"time", std::int64_t(timeOf(war.plan, war.number(), "settlement"))},
          {"all_win_star", won},
          {"opp_win_star", lost},
          {"join_member_num", war.own.members.size()},
          {"opp_member_num", war.enemy.members.size()},
          {"all_win_rate", countOf(war, war.own)["avg_rate"]},
          {"opp_win_rate", countOf(war, war.enemy)["avg_rate"]},
          {"my_union", war.own.alliance},
          {"opp_union", war.enemy.alliance},
          {"is_win", won == lost  ? 0
                     : won > lost ? 1
                                  : -1},
          {"have_record", 1}};
}

std::vector<json> pastWars(Call& call, const json& plan, const std::string& alliance) {
  std::vector<json> past;
  for (json* const kept : keptOf(call, alliance)) {
    const War war = warOf(call, plan, *kept);
    if (war.isOver()) past.push_back(summaryOf(war));
  }
  return past;
}

json troopsOf(const War& war, const json& uid) {
  // A member of the enemy has his troops in the enemy's record. The computer has no record, so its
  // houses are empty.
  const json* const kept = war.own.find(uid) ? war.kept : war.enemyKept;
  return kept ? kept->at("troops").value(uid.get<std::string>(), json::array()) : json::array();
}

// Works on a copy of the member. side has to be one of the two in war itself, as its address tells
// below on which side to look for the attacker.
json houseOf(const War& war, const Side& side, json member) {
  const json* const best = bestOn(war, member["uid"]);
  const int stars = best ? best->at("star").get<int>() : 0;
  member.update({{"castle_soldiers", troopsOf(war, member["uid"])},
                 {"left_attacks", attacksLeft(war, member["uid"])},
                 {"attack_rate", best ? best->at("rate").get<int>() : 0},
                 {"total_vol", war.plan["room"]},
                 {"can_attack", int(stars < 3)},
                 {"lost_star", stars},
                 {"star_mult", 1},
                 {"win_reward", lootOf(war, member)}});
  if (!best) return member;
  const Side& others = &side == &war.own ? war.enemy : war.own;
  if (const json* const attacker = others.find(best->at("by"))) {
    member["best_be_atk_index"] = attacker->at("index");
    member["best_be_atk_name"] = attacker->at("nickname");
  }
  member["best_be_atk_battle_id"] = best->at("replay");
  return member;
}

// Operations

json planOf(Call& call) { return call.server.sample("wars.json"); }

// Who was sent away meanwhile still sees the war that he was in.
json* warOfLonePlayer(Call& call, const json& plan) {
  for (json* const war : allKept(call)) {
    if (war->at("number") == presentWar(plan) && has(war->at("members"), call.playerId()))
      return war;
  }
  return nullptr;
}

War needWar(Call& call) {
  const json plan = planOf(call);
  json* kept = ownId(call).empty() ? warOfLonePlayer(call, plan) : ownWar(call, plan);
  // Called only for its refusal: a player without an alliance learns that, and not that his
  // alliance is in no war.
  if (!kept) ownAlliance(call);
  if (!kept) throw Refusal{NotNow, "the alliance is in no war"};
  return warOf(call, plan, *kept);
}

}  // namespace

namespace {

void payWarrior(Call& call, const War& war, const std::string& id) {
  json& player = *call.server.players.find(id);
  const bool leads = war.kept->at("union_id") == allianceIdOf(player) &&
                     player["role"]["union"].value("role_grade", 0) == Caesar;
  // Stands before the return below, so the leader gets it even when he has won nothing himself.
  if (leads && summaryOf(war)["is_win"] > 0) player["war_led"] = true;
  const json won = wonBy(war, id);
  if (won["gold"] == 0 && won["oil"] == 0) return;
  sendMail(player, "What you won in the war against {0}.", won,
           json::array({war.enemy.alliance["name"]}));
  announceMail(call, player);
}

}  // namespace

static void settle(Call& call, const json& plan, json& kept) {
  const War war = warOf(call, plan, kept);
  for (const json& member : war.own.members) {
    const std::string id = member["uid"];
    json& paid = kept["paid"];
    if (!call.server.players.look(id) || has(paid, id)) continue;
    // Written down before he is paid: if the payment breaks off, a second run does not pay him
    // again.
    paid.push_back(id);
    settleApart("the war of player " + id, [&] { payWarrior(call, war, id); });
  }
  if (war.enemyKept) {
    // A copy, so that this war can still be shown when the other side has forgotten it. Its own
    // "other" is taken out, or each copy would carry one more inside.
    json other = *war.enemyKept;
    other.erase("other");
    kept["other"] = other;
  }
  // Last, so that a run that breaks off is taken up again; "paid" then passes over those who have
  // had their turn.
  kept["settled"] = true;
}

// Everybody finds his part of what was won in the mail.
void settleAllianceWars(Call& call) {
  const json plan = planOf(call);
  for (json* const kept : allKept(call)) {
    settleApart("a war of alliances", [&] {
      if (!kept->value("settled", false) && endOf(plan, kept->at("number")).isFinal())
        settle(call, plan, *kept);
    });
  }
}

std::set<int> warsOf(Call& call, const std::string& player) {
  std::set<int> numbers;
  for (const json* const kept : allKept(call)) {
    if (has(kept->at("members"), player)) numbers.insert(kept->at("number").get<int>());
  }
  return numbers;
}

namespace {

json getCalendar(Call& call) {
  const json plan = planOf(call);
  const std::string alliance = ownAlliance(call);
  settleEndings(call);
  json calendar = json::array();
  const auto add = [&](const json& state, int number) {
    // Negative for phases that have begun: one that started 12.5 seconds ago shows -13.
    const double until = timeOf(plan, number, state.get<std::string>()) - now();
    calendar.push_back({{"state", state}, {"time", num::toInt(std::floor(until))}});
  };
  const int number = presentWar(plan);
  for (const json& phase : plan["phases"]) add(phase["state"], number);
  // The start of the next war closes the list, and with it the game learns when the last phase
  // ends.
  add(plan["phases"][0]["state"], number + 1);
  json* const kept = ownWar(call, plan);
  json reply = {{"calendar", calendar},
                {"my_union", bannerOf(call, alliance)},
                {"is_sign_up", int(kept != nullptr)}};
  // Until the war begins, another alliance may still sign up.
  if (kept && now() >= timeOf(plan, number, "ready"))
    reply["opp_union"] = warOf(call, plan, *kept).enemy.alliance;
  return reply;
}

json signUp(Call& call) {
  ownAlliance(call);
  const json plan = planOf(call);
  const json permission = tableRows(call.server.sample("tables/cnf_union_permission.json"))[0];
  // The cell of the table holds a JSON list as text, so it is parsed once more.
  const json jobs = json::parse(permission["union_war_signup"].get<std::string>());
  const json& alliance = call.player()["role"]["union"];
  if (std::ranges::find(jobs, alliance.value("role_grade", json(0))) == jobs.end()) {
    throw Refusal{NoRight, "the player's rank is too low"};
  }
  int number = presentWar(plan);
  if (now() >= timeOf(plan, number, "ready")) ++number;  // once it has begun, for the next one
  if (!keptOf(call, ownId(call), number)) enter(call, plan, number);
  return json::object();
}

json getMembers(Call& call) {
  const War war = needWar(call);
  const bool own = war.own.alliance["union_id"] == call.text("union_id");
  const Side& side = own ? war.own : war.enemy;
  json members = json::array();
  for (const json& member : side.members) members.push_back(houseOf(war, side, member));
  const json ours = countOf(war, war.own), theirs = countOf(war, war.enemy);
  const json* const best = bestOn(war, call.playerId());
  const auto all = [](const json& count) {
    return count["all_use_attacks"].get<int>() + count["left_attacks"].get<int>();
  };
  return {{"join_members", members},
          {"state_data",
           {{"all_use_attacks", ours["all_use_attacks"]},
            {"all_total_attacks", all(ours)},
            {"all_win_star", starsLost(war, war.enemy)},
            {"all_total_star", war.enemy.members.size() * 3},
            {"all_win_rate", ours["avg_rate"]},
            {"opp_use_attacks", theirs["all_use_attacks"]},
            {"opp_total_attacks", all(theirs)},
            {"opp_win_star", starsLost(war, war.own)},
            {"opp_total_star", war.own.members.size() * 3},
            {"opp_win_rate", theirs["avg_rate"]},
            {"my_left_attacks", ownAttacksLeft(call, war)},
            {"my_lost_star", best ? best->at("star").get<int>() : 0},
            {"my_reward", wonBy(war, call.playerId())}}}};
}

json visitInWar(Call& call) {
  const std::string uid = call.text("uid");
  // Made before the war is looked at, so a base can also be visited when there is none; the fields
  // of the war are then missing.
  json reply = baseFor(call, uid, forWar);
  const json plan = planOf(call);
  json* const kept = ownWar(call, plan);
  if (!kept) return reply;
  const War war = warOf(call, plan, *kept);
  for (const Side* const side : {&war.own, &war.enemy}) {
    const json* const member = side->find(uid);
    if (!member) continue;
    reply["nickname"] = member->at("nickname");
    reply["member_data"] = houseOf(war, *side, *member);
    reply["castle_soldiers"] = reply["member_data"]["castle_soldiers"];
  }
  reply["my_left_attacks"] = ownAttacksLeft(call, war);
  return reply;
}

// The refusals about the war come before beginBattle, so an attack that is refused for them leaves
// no battle behind.
json attackInWar(Call& call) {
  const War war = needWar(call);
  const std::string uid = call.text("challenge_uid");
  const json* const member = war.enemy.find(uid);
  if (!member) throw Refusal{-1, "this player is no enemy"};
  if (!isBattle(war.plan, war.number())) throw Refusal{NotNow, "there is no fighting now"};
  if (ownAttacksLeft(call, war) == 0) throw Refusal{NoAttacks, "no attacks are left"};
  if (houseOf(war, war.enemy, *member)["can_attack"] == 0) {
    throw Refusal{Destroyed, "nothing is left to be won there"};
  }
  json reply = baseFor(call, uid, forWar);
  const json battle = beginBattle(call, uid);
  call.player()["battles"][battle["battle_id"].get<std::string>()]["war"] = war.number();
  reply.update(battle);
  reply["nickname"] = member->at("nickname");
  reply["union"] = war.enemy.alliance;
  reply["castle_soldiers"] = troopsOf(war, uid);
  // The plan of the war tells what can be won, not what the enemy owns.
  for (const char* const resource : {"gold", "oil", "iron"}) reply[resource] = 0;
  for (json& building : reply["map"]) {
    if (building.contains("last_clear_time")) building["last_clear_time"] = std::int64_t(now());
  }
  reply["my_reward"] = wonBy(war, call.playerId());
  return reply;
}

// The battle itself is kept as every other one; the war remembers how it went, until its result is
// final.
json uploadWarBattle(Call& call) {
  // The ordinary operation comes first, since the lines below read from the battle what it has
  // stored.
  const json reply = call.also("battle.cmdsCall");
  const std::string id = call.asked.at("saveBattleResult").at("battle_id");
  const json& battle = call.player()["battles"][id];
  const auto wars = allKept(call);
  // Found by the recorded members, not by the alliance, so a player who was sent away can still
  // bring his battle to an end. A battle begun outside a war has no number; it gets -1, finds no
  // war and is refused.
  const auto fought = std::ranges::find_if(wars, [&](const json* war) {
    return war->at("number") == battle.value("war", -1) && has(war->at("members"), call.playerId());
  });
  if (fought == wars.end()) throw Refusal{-1, "this battle belongs to no war"};
  json* const kept = *fought;
  if (endOf(planOf(call), kept->at("number")).isFinal())
    throw Refusal{NotNow, "the stars of this war are counted"};
  const json result = battle.value("log", json::object()).value("result", json::object());
  // Records merge by the id of the battle: when the game uploads the same one again, its entry is
  // changed and does not cost a second attack.
  merge((*kept)["attacks"],
        {{{"battle_id", id},
          {"by", call.playerId()},
          {"on", battle["defense_uid"]},
          {"star", battle["collect_star"]},
          {"rate", result.value("damageRatio", 0)},
          {"seconds", std::int64_t(now()) - battle["battle_time"].get<std::int64_t>()},
          {"time", battle["battle_time"]}}},
        "battle_id");
  return reply;
}

// Of former wars too. The replay names who attacks.
json findReplay(Call& call) {
  const std::string id = call.text("battle_id");
  const json plan = planOf(call);
  for (json* const kept : keptOf(call, ownId(call))) {
    const War war = warOf(call, plan, *kept);
    for (const json& attack : war.attacks) {
      // An empty id would match each attack that has no recording, so it finds nothing.
      if (id.empty() || attack["replay"] != id) continue;
      const Side& attackers = war.own.find(attack["by"]) ? war.own : war.enemy;
      return {{"battle_result",
               {{"battle_id", id}, {"nickname", attackers.find(attack["by"])->at("nickname")}}}};
    }
  }
  throw Refusal{-1, "nobody has recorded this battle"};
}

// Troops for the houses of others

void tell(Call& call, const std::string& uid, const json& troops) {
  enum { TroopsOfWar = 10 };
  chat::push(
      call, ownId(call),
      {{"type", TroopsOfWar}, {"message_body", {{"uid", uid}, {"castle_soldiers", troops}}}});
}

int roomFor(Call& call, const json& troops) {
  int room = 0;
  for (const json& troop : troops) {
    const json kind = troopRow(call.server, troop["avatar_id"], troop["level"]);
    // A row without "housingSpace" takes one place: 5 troops of 4 and 3 of 1 need 5 * 4 + 3 = 23.
    room += troop["num"].get<int>() * kind.value("housingSpace", 1);
  }
  return room;
}

// Adds them or takes them away; gives all that are there, and those that are gone without any.
json change(Call& call, const std::string& uid, int sign) {
  ownAlliance(call);  // who was sent away only sees the war
  const War war = needWar(call);
  if (!war.own.find(uid)) throw Refusal{-1, "this player is in another alliance"};
  if (now() < timeOf(war.plan, war.number(), "ready") ||
      now() >= timeOf(war.plan, war.number(), "battle"))
    throw Refusal{NotNow, "troops move while the war is prepared"};
  const json sent = accept(accepted::troops, call.asked.at("soldier_data"));
  if (sent["num"] < 1) throw Refusal{-1, "somebody has to go"};
  if (sent["num"] > war.plan["room"]) throw Refusal{NoRoom, "the house is full"};
  json& troops = (*war.kept)["troops"][uid];
  if (troops.is_null()) troops = json::array();
  auto kind = std::ranges::find_if(troops, [&](const json& one) {
    return one["avatar_id"] == sent["avatar_id"] && one["level"] == sent["level"];
  });
  if (kind == troops.end()) {
    troops.push_back(sent);
    kind = std::prev(troops.end());
    (*kind)["num"] = 0;
  }
  // The sign makes one sum of both cases: 5 there and 3 sent give 8, or 2 when they are taken
  // away.
  const int number = kind->at("num").get<int>() + sign * sent["num"].get<int>();
  if (number < 0) throw Refusal{-1, "there are not so many"};
  (*kind)["num"] = number;
  if (sign > 0 && roomFor(call, troops) > war.plan["room"])
    throw Refusal{NoRoom, "the house is full"};
  // Copied before an entry at 0 is erased, so the game still hears of the kind that has run out.
  const json told = troops;
  if (number == 0) troops.erase(kind);
  tell(call, uid, told);
  return {{"uid", uid}, {"castle_soldiers", told}};
}

json sendTroops(Call& call) {
  if (call.asked.contains("target_build")) {
    keepBuildings(call.player(), {{"build_list", {call.asked["target_build"]}}});
  }
  return change(call, call.text("receive_id"), 1);
}

json removeTroops(Call& call) { return change(call, call.playerId(), -1); }

// How it ended

json getResult(Call& call) {
  const War war = needWar(call);
  return {{"result_summary", summaryOf(war)}, {"all_reward", wonBy(war)}};
}

json attacksBy(const War& war, const Side& side, const Side& others) {
  json rows = json::array();
  for (const json& member : side.members) {
    json made = json::array();
    int stars = 0;
    for (const json& attack : war.attacks) {
      if (attack["by"] != member["uid"]) continue;
      stars += attack["star"].get<int>();
      // "is_best_star" compares addresses, which works because both the loop and bestOn refer to
      // war.attacks itself. With a copy in the loop it would be 0 everywhere.
      made.push_back({{"opp", *others.find(attack["on"])},
                      {"star", attack["star"]},
                      {"star_mult", 1},
                      {"rate", attack["rate"]},
                      {"battle_length", attack["seconds"]},
                      {"is_best_star", int(&attack == bestOn(war, attack["on"]))}});
    }
    rows.push_back({{"buddy", member}, {"opps", made}, {"get_star", stars}});
  }
  return rows;
}

json defencesOf(const War& war, const Side& side, const Side& others) {
  json rows = json::array();
  for (const json& member : side.members) {
    int all = 0, held = 0;
    for (const json& attack : war.attacks) {
      if (attack["on"] != member["uid"]) continue;
      ++all;
      // An attack without a star counts as held: attacks with 0, 2 and 0 stars give "succeed_def"
      // 2 of "all_def" 3.
      held += attack["star"] == 0;
    }
    json row = {{"buddy", member}, {"star_mult", 1}, {"succeed_def", held}, {"all_def", all}};
    if (const json* const best = bestOn(war, member["uid"])) {
      row.update({{"opp", *others.find(best->at("by"))},
                  {"star", best->at("star")},
                  {"rate", best->at("rate")}});
    }
    rows.push_back(row);
  }
  return rows;
}

json getWarRecord(Call& call) {
  const json plan = planOf(call);
  const int asked = call.number("index", -1);
  // Without an index, or with a negative one, the present war is meant; otherwise the war of the
  // alliance that has this number.
  json* const kept = asked < 0 ? ownWar(call, plan) : keptOf(call, ownId(call), asked);
  if (!kept) throw Refusal{NotNow, "the alliance was in no such war"};
  const War war = warOf(call, plan, *kept);
  json events = json::array();
  for (const json& attack : war.attacks) {
    const bool ours = war.own.find(attack["by"]);
    const Side &by = ours ? war.own : war.enemy, &on = ours ? war.enemy : war.own;
    const json attacker = *by.find(attack["by"]), defender = *on.find(attack["on"]);
    // "buddy" is the one from the caller's side in either case, and "is_atk" tells whether he
    // attacked or was attacked.
    events.push_back({{"buddy", ours ? attacker : defender},
                      {"opp", ours ? defender : attacker},
                      {"time", attack["time"]},
                      {"star", attack["star"]},
                      {"star_mult", 1},
                      {"rate", std::to_string(attack["rate"].get<int>())},
                      {"battle_id", attack["battle_id"]},
                      {"is_atk", int(ours)},
                      {"is_replay_available", int(attack["replay"] != "")}});
  }
  return {{"result_summary", summaryOf(war)},
          {"count", {{"my_union", countOf(war, war.own)}, {"opp_union", countOf(war, war.enemy)}}},
          {"war_events", events},
          {"my_union", attacksBy(war, war.own, war.enemy)},
          {"opp_union", attacksBy(war, war.enemy, war.own)},
          {"my_union_def", defencesOf(war, war.own, war.enemy)},
          {"opp_union_def", defencesOf(war, war.enemy, war.own)}};
}

json getHistory(Call& call) {
  const std::string id = call.text("union_id");
  json alliance = bannerOf(call, id);
  std::vector<json> past = pastWars(call, planOf(call), id);
  // A record is asked for by the number of the war alone: games get that of their own alliance.
  for (json& war : past) war["have_record"] = int(id == ownId(call));
  int won = 0, lost = 0, series = 0, longest = 0;
  for (const json& war : past) {
    won += war["is_win"] > 0;
    lost += war["is_win"] < 0;
    // A draw breaks a series as a defeat does: victory, victory, draw, victory gives a longest of
    // 2 and a present one of 1. The wars have to come oldest first.
    series = war["is_win"] > 0 ? series + 1 : 0;
    longest = std::max(longest, series);
  }
  alliance.update(
      {{"win", won}, {"lost", lost}, {"win_streak", series}, {"best_win_streak", longest}});
  return {{"my_union", alliance}, {"history", std::vector<json>(past.rbegin(), past.rend())}};
}

// One for each war, in whatever alliance.
bool hasBadgeOf(Call& call, const json& number) {
  return has(call.player().value("badges", json::array()), number);
}

// A badge for each war that was won, with the enemy's banner.
json getBadges(Call& call) {
  const json plan = planOf(call);
  const std::string id = call.text("union_id");
  json badges = json::array();
  for (const json& war : pastWars(call, plan, id)) {
    if (war["is_win"] <= 0) continue;
    const json& claimed = keptOf(call, id, war["index"])->at("claimed");
    // "claimed" belongs to the war, "badges" to the player. The second one also holds back a
    // present for the same war that he has had in another alliance.
    const bool open = !has(claimed, call.playerId()) && !hasBadgeOf(call, war["index"]);
    badges.push_back({{"index", war["index"]},
                      {"union_id", id},
                      {"name", war["opp_union"]["name"]},
                      {"flag", war["opp_union"]["flag"]},
                      {"can_reward", id == ownId(call) ? int(open) : -1},
                      {"rewards", plan["badge"]}});
  }
  // The page has a card for each of ten. Those stay whose present can still be taken.
  constexpr std::size_t cards = 10;
  while (badges.size() > cards) {
    // Both -1 and 0 mean that there is nothing to take. Of twelve badges two go: the oldest of
    // these first, and when every present is still open, the oldest of all.
    const auto taken =
        std::ranges::find_if(badges, [](const json& badge) { return badge["can_reward"] < 1; });
    badges.erase(taken == badges.end() ? badges.begin() : taken);
  }
  return {{"bagde_list", badges}, {"first_reward", plan["badge"]}};
}

json claimBadge(Call& call) {
  const json plan = planOf(call);
  const int index = call.number("index");
  json* const kept = keptOf(call, ownId(call), index);
  if (!kept) throw Refusal{-1, "the alliance has no such badge"};
  const War war = warOf(call, plan, *kept);
  if (!war.isOver() || summaryOf(war)["is_win"] <= 0)
    throw Refusal{-1, "the alliance has no such badge"};
  json& claimed = (*kept)["claimed"];
  if (has(claimed, call.playerId()) || hasBadgeOf(call, index))
    throw Refusal{-1, "the player has had it already"};
  const int place = dice(static_cast<int>(plan["badge"].size()));
  sendMail(call.player(), "The present of a war badge.",
           {{"items", json::array({plan["badge"][place]})}});
  announceMail(call, call.player());
  claimed.push_back(call.playerId());
  call.player()["badges"].push_back(index);
  return {{"index", index}, {"reward_id", place}};
}

// Several steps of a battle in a war go on to the ordinary operations as they are.
// "unionbattle.cmdsCall" has a method of its own, because the result has to reach the record of
// the war as well.
const Operations allianceWar{
    {"unionwar.getUnionWarData", getCalendar},
    {"unionwar.signUp", signUp},
    {"unionwar.getMembers", getMembers},
    {"unionwar.getMapData", visitInWar},
    {"map.getUnionWarMap", visitInWar},
    {"unionwar.sendSoldier", sendTroops},
    {"unionwar.removeSoldier", removeTroops},
    {"unionbattle.challenge", attackInWar},
    {"unionbattle.saveBattleMap", [](Call& call) { return call.also("battle.saveBattleMap"); }},
    {"unionbattle.saveBattleResult",
     [](Call& call) { return call.also("battle.saveBattleResult"); }},
    {"unionbattle.beAttackedShield",
     [](Call& call) { return call.also("battle.beAttackedShield"); }},
    {"unionbattle.saveBattleLog", [](Call& call) { return call.also("battle.saveBattleLog"); }},
    {"unionbattle.cmdsCall", uploadWarBattle},
    {"setting.getBattleReplay", findReplay},
    {"unionwar.getWarSettlement", getResult},
    {"unionwar.getWarRecord", getWarRecord},
    {"unionwar.getHistory", getHistory},
    {"unionwar.getBadgeList", getBadges},
    {"unionwar.sendBadgeReward", claimBadge},
};

}  // namespace
