// The older war of alliances, which one of them declares on another. older_war.json tells its times
// and prices. It is kept with the player who has declared it: the stars that members have won, and
// the attacks that were bought. The enemies are alliances of the computer.
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

namespace {

// What the game understands; anything else ends its session.
enum Answer {
  NoWar = -1,
  NoAlliance = -2,
  AtWar = -3,
  NoRight = -5,
  NotOffered = -6,
  NoAttacks = -8,
  NobodyThere = -9,
  TooFewGems = -50,
  BoughtEnough = -51,
  Preparing = -100
};

constexpr int days = 3;

struct OlderWar {
  json plan;
  json* kept;

  double begun() const { return kept->at("declared").get<double>() + plan["prepare"].get<int>(); }
  Ending end() const {
    return {begun() + days * plan["day"].get<double>(), plan["results"].get<double>()};
  }
  int day() const {
    return std::clamp(num::toInt((now() - begun()) / plan["day"].get<int>()), 0, days - 1);
  }
  int ownStars() const {
    int stars = 0;
    for (const json& attack : kept->at("attacks")) stars += attack["star"].get<int>();
    return stars;
  }
  int theirStars() const {
    const double passed = std::clamp((now() - begun()) / plan["day"].get<int>(), 0.0, double(days));
    return num::toInt(passed * plan["stars_of_enemies"].get<int>());
  }
};

json planOfOlderWar(Call& call) { return call.server.sample("older_war.json"); }

json& membership(Call& call) { return call.player()["role"]["union"]; }

// All that fit, the last one last. Former ones are kept until they are settled.
template <class Fits>
std::vector<OlderWar> warsWhere(Call& call, Fits fits) {
  std::vector<OlderWar> wars;
  for (const std::string& id : call.server.players.ids()) {
    const json& known = *call.server.players.look(id);
    if (!known.contains("older_war") && !known.contains("former_wars")) continue;
    json& player = *call.server.players.find(id);
    const auto add = [&](json& war) {
      if (fits(war)) wars.push_back({planOfOlderWar(call), &war});
    };
    if (player.contains("older_war")) add(player["older_war"]);
    if (!player.contains("former_wars")) continue;
    for (json& war : player["former_wars"]) add(war);
  }
  std::ranges::sort(wars, {},
                    [](const OlderWar& war) { return war.kept->at("declared").get<double>(); });
  return wars;
}

// Those that the caller's alliance has declared.
std::vector<OlderWar> warsOf(Call& call) {
  const json id = membership(call)["union_id"];
  return warsWhere(call, [&](const json& war) { return war["union_id"] == id; });
}

std::optional<OlderWar> lastWar(Call& call) {
  const std::vector<OlderWar> wars = warsOf(call);
  return wars.empty() ? std::nullopt : std::optional(wars.back());
}

// Who has won takes honor and stars from the others: each member once, and the alliance once.
void payFighter(Call& call, const OlderWar& war, const std::string& id, const std::string& enemy) {
  json& player = *call.server.players.find(id);
  const int ours = war.ownStars(), theirs = war.theirStars();
  const int sign = (ours > theirs) - (ours < theirs);
  const int honor = sign * war.plan["robbed"]["points"].get<int>();
  earnLater(player, "achieve_point", honor);
  const char* const text =
      sign > 0
          ? "You have won the war against {0} with {1} to {2} stars: {3} honor for each of you."
      : sign < 0 ? "You have lost the war against {0} with {1} to {2} stars, and {3} honor."
                 : "The war against {0} has ended with {1} to {2} stars: nobody has won.";
  sendMail(player, text, {{"gem", sign > 0 ? war.plan["gems"].get<int>() : 0}},
           json::array({enemy, ours, theirs, std::abs(honor)}));
  announceMail(call, player);
}

void payAlliance(Call& call, const OlderWar& war) {
  const std::string id = war.kept->at("union_id");
  const int ours = war.ownStars(), theirs = war.theirStars();
  const int stars = ((ours > theirs) - (ours < theirs)) * war.plan["robbed"]["stars"].get<int>();
  if (allianceStands(call, id))
    changeAlliance(call, {{"stars", std::max(0, allianceOf(call, id)["star"].get<int>() + stars)}},
                   id);
}

// Who was in the alliance when it declared the war, or has fought in it. Older records lack that.
json fightersOf(Call& call, const OlderWar& war) {
  json ids = war.kept->value("members", json());
  if (ids.is_array()) return ids;
  for (const std::string& id : call.server.players.ids()) {
    if (war.kept->at("union_id") == allianceIdOf(*call.server.players.look(id))) ids.push_back(id);
  }
  return ids;
}

}  // namespace

static void settle(Call& call, const OlderWar& war) {
  json& paid = (*war.kept)["paid"];
  if (!paid.is_array()) paid = json::array();
  const bool isFirst = paid.empty();
  const std::string id = war.kept->at("enemy");
  // Also of one that alliances.json has no more.
  const std::string enemy = allianceStands(call, id) ? allianceOf(call, id)["name"] : json(id);
  const json fighters = fightersOf(call, war);
  (*war.kept)["settled"] = true;
  if (isFirst) settleApart("the war of an alliance", [&] { payAlliance(call, war); });
  for (const std::string id : fighters) {
    const bool waits = std::ranges::find(paid, json(id)) == paid.end();
    if (!waits || !call.server.players.look(id)) continue;
    paid.push_back(id);
    settleApart("the war of player " + id, [&] { payFighter(call, war, id, enemy); });
  }
}

void settleOlderWars(Call& call) {
  for (const OlderWar& war :
       warsWhere(call, [](const json& one) { return !one.contains("settled"); })) {
    settleApart("an older war", [&] {
      if (war.end().isFinal()) settle(call, war);
    });
  }
}

namespace {

// The answer instead of a war that goes on; none when there is one.
json withoutWar(Call& call) {
  settleEndings(call);
  if (membership(call).value("union_id", "").empty()) return {{"code", NoAlliance}};
  const auto war = lastWar(call);
  if (war && war->end().isOpen()) return nullptr;
  const bool lost = war && war->end().isFinal() && war->theirStars() > war->ownStars();
  return {{"code", NoWar},
          {"shield", lost ? std::int64_t(war->end().closes) + war->plan["shield"].get<int>() : 0}};
}

json getOlderWar(Call& call) {
  if (const json none = withoutWar(call); !none.is_null()) return none;
  const OlderWar war = *lastWar(call);
  const json enemy = allianceOf(call, war.kept->at("enemy"));
  return {{"ourstar", war.ownStars()},
          {"theirstar", war.theirStars()},
          {"theirname", enemy["name"]},
          {"theiruid", enemy["union_id"]},
          {"theirbanner", enemy["flag"]}};
}

json getEnemies(Call& call) {
  const json none = withoutWar(call);
  if (none.is_null()) return {{"code", AtWar}};
  if (none["code"] == NoAlliance) return none;
  const json robbed = planOfOlderWar(call)["robbed"];
  json enemies = json::array();
  const json alliances = call.server.sample("alliances.json")["alliances"];
  for (const json& one : alliances) {
    if (one["union_id"] == membership(call)["union_id"] || enemies.size() == 2) continue;
    const json enemy = allianceOf(call, one["union_id"]);
    enemies.push_back({{"rank", enemies.size() + 1},
                       {"achieve", enemy["repute"]},
                       {"robachieve", robbed["points"]},
                       {"robstar", robbed["stars"]},
                       {"name", enemy["name"]},
                       {"uid", enemy["union_id"]},
                       {"banner", enemy["flag"]}});
  }
  return {{"ourachieve", robbed["points"]},
          {"ourstar", robbed["stars"]},
          {"difftime", -1},
          {"unions", enemies}};
}

json declare(Call& call) {
  const json none = withoutWar(call);
  if (none.is_null()) return {{"code", AtWar}};
  if (none["code"] == NoAlliance) return none;
  const int rank = membership(call).value("role_grade", 0);
  if (rank != Praetor && rank != Caesar) return {{"code", NoRight}};
  const json enemies = getEnemies(call)["unions"];
  if (std::ranges::none_of(enemies,
                           [&](const json& one) { return one["uid"] == call.text("uid"); }))
    return {{"code", NotOffered}};
  const json enemy = allianceOf(call, call.text("uid"));
  json& player = call.player();
  if (player.contains("older_war")) player["former_wars"].push_back(player["older_war"]);
  constexpr std::size_t most = 5;
  if (player.contains("former_wars") && player["former_wars"].size() > most)
    player["former_wars"].erase(0);
  json members = json::array();
  const json alliance = allianceOf(call, membership(call)["union_id"]);
  for (const json& member : alliance["members"]) members.push_back(member["uid"]);
  player["older_war"] = {{"union_id", membership(call)["union_id"]},
                         {"enemy", enemy["union_id"]},
                         {"declared", std::int64_t(now())},
                         {"members", members},
                         {"attacks", json::array()},
                         {"bought", json::array()}};
  return json::object();
}

int countOf(const json& list, const json& uid, int day, const char* by = nullptr) {
  return static_cast<int>(std::ranges::count_if(list, [&](const json& one) {
    return one["uid"] == uid && one["day"] == day && (!by || one["by"] == by);
  }));
}

json membersOf(Call& call, const OlderWar& war) {
  json members = json::array();
  int rank = 0;
  const json alliance = allianceOf(call, membership(call)["union_id"]);
  for (const json& member : alliance["members"]) {
    const json& uid = member["uid"];
    json status = json::array();
    int stars = 0;
    for (int day = 0; day < days; ++day) {
      status.push_back({{"v", countOf(war.kept->at("attacks"), uid, day)},
                        {"s", countOf(war.kept->at("bought"), uid, day, "self")},
                        {"c", countOf(war.kept->at("bought"), uid, day, "caesar")}});
    }
    for (const json& attack : war.kept->at("attacks")) {
      if (attack["uid"] == uid) stars += attack["star"].get<int>();
    }
    members.push_back({{"rank", ++rank},
                       {"name", member["nickname"]},
                       {"uid", uid},
                       {"star", stars},
                       {"status", status}});
  }
  return members;
}

json getDetails(Call& call) {
  if (const json none = withoutWar(call); !none.is_null()) return none;
  const OlderWar war = *lastWar(call);
  const bool prepares = now() < war.begun();
  return {{"code", prepares ? Preparing : 0},
          {"endtime", std::int64_t(prepares ? war.begun() : war.end().closes)},
          {"day", war.day()},
          {"members", membersOf(call, war)}};
}

// Members buy one attack a day for themselves, their leader two for each of them. Nobody pays more
// than he was told.
json buyAttack(Call& call) {
  if (const json none = withoutWar(call); !none.is_null()) return none;
  const OlderWar war = *lastWar(call);
  const json uid = call.text("uid");
  json& bought = (*war.kept)["bought"];
  const auto reply = [&](int code) -> json {
    return {{"code", code},
            {"gem", call.player()["role"]["gem"]},
            {"day", war.day()},
            {"selfbought", countOf(bought, uid, war.day(), "self")},
            {"caeserbought", countOf(bought, uid, war.day(), "caesar")}};
  };
  const bool first = countOf(bought, uid, war.day(), "self") == 0;
  const bool leads = membership(call).value("role_grade", 0) == Caesar;
  const json members = allianceOf(call, membership(call)["union_id"])["members"];
  const bool isMember =
      std::ranges::any_of(members, [&](const json& member) { return member["uid"] == uid; });
  if (!isMember || (uid != call.playerId() && !leads)) return reply(NoRight);
  if (!first && (!leads || countOf(bought, uid, war.day(), "caesar") >= 2)) {
    return reply(BoughtEnough);
  }
  const char* const by = first ? "self" : "caesar";
  const int price = war.plan["price_of_attack"][by];
  if (call.asked.value("price", price) != price) return reply(BoughtEnough);
  if (call.player()["role"]["gem"] < price) return reply(TooFewGems);
  pay(call.player(), "gem", price);
  bought.push_back({{"uid", uid}, {"day", war.day()}, {"by", by}});
  return reply(0);
}

// The enemies, those first whose town center is as high as the caller's.
std::vector<json> enemiesOf(Call& call, const OlderWar& war) {
  const int town = call.player()["role"].value("town", 1);
  auto enemies = allianceOf(call, war.kept->at("enemy"))["members"].get<std::vector<json>>();
  std::erase_if(enemies, [&](const json& one) { return call.server.players.look(one["uid"]); });
  std::ranges::stable_sort(
      enemies, {}, [&](const json& one) { return std::abs(one["town"].get<int>() - town); });
  return enemies;
}

// Since an attack has begun, until its end was told.
bool isFighting(Call& call, const json& war) {
  return war.value("fighting", json::object()).contains(call.playerId());
}

json meet(Call& call, const OlderWar& war, const json& enemy) {
  const bool leads = enemy.value("role_grade", 0) == Caesar;
  const int worth = leads ? war.plan["stars_of_leader"].get<int>() : 1;
  for (const OlderWar& former :
       warsWhere(call, [&](const json& one) { return isFighting(call, one); }))
    (*former.kept)["fighting"].erase(call.playerId());
  (*war.kept)["fighting"][call.playerId()] = worth;
  return {{"opponent_id", enemy["uid"]},
          {"battle_id", beginBattle(call, enemy["uid"])["battle_id"]},
          {"starmultiple", worth}};
}

json attackInOlderWar(Call& call) {
  if (const json none = withoutWar(call); !none.is_null()) return none;
  const OlderWar war = *lastWar(call);
  const json uid = call.playerId();
  const int made = countOf(war.kept->at("attacks"), uid, war.day());
  const int allowed =
      war.plan["attacks"].get<int>() + countOf(war.kept->at("bought"), uid, war.day());
  if (now() < war.begun()) return {{"code", NobodyThere}};
  if (made >= allowed) return {{"code", NoAttacks}, {"day", war.day()}, {"count", made}};
  const auto enemies = enemiesOf(call, war);
  if (enemies.empty()) return {{"code", NobodyThere}};
  // It counts now: whoever ends his game in the middle has lost it.
  (*war.kept)["attacks"].push_back({{"uid", uid}, {"day", war.day()}, {"star", 0}});
  json& members = (*war.kept)["members"];
  const bool isNew = std::ranges::find(members, uid) == members.end();
  if (members.is_array() && isNew) members.push_back(uid);
  return meet(call, war, enemies[0]);
}

json changeOpponent(Call& call) {
  if (const json none = withoutWar(call); !none.is_null()) return none;
  const OlderWar war = *lastWar(call);
  auto enemies = enemiesOf(call, war);
  if (enemies.empty() || !isFighting(call, *war.kept)) return {{"code", NobodyThere}};
  if (enemies.size() > 1) {  // otherwise he meets the same one, and pays nothing
    const json gems = call.player()["role"]["gem"];
    if (gems < war.plan["price_of_opponent"]) return {{"code", TooFewGems}, {"gem", gems}};
    pay(call.player(), "gem", war.plan["price_of_opponent"]);
    const json present = std::prev(call.player()["battles"].end()).value()["defense_uid"];
    std::erase_if(enemies, [&](const json& one) { return one["uid"] == present; });
  }
  json reply = meet(call, war, enemies[dice(static_cast<int>(enemies.size()))]);
  reply["gem"] = call.player()["role"]["gem"];
  return reply;
}

// Battles of the later war end with the same operation; those tell no stars. Whoever was sent away
// meanwhile has fought all the same.
json end(Call& call) {
  if (!call.asked.contains("star")) return call.also("battle.endBattle");
  const auto wars = warsWhere(call, [&](const json& war) { return isFighting(call, war); });
  if (wars.empty()) return {{"code", NoAttacks}};
  const OlderWar& war = wars.back();
  if (war.end().isFinal()) return {{"code", NoWar}};
  const int worth = (*war.kept)["fighting"][call.playerId()];
  json* fought = nullptr;  // his last one
  (*war.kept)["fighting"].erase(call.playerId());
  const int stars = std::clamp(call.number("star"), 0, 3 * worth);
  for (json& attack : (*war.kept)["attacks"]) {
    if (attack["uid"] == call.playerId()) fought = &attack;
  }
  if (fought) (*fought)["star"] = stars;
  json items = json::array();
  const json& loot = war.plan["loot"];
  for (int i = 0; i < std::min(stars, static_cast<int>(loot.size())); ++i) {
    settleApart("the loot of player " + call.playerId(), [&] {
      for (json item : addOrSend(call, loot[i]["item_code"], loot[i]["stack"])) {
        item["add_stack"] = loot[i]["stack"];
        items.push_back(item);
      }
    });
  }
  return {{"items", items}};
}

const Operations olderWar{
    {"unionbattle.getUnionBattleBaseInfo", getOlderWar},
    {"unionbattle.searchUnions", getEnemies},
    {"unionbattle.startUnionBattle", declare},
    {"unionbattle.getUnionBattleInfo", getDetails},
    {"unionbattle.buyChallenge", buyAttack},
    {"unionbattle.startBattle", attackInOlderWar},
    {"unionbattle.changeOpponent", changeOpponent},
    {"unionbattle.endBattle", end},
};

}  // namespace
