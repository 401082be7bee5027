// What the highest VIP level says that it brings, done until the server lets him do no more. The
// levels below are held to the same rules by smaller numbers.
#include "config/shop/VipConf.h"
#include "config/shop/VipConfManager.h"
#include "game/AtHand.h"
#include "shop/vip/PrivilegeCard.h"
#include "tests/backend/Game.h"
#include "tests/promises/Promises.h"

namespace {

// Counts how often the server agrees before its first refusal: if times 0, 1 and 2 succeed and 3
// is refused, the answer is 3. It uses the allowance up, so a second count starts from what is
// left, and it ends only if the server refuses at some point.
template <class Request>
int timesOf(const Game& game, const char* operation, Request request) {
  for (int time = 0;; ++time) {
    ValueMap asked = request(time);
    asked["time"] = time;  // each is another request
    if (game.call(operation, asked).get("code").as<int>() != 0) return time;
  }
}
int timesOf(const Game& game, const char* operation) {
  return timesOf(game, operation, [](int) { return ValueMap(); });
}

// The challenges are bought first, because the sweeps are counted with the bought ones included;
// how many were bought does not matter here.
int sweepsOfChallenges(const Game& game) {
  timesOf(game, "union.buyChallenge");  // as many as can be had
  return timesOf(game, "vip.raidNewUnion");
}

// The answer is the difference in the player's iron, so what he had before does not count.
int dailyIron(const Game& game) {
  const int before = game.roleVariable("iron");
  game.call("vip.getIron", {});
  return game.roleVariable("iron") - before;
}

// Asks for the VIP gifts first and then adds up the stacks in the whole mailbox: stacks of 8 and 3
// make 11. Mails without items are passed over.
int gifts(const Game& game) {
  game.call("vip.getVip", {});
  int gifts = 0;
  const Value mails = game.call("message.getUserMessages", {}).get("data");
  for (const Value& mail : *mails.list()) {
    const Value items = mail.map()->get("items");
    if (!items.list()) continue;
    for (const Value& item : *items.list()) gifts += item.map()->get("stack").as<int>();
  }
  return gifts;
}

// A line for each kind of privilege. What everybody may do comes first, unless it is counted in.
const struct {
  // Serves both to find the line on the card and as the key of the promise. "gifts" is a key of
  // its own, filled from the lines that end in a count such as x8.
  std::string caption;
  // True where the promised number already contains what everybody has, so nothing is subtracted
  // for the ordinary player.
  bool countsAll;
  int (*use)(const Game&);
} privileges[] = {
    {"VIP_Dungeons", false,
     [](const Game& game) {
       return timesOf(game, "vip.raidSingle", [](int) { return ValueMap{{"id", "1"}}; });
     }},
    {"VIP_EmpireOfRaids", false, sweepsOfChallenges},
    {"VIP_Alchemy", false,
     [](const Game& game) {
       return timesOf(game, "vip.heroRecovery", [](int time) {
         // Each request needs another hurt hero. beginAs leaves 620 to 625 hurt, so time 0 asks
         // for 620 and time 5 for the last of them.
         return ValueMap{{"hero_id", 620 + time}};
       });
     }},
    {"VIP_ChallengeCount", false,
     [](const Game& game) {
       return timesOf(game, "challenge.challenge", [](int time) {
         return ValueMap{{"challenge_uid", std::to_string(900001 + time)}};
       });
     }},
    {"VIP_ArenaCount", false,
     [](const Game& game) { return timesOf(game, "herobattle.buyChallenge"); }},
    {"VIP_PetRaid", false, [](const Game& game) { return timesOf(game, "petraid.battleEnter"); }},
    {"VIP_GetIron", false, dailyIron},
    {"VIP_Bless", true,
     [](const Game& game) {
       return game.call("Blessing.getBlessingData", {}).get("vip_times").as<int>();
     }},
    {"gifts", false, gifts},
};

// "Daily iron: 2500", "World Horn x8"
std::map<std::string, int> promisedBy(const Conf::VipConf& level) {
  // Needs the running game, since the card itself writes the lines that are read here.
  Driver::click("btnVip");
  Driver::wait(1);
  PrivilegeCard& card = *Scene::all<PrivilegeCard>(true).at(0);
  card.SetVipConfig(Conf::VipConfManager::Instance()->GetVip(level.level));
  std::map<std::string, int> promised;
  for (const std::string& line : text::split(card.txtPrevilege->text(), '\n')) {
    std::smatch found;
    if (std::regex_match(line, found, std::regex(R"(.* x(\d+))"))) {
      // Several items may be given, so their counts are added together under one key.
      promised["gifts"] += std::stoi(found[1]);
    } else if (std::regex_match(line, found, std::regex(R"((.*:) *(\d+))"))) {
      // The colon stays in found[1], so "Daily iron: 2500" is looked up as "Daily iron:" and a
      // caption that merely begins with the same words does not fit.
      for (const auto& one : privileges)
        if (textOf(one.caption.c_str()).starts_with(found[1].str()))
          promised[one.caption] = std::stoi(found[2]);
    }
  }
  return promised;
}

// Two players made here differ in name, id, union and money spent, so other results come from the
// VIP level. The file must be written before the backend that shall know the player starts.
void beginAs(const std::string& name, int id, int spent) {
  Record player = richPlayerNamed(name, id);
  player.set("vip", ValueMap{{"cost", spent}});
  player.set("stages.energy_num", 99);
  // The stage that the sweeps of VIP_Dungeons ask for, already won with three stars.
  player.set("stages.level_data", ValueList{ValueMap{{"id", "1"}, {"star", 3}}});
  player.set("role.union", ValueMap{{"union_id", name},
                                    {"name", name},
                                    {"flag", 2},
                                    {"slogan", ""},
                                    {"restriction", -1},
                                    {"level", 1},
                                    {"stars", 0},
                                    {"role_grade", 4}});
  for (int hero = 620; hero <= 625; ++hero)
    player.set(fmt::format("role.hero_list.hero_id={}.recover_start_time", hero), 2e9);  // hurt
  writeDown(player);
}

TEST_F(Promises, AVipDoesWhatHisLevelPromises) {
  const auto highest = Conf::VipConfManager::Instance()->MaxVip();
  const int spent = highest->cost;
  const auto promised = promisedBy(*highest);
  // A privilege without its line on the card shows up here, before promised.at would throw for it.
  EXPECT_EQ(promised.size(), std::size(privileges));
  // The money spent and the promises have been copied by now, so nothing below needs the game's
  // tables. The old backend ends before the players and the energy limit are written, and the new
  // one starts with them.
  Statics::reset();  // this game ends
  backend->end();
  beginAs("Anybody", 2001, 0);
  beginAs("Vip", 2002, spent);
  data.change("energy.json", R"("max_energy": 10)", R"("max_energy": 99)");  // else he comes back
  backend.emplace(0, "--game " + data.folder);
  Game anybody(*backend), vip(*backend);
  anybody.logIn("Anybody");
  vip.logIn("Vip");
  for (const auto& [caption, countsAll, use] : privileges) {
    // What anybody can do is the measure: if he succeeds 2 times and the VIP 5 times, the card
    // must promise 3.
    const int usual = countsAll ? 0 : use(anybody);
    EXPECT_EQ(use(vip) - usual, promised.at(caption)) << caption;
  }
}

}  // namespace
