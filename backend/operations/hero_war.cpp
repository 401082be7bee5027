// The war of heroes, which this server fights itself: heroes march towards each other on their
// roads, and whoever gets through attacks the town. hero_war.json has the numbers; a player keeps
// his roads, the opponent and the last battle under "hero_war".
#include "backend/operations/Counts.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Resources.h"

namespace {

// Runs a war from the search for an opponent to the log of the battle. The usual order is search,
// lock, if wanted changeBonuses, then start and getHeroLog. What connects them is the player's
// "hero_war": search stores "opponent", lock adds "buffs", and start uses up the buffs and leaves
// "log". The battle is computed completely within start and recorded as timed commands, so the log
// holds everything that happened.
json rulesOf(Call& call) { return call.server.sample("hero_war.json"); }

json& warOf(Call& call) {
  json& war = call.player()["hero_war"];
  // An "end" of 0 lies in the past, so a new player can search at once.
  if (war.is_null()) war = {{"heroes", json::array()}, {"star", 0}, {"end", 0}};
  return war;
}

void payFor(Call& call, const json& price) {
  pay(call.player(), price["type"] == 0 ? "gold" : "gem", price["price"]);
}

// In order: which of them comes first makes no difference in the battle.
json drawBonuses(const json& rules) {
  std::vector<json> bonuses;
  // Ids start at 1, and Battle::add subtracts 1 again to find the bonus. The same bonus can be
  // drawn more than once and then counts each time.
  for (int i = 0; i < 3; ++i) {
    bonuses.push_back({{"id", 1 + dice(static_cast<int>(rules["bonuses"].size()))}, {"level", 1}});
  }
  // Sorting gives the same three bonuses the same JSON in whatever order they were drawn, which
  // matters when changeBonuses hands the old set to drawOther.
  std::ranges::sort(bonuses);
  return bonuses;
}

// Stars and end time are those in the war at the moment of the call. The same structure serves the
// replies and the log.
json ownSide(Call& call, const json& war) {
  const json profile = call.player().value("profile", json::object());
  return {{"status",
           {{"avatar", profile.value("avatar", 0)},
            {"avatar_frame", profile.value("avatar_frame", 0)},
            {"star", war["star"]},
            {"last_war_end_time", war["end"]},
            {"remain_times", left(call, call.player(), Count::HeroBattles)},
            {"nickname", call.player()["role"]["nickname"]}}},
          {"attack_hero_list", war["heroes"]}};
}

json summary(Call& call, const json& rules, const json& war) {
  json reply = {{"player", ownSide(call, war)},
                {"battle_status",
                 {{"last_war_end_time", war["end"]},
                  {"remain_times", left(call, call.player(), Count::HeroBattles)},
                  {"buy_remain_times", left(call, call.player(), Count::BoughtHeroBattles)},
                  {"buy_price_type", rules["buy"]["type"]},
                  {"buy_price", rules["buy"]["price"]},
                  {"search_price_type", rules["search"]["type"]},
                  {"search_price", rules["search"]["price"]},
                  {"change_buffer_price_type", rules["change"]["type"]},
                  {"change_buffer_price", rules["change"]["price"]}}},
                {"res", resources(call.player())}};
  // Without a search there is no opponent, and the key is left out.
  if (war.contains("opponent")) reply["oppo"] = war["opponent"];
  return reply;
}

json getHeroWar(Call& call) {
  const json rules = rulesOf(call);
  json& war = warOf(call);
  // Asking for the status discards the opponent, so lock refuses until a new search is paid for.
  // The log of the last battle remains.
  war.erase("opponent");
  war.erase("buffs");  // of a battle against him
  return summary(call, rules, war);
}

json search(Call& call) {
  const json rules = rulesOf(call);
  json& war = warOf(call);
  // "end" is set by start to the time of the battle plus a rest, and until then no search is
  // possible.
  if (war["end"] > now()) throw Refusal{-1, "the last war is still running"};
  if (left(call, call.player(), Count::HeroBattles) < 1) throw Refusal{-1, "no battles are left"};
  payFor(call, rules["search"]);
  const json& kinds = rules["heroes"];
  const int first = dice(static_cast<int>(kinds.size()));
  json heroes = json::array();
  for (int i = 0; i < 3; ++i) {
    // Takes three neighbours from the list and wraps at its end: with 5 kinds and a first of 4,
    // roads 1, 2 and 3 get kinds 4, 0 and 1. They differ as long as the list has at least three.
    heroes.push_back({{"avatar", kinds[(first + i) % kinds.size()]}, {"road", 1 + i}});
  }
  const json& names = rules["opponents"];
  // The pointer lookup yields null when there was no opponent before.
  const json former = war.value("/opponent/status/nickname"_json_pointer, json());
  const json name = drawOther(former, [&] { return names[dice(static_cast<int>(names.size()))]; });
  war["opponent"] = {{"status", {{"avatar", dice(6)}, {"star", war["star"]}, {"nickname", name}}},
                     {"attack_hero_list", heroes}};
  return summary(call, rules, war);
}

json lock(Call& call) {
  const json rules = rulesOf(call);
  json& war = warOf(call);
  if (!war.contains("opponent")) throw Refusal{-1, "there is no opponent"};
  // Only checked here; the battle is counted in start.
  if (left(call, call.player(), Count::HeroBattles) < 1) throw Refusal{-1, "no battles are left"};
  // Bonuses are drawn once. Locking again returns the same ones, so a new draw costs the price in
  // changeBonuses.
  if (!war.contains("buffs"))
    war["buffs"] = {{"player", drawBonuses(rules)}, {"oppo", drawBonuses(rules)}};
  return {{"buffs", war["buffs"]}, {"battle_status", summary(call, rules, war)["battle_status"]}};
}

json changeBonuses(Call& call) {
  const json rules = rulesOf(call);
  json& war = warOf(call);
  if (!war.contains("buffs")) throw Refusal{-1, "there is no opponent"};
  payFor(call, rules["change"]);
  json& own = war["buffs"]["player"];
  // Only the player's bonuses are drawn again; the opponent keeps his.
  own = drawOther(own, [&] { return drawBonuses(rules); });
  return {{"buffs", war["buffs"]}, {"res", resources(call.player())}};
}

json buyBattle(Call& call) {
  const json rules = rulesOf(call);
  json& war = warOf(call);
  countOne(call, call.player(), Count::BoughtHeroBattles);
  payFor(call, rules["buy"]);
  return summary(call, rules, war);
}

// The battle

struct Hero {
  // "at" is the position on the road, from 0 at the player's town to the road's full length at the
  // opponent's. A hero with no hp left stays in the list and is skipped, so pointers to heroes
  // hold during the fight.
  int avatar, road;
  std::string side;
  double at, hp, damage, step;
};

// start fills this by position, as rules, commands, heroes and towns, so the order of the fields
// must not change.
struct Battle {
  json rules, commands = json::array();
  std::vector<Hero> heroes;
  std::map<std::string, double> towns;  // hit points, by side

  // An avatar of 0 stands for the town, or for no hero at all. Values are rounded down, so a move
  // of -2.5 is told as -3 while the hero's own position stays exact.
  void tell(double time, const std::string& side, int avatar, const char* type, double value = 0) {
    commands.push_back({{"time", time},
                        {"side", side},
                        {"avatar", avatar},
                        {"type", type},
                        {"value", std::floor(value)}});
  }
  void add(const json& list, const std::string& side, const json& bonuses, int town) {
    for (const json& placed : list) {
      const json& usual = rules["hero"];
      // Growth counts three times per town level: 1.1 at level 1 gives 1.1 to the third power,
      // about 1.33. start passes the player's town level for both sides, so their heroes grow
      // alike.
      const double growth = std::pow(usual["growth"].get<double>(), town * 3);
      Hero hero{placed["avatar"],
                placed["road"],
                side,
                side == "player" ? 0.0 : rules["road"].get<double>(),
                usual["hp"].get<double>() * growth,
                usual["damage"].get<double>() * growth,
                usual["step"]};
      for (const json& bonus : bonuses) {
        const json& change = rules["bonuses"][bonus["id"].get<int>() - 1];
        // A bonus changes only the values that it names; the others are multiplied by 1.
        hero.hp *= change.value("hp", 1.0);
        hero.damage *= change.value("damage", 1.0);
        hero.step *= change.value("step", 1.0);
      }
      heroes.push_back(hero);
    }
  }
  // The first living enemy ahead on the road.
  Hero* enemyOf(const Hero& hero) {
    Hero* next = nullptr;
    for (Hero& other : heroes) {
      if (other.hp <= 0 || other.road != hero.road || other.side == hero.side) continue;
      // The nearest one by distance. When two are equally near, the one added earlier stays
      // chosen.
      if (!next || std::abs(other.at - hero.at) < std::abs(next->at - hero.at)) next = &other;
    }
    return next;
  }
  void act(Hero& hero, double time) {
    const bool right = hero.side == "player";
    const std::string other = right ? "oppo" : "player";
    const double end = right ? rules["road"].get<double>() : 0.0;
    Hero* const enemy = enemyOf(hero);
    // With no living enemy on the road, the hero heads for the other side's town.
    const double distance = std::abs((enemy ? enemy->at : end) - hero.at);
    if (distance > rules["hero"]["reach"].get<double>()) {
      // The last step is cut to the remaining distance, so nobody runs past the target: with 7 to
      // go and a step of 10 he moves 7. The sign turns the opponent's heroes towards 0.
      const double step = std::min(hero.step, distance) * (right ? 1 : -1);
      hero.at += step;
      return tell(time, hero.side, hero.avatar, "move", step);
    }
    // The factor runs from 80 to 119 percent: a damage of 50 becomes 40 to 59.5.
    const double damage = hero.damage * (80 + dice(40)) / 100;
    tell(time, hero.side, hero.avatar, "attack");
    tell(time, other, enemy ? enemy->avatar : 0, "damage", damage);
    // A reference, so that the same subtraction hits either the enemy or the town.
    double& hp = enemy ? enemy->hp : towns[other];
    hp -= damage;
    if (hp <= 0) tell(time, other, enemy ? enemy->avatar : 0, "dead");
  }
  bool fight() {                   // true when the player wins
    tell(0, "player", 0, "move");  // games never play the first command
    double time = 1;
    // At most 149 rounds are fought, from time 1 to 149, so a battle in which nobody gets through
    // still ends.
    for (; time < 150 && towns["player"] > 0 && towns["oppo"] > 0; ++time) {
      for (Hero& hero : heroes) {
        // Checked before each act, because someone earlier in the same round may have killed this
        // hero or brought down a town. Heroes act in the order in which they were added, the
        // player's first.
        if (hero.hp > 0 && towns["player"] > 0 && towns["oppo"] > 0) act(hero, time);
      }
    }
    // When time runs out, the town with more hit points left wins; a draw goes to the opponent.
    const bool won = towns["player"] > towns["oppo"];
    tell(time, won ? "player" : "oppo", 0, "result");
    return won;
  }
};

// Those on a road, each of them once.
json placedHeroes(Call& call) {
  constexpr std::size_t most = 5;
  json placed = json::array();
  for (const json& hero : call.asked.at("attack_hero_list")) {
    const int id = hero.at("avatar"), road = hero.at("road");
    // Only heroes already placed are compared, so a hero listed without a road does not block a
    // later entry.
    const bool again =
        std::ranges::any_of(placed, [&](const json& one) { return one["avatar"] == id; });
    if (!hasHero(call, id) || again || road > 3) throw Refusal{-1, "this hero cannot fight there"};
    // A road of 0 or less means that the hero stays out. He must be owned all the same, as the
    // check above comes first.
    if (road > 0) placed.push_back({{"avatar", id}, {"road", road}});
  }
  if (placed.empty() || placed.size() > most) throw Refusal{-1, "one to five heroes fight"};
  return placed;
}

json start(Call& call) {
  const json rules = rulesOf(call);
  // "buffs" marks a battle that is prepared but not yet fought. Since it is erased once the battle
  // begins, a repeated start finds only the log and gets the same id without a second battle being
  // counted.
  json& war = warOf(call);
  // Who leaves during the battle sends the start again: it is the same battle.
  if (!war.contains("buffs") && war.contains("log"))
    return {{"battle_id", war["log"]["battle_id"]}, {"res", resources(call.player())}};
  if (!war.contains("buffs")) throw Refusal{-1, "there is no opponent"};
  countOne(call, call.player(), Count::HeroBattles);
  const json own = placedHeroes(call);
  // A copy, so the stored opponent keeps his full line-up. It is only ever shortened: two own
  // heroes meet two, but five meet the three that search placed.
  json others = war["opponent"]["attack_hero_list"];
  while (others.size() > own.size()) others.erase(others.size() - 1);  // as many on both sides
  const json buffs = war["buffs"];
  war.erase("buffs");  // of one battle
  const int town = call.player()["role"].value("town", 1);
  Battle battle{rules, json::array(), {}, {{"player", rules["town"]}, {"oppo", rules["town"]}}};
  battle.add(own, "player", buffs["player"], town);
  battle.add(others, "oppo", buffs["oppo"], town);
  // Roads and towns are recorded before the fight, because act changes positions and hit points.
  // The log needs the state at the start to play the commands from.
  json roads = json::array(), towns = json::array();
  for (int road = 1; road <= 3; ++road) {
    json there = json::array();
    for (const Hero& hero : battle.heroes) {
      if (hero.road != road) continue;
      there.push_back({{"avatar", hero.avatar},
                       {"side", hero.side},
                       {"road", road},
                       {"currentX", hero.at},
                       {"hp", static_cast<int>(hero.hp)}});
    }
    roads.push_back({{"id", road}, {"distance", rules["road"]}, {"avatars", there}});
  }
  for (const char* const side : {"player", "oppo"}) {
    towns.push_back({{"side", side}, {"avatar", 0}, {"hp", rules["town"]}});
  }
  const bool won = battle.fight();
  const int star = war["star"];
  const std::string id = std::to_string(std::int64_t(now() * 1000));
  // Set before ownSide is called, so that the log shows the heroes of this battle.
  war["heroes"] = own;
  // Written before the update below, so the log holds the stars and end time from before the
  // battle.
  war["log"] = {{"battle_id", id},
                {"player", ownSide(call, war)},
                {"oppo", war["opponent"]},
                {"init", {{"buffers", buffs}, {"towns", towns}, {"roads", roads}}},
                {"cmds", battle.commands}};
  // Stars stay between 0 and 5: a win at 5 leaves 5, and a defeat at 0 leaves 0.
  war.update({{"end", int(now()) + rules["rest"].get<int>()},
              {"star", std::clamp(star + (won ? 1 : -1), 0, 5)}});
  if (won) earn(call.player(), "arena_coin", rules["coins"]);
  return {{"battle_id", id}, {"res", resources(call.player())}};
}

json getHeroLog(Call& call) {
  const json& war = call.player()["hero_war"];
  // Only the last battle is kept, so an older id is refused. The test for an object comes first,
  // because a player without a war has null here.
  if (!war.is_object() || !war.contains("log") || war["log"]["battle_id"] != call.text("battle_id"))
    throw Refusal{-1, "there was no such battle"};
  return war["log"];
}

const Operations heroWar{
    {"herobattle.getplayerstatus", getHeroWar}, {"herobattle.changeOpponent", search},
    {"herobattle.lockOpponent", lock},          {"herobattle.changeBuffer", changeBonuses},
    {"herobattle.buyChallenge", buyBattle},     {"herobattle.startbattle", start},
    {"herobattle.getBattleLog", getHeroLog},
};

}  // namespace
