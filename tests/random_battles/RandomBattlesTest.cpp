// Battles as chance has them, between players who own anything there is. Somebody else then watches
// each of them from the server's record, and sees the same at every step. SEED=17 BATTLES=20 fights
// others, and more; with ONLY=12 just the battle against player 12. KEEP=FOLDER
// only fights them, and KEPT=FOLDER then watches them, perhaps on another system.
#include <gtest/gtest.h>

#include "alliance/guild/GuildRankData.h"
#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/store/RecordText.h"
#include "engine/web/WebRequest.h"
#include "game/QELUtility.h"
#include "game/map/AStarPathMicro.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "modes/player_challenges/ChallengeManager.h"
#include "net/session/SnsGameManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/battle/FieldState.h"
#include "tests/random_battles/RandomPlayers.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace {

// Fights battles drawn by chance in one running game, notes the whole field after each step, then
// opens the stored record as another or the same player and compares step by step. A Diary writes
// the pages both times; fight() returns them in a Battle, and watch() and see() hold the replay
// against them. Attacker gives the orders, while reach() and reachHome() bring the screens to a
// known place in between. Choices come from seeded Draw objects, so an added, dropped or moved
// draw changes what follows it. Backend and game live in scopes that must end before the next
// player's begin on the same folder.
int setting(const char* name, int otherwise) {
  const char* const wanted = std::getenv(name);
  // A variable that is set but does not begin with a number makes std::stoi throw, and that
  // includes an empty one.
  return wanted ? std::stoi(wanted) : otherwise;
}

// Notes after each step of a battle or its replay how everybody is, and the result so far.
class Diary : public Component {
 public:
  // The index is the step's number. A step that was not noted leaves an empty page, which see()
  // passes over.
  std::vector<std::string> pages;

  void onStep() override {
    const ReplayManager& replay = *ReplayManager::instance();
    const auto field = QELCamera::ActiveScene<HighLimitSceneManger>();
    if (!field || (!replay.isReplay && !replay.isRecording)) return;
    const std::size_t step = replay.fixedUpdateCount();
    // The list only grows. If the first step noted is 7, it gets eight pages, and 0 to 6 stay
    // empty. A step noted twice keeps its later text.
    pages.resize(std::max(pages.size(), step + 1));
    // The score has the first line to itself, because see() cuts a page at its first line break
    // for the summary it prints.
    pages[step] = fmt::format("{} stars {}%\n{}", field->star(), field->overallDamageRatio(),
                              FieldState::text());
  }
  DESCRIBED(Diary)
};

DESCRIBE(Diary, Component) {
  CLASS_MARK(StepOrder{5000});  // after everybody
}

struct Battle {
  std::string id, about;
  std::vector<std::string> pages;
  DESCRIBED(Battle)
};

// These fields go into the files of a KEEP run and come back in a KEPT run. The pages must be
// among them, as the replay is compared with nothing else.
DESCRIBE(Battle) { FIELDS(id, about, pages); }

// Closes whatever the player is told meanwhile.
void reach(const std::string& wanted, double longest = 60) {
  // Only the waits are counted, so 60 means at most 120 rounds of half a second.
  for (double gone = 0; gone < longest && !Driver::sees(wanted); gone += 0.5) {
    for (const char* const one : {"UIHeroSoulGifts(Clone)/OK", "UIHeroSoulHintView(Clone)/OK",
                                  "FastLogUI/Close", "Continue", "EmpireAndRankUI/Close",
                                  "Return home", "InvitationCodeUi/No", "dialogUI/Buttons/btnOK"}) {
      // The wanted thing may itself be in this list: reach("Return home") has to stop with that
      // button still unpressed, while reachHome() relies on its being pressed here.
      if (one != wanted && Driver::sees(one)) Driver::click(one);
    }
    Driver::wait(0.5f);
  }
  // Looks once more, since the last round may have brought it. The exception carries the screen,
  // to show what stood in the way.
  if (!Driver::sees(wanted))
    throw std::runtime_error(wanted + " is not there:\n" + Driver::screen());
}

void reachHome() {
  reach("Attack");
  Driver::wait(4);  // news may come
  // Returns at once if nothing came in those four seconds. Otherwise it closes what has since
  // hidden the button.
  reach("Attack");
}

// Plays one battle from the first choice of troops to its end. It is made for a single fight(),
// because told_ and side_ carry on from one order to the next.
class Attacker {
 public:
  Attacker(Draw& chance, BattleSceneManager& battle) : chance_(chance), battle_(battle) {}

  std::string fight() {
    // One frame length holds for the whole fight. see() draws another for the replay, so equal
    // pages also mean that the steps do not depend on the frame rate.
    frame_ = chance_.from(std::array{1.0 / 60, 1.0 / 30, 0.05, 0.1, 0.2});
    gather();
    const bool leavesEarly = chance_.oneIn(5);
    const double longest = leavesEarly ? chance_.between(5, 60) : 200;
    double nextOrder = 0, gone = 0;
    // A reference, so that the loop below notices when the record begins to fill.
    const auto& sent = PlayerManager::instance()->battleData->BattleReplayData;
    // Even someone who leaves early stays until something of the record exists, or there would be
    // nothing to watch. Frames run inside order() for a held finger are not added to gone, so the
    // battle may last longer than gone says.
    for (; (gone < longest || sent.empty()) && !Driver::sees("Return home"); gone += frame_) {
      // An order at 2.0 that gives 0.3 makes the next one due at 2.3. With frames of 0.2 it comes
      // at 2.4. A pause of 0 means an order in the very next frame.
      if (gone >= nextOrder) nextOrder = gone + order();
      FrameLoop::frame(frame_);
    }
    // If "Return home" already shows, the battle ended by itself and there is nothing left to give
    // up.
    if (!Driver::sees("Return home") && Driver::sees("End battle")) {
      Driver::click("End battle");
      Driver::wait(0.5f);
      if (Driver::sees("OK")) Driver::click("OK");
    }
    return fmt::format("frames of {:.3f} s, {:.0f} s{}: {}", frame_, gone,
                       leavesEarly ? ", left early" : "", told_);
  }

 private:
  void gather() {
    auto& army = battle_.military();
    // Empties the battle's own map and keeps what was offered. Since army is a reference, whatever
    // is put in below is what the battle has.
    const auto available = std::exchange(army, {});
    // One to four draws of a kind. A kind drawn twice keeps the later count, so there may be fewer
    // kinds than draws.
    for (int i = chance_.between(1, 4); i > 0; --i)
      army[QELObjectID(chance_.between(AID_Footman, AID_Footman + 14))] = chance_.between(1, 25);
    // Heroes are taken only from those offered, each with two chances in three, because unlike the
    // troops they must be the player's own.
    for (const auto& [id, count] : available) {
      if (isHero(id) && !chance_.oneIn(3)) army[id] = 1;
    }
    for (int i = chance_.below(4); i > 0; --i)
      army[chance_.from(Conf::MagicConfManager::Instance()->ExistMagicConfs())->id] = 1;
    if (chance_.oneIn(2)) battle_.RefillSmallCastle();
    // The map was filled directly, so the counts taken from it are made anew before the first
    // order.
    battle_.CalculateArmyCount();
    for (const auto& [id, count] : army) told_ += fmt::format("{} {}, ", count, enumText(id));
  }

  Vec3 place() {
    constexpr int last = AStarPathMicro::GRID_SIZE - 1;
    // The side changes in at most one call of three, so troops mostly land in groups along one
    // edge instead of all around.
    if (chance_.oneIn(3)) side_ = chance_.below(4);
    // A cell one to six steps in from the edge: on side 1 with in = 3, x is last - 3 and y is
    // along.
    const int along = chance_.below(last), in = chance_.between(1, 6);
    MapPos cell = side_ == 0   ? MapPos{in, along}
                  : side_ == 1 ? MapPos{last - in, along}
                  : side_ == 2 ? MapPos{along, in}
                               : MapPos{along, last - in};
    // Spells go to the middle of the map, where they can hit something, and now and then a troop
    // is tried there too. The braces fix the order of the two draws, which plain function
    // arguments would not.
    if (isSpell(battle_.curArmyID()) || chance_.oneIn(8))
      cell = {chance_.between(30, 100), chance_.between(30, 100)};
    return QELUtility::MapPosToWorldPos(cell, OT_Avatar);
  }

  // Gives the seconds until the next one.
  double order() {
    std::vector<QELObjectID> left;
    for (const auto& [id, count] : battle_.military()) {
      // Used up kinds stay in the map with a count of zero, so they are sifted out here.
      if (count > 0) left.push_back(id);
    }
    // Comes before the check for remaining troops, so that heroes still use their skills when
    // nobody is left to send.
    if (chance_.oneIn(4)) useSkills();
    if (left.empty() || chance_.oneIn(12)) return chance_.between(1, 5);
    // Must precede place(), which asks for the current kind to decide between the edge and the
    // middle.
    battle_.curArmyID(chance_.from(left));
    const Vec3 point = place();
    if (chance_.oneIn(3)) {  // held
      for (int i = chance_.between(2, 10); i > 0; --i) {
        // A held finger is two to ten presses at the same point, 0.1 s apart, and needs the
        // release after them. A tap is the single OnPress below.
        battle_.OnContinuePress(nullptr, point);
        FrameLoop::frame(0.1);
      }
      battle_.OnRelease();
    } else {
      battle_.OnPress(nullptr, point);
    }
    // Mostly 0 to 0.7 s, so orders come in bursts. One time in six there is a lull of up to 15 s.
    return chance_.oneIn(6) ? chance_.between(1, 15) : 0.1 * chance_.below(8);
  }

  void useSkills() {
    for (const Ref<QELAvatar>& unit : battle_.GetArmyList()) {
      // Null for ordinary troops, which the checks below then pass over.
      auto* const hero = dynamic_cast<Hero*>(unit.get());
      if (hero && hero->IsAlive() && hero->MagicTimes() > 0 && chance_.oneIn(2)) {
        // With no kind chosen, the press at the hero's own place goes to his skill and not to
        // sending troops. order() chooses a kind again before it next sends anybody.
        battle_.curArmyID(ID_None);
        battle_.MagicHero(hero);
        battle_.OnPress(nullptr, unit->node().position());
        // At most one hero's skill in a call, and the list is not walked further after the press.
        return;
      }
      const auto pet = hero && hero->heroData() ? hero->heroData()->GodPet() : nullptr;
      // RandomPlayer::addPets() marks only its first follower as master, so at most one of its
      // pets gets past this.
      const bool hasCard = pet && pet->is_master > 0;
      if (hasCard && pet->CanSkill() && pet->CanUseSkill()) pet->AskSkill();
    }
  }

  Draw& chance_;
  BattleSceneManager& battle_;
  double frame_ = 0;
  int side_ = 0;
  std::string told_;
};

void throughClouds(void (QuvGameManager::*go)()) {
  // Set before the fade begins, so that it is in place when the fade ends and the scene is to
  // change.
  CloudFadeUI::instance()->animEndDelegate = {QuvGameManager::instance().get(), go};
  CloudFadeUI::instance()->FadeIn();
}

Battle fight(Draw& chance, const std::string& where) {
  // Asks for the scene each time, because the active one changes while this waits.
  const auto field = [] { return QELCamera::ActiveScene<BattleSceneManager>(); };
  FrameLoop::runUntil([&] { return field() && !field()->GetBattleBuildingList().empty(); });
  Driver::waitFor("End battle", 30);
  // Begins only once the field stands. Steps before that remain empty pages, which the comparison
  // leaves out.
  Diary& diary = *Node::create("Diary")->add<Diary>();
  Battle battle;
  battle.about = where + ", " + Attacker(chance, *field()).fight();
  // Read while battleData still speaks of this battle; watch() later writes another number there.
  battle.id = PlayerManager::instance()->battleData->BattleID;
  // Waits for the button without pressing it. The caller leaves the battle, as the way back
  // differs between an attack and a war.
  reach("Return home");
  WebRequest::finishAll(60);  // the record of a long battle takes its time
  // Copied before the node that holds the diary is destroyed.
  battle.pages = diary.pages;
  diary.node().destroyNow();
  return battle;
}

// Looks for somebody else instead, once or twice.
void passOn(Draw& chance) {
  const auto stands = [] {
    const auto field = QELCamera::ActiveScene<BattleSceneManager>();
    return field && !field->GetBattleBuildingList().empty();
  };
  for (int i = chance.below(3); i > 0; --i) {
    FrameLoop::runUntil(stands);
    Driver::wait(static_cast<float>(chance.between(1, 5)));
    QELCamera::ActiveScene<BattleSceneManager>()->FindOpponent();
    // Waits for the old field to go. Otherwise the next round, or fight() itself, could take the
    // former opponent's city for the new one.
    FrameLoop::runUntil([&] { return !stands(); }, 20);
  }
}

void healHeroes() {
  for (const auto& [id, hero] : PlayerManager::instance()->Player->heroDict)
    QELCamera::instance()->buildSceneManager()->shrine()->CompleteRecoverHero(id);
}

// Nobody named: whom the search finds.
Battle attack(Draw& chance, const std::string& victim) {
  // The shrine belongs to the home scene, so the healing has to come before the way into battle.
  healHeroes();
  if (victim.empty()) {
    SnsGameManager::instance()->battleType = SnsGameManager::BattleType::NormalBattle;
    throughClouds(&QuvGameManager::BuildToBattle);
    passOn(chance);
  } else {
    SnsGameManager::instance()->AttackPlayerWithID(victim, "", false);
  }
  Battle battle = fight(chance, "player " + victim);
  // "Return home" still shows at this point, and reachHome() presses it on the way to "Attack".
  reachHome();
  return battle;
}

// The first line in which two pages differ, of each.
std::string difference(const std::string& one, const std::string& other) {
  const auto lines = text::split(one, '\n'), others = text::split(other, '\n');
  std::string told;
  for (const auto& line : lines) {
    // A line counts only if it is nowhere on the other page, so a changed order tells nothing.
    // From "a, b" and "b, c", one per line, come "- a" and "+ c".
    if (std::ranges::find(others, line) == others.end()) told += "- " + line + "\n";
  }
  for (const auto& line : others) {
    if (std::ranges::find(lines, line) == lines.end()) told += "+ " + line + "\n";
  }
  return told;
}

// Who has not fallen, as "BID_Wall 12".
std::set<std::string> standing(const std::string& page) {
  std::set<std::string> all;
  for (const std::string& line : text::split(page, '\n')) {
    // Drops the word right before " at " and everything after it: "BID_Wall 12 300 at 5" would
    // give "BID_Wall 12". What is cut off may differ without harm, as only who stands is compared.
    // Lines without " at " are passed over.
    if (const auto end = line.find(" at "); end != line.npos)
      all.insert(line.substr(0, line.rfind(' ', end - 1)));
  }
  return all;
}

// At any speed.
void see(Draw& chance, const Battle& battle) {
  const ReplayManager& player = *ReplayManager::instance();
  Diary& diary = *Node::create("Diary")->add<Diary>();
  // A failed assertion leaves only see(); watch() then goes on to reachHome() and to the next
  // battle.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return player.isReplay; })) << battle.about;
  for (int i = chance.below(3); i > 0 && Driver::sees("btnSpeed"); --i) Driver::click("btnSpeed");
  const double frame = chance.from(std::array{1.0 / 60, 1.0 / 30, 0.1, 0.2});
  // Ends when the replay does, or after 400 s of game time if it does not.
  for (double gone = 0; player.isReplay && gone < 400; gone += frame) FrameLoop::frame(frame);
  const auto& seen = diary.pages;
  // Hits are simulated anew then: only who falls is as it was.
  if (Conf::GameSettingsConfManager::Instance()->HasRecordEvent()) {
    // The last step both diaries reach, so that one ending a few steps later does not matter. Both
    // must hold at least one page.
    const std::size_t last = std::min(seen.size(), battle.pages.size()) - 1;
    EXPECT_EQ(standing(seen[last]), standing(battle.pages[last])) << battle.about;
    diary.node().destroyNow();
    return;
  }
  std::size_t step = 0, same = 0;
  for (; step < seen.size(); ++step) {
    // Steps that only one side has noted are no difference. They are not counted as alike either,
    // which the printed line shows.
    if (step >= battle.pages.size() || seen[step].empty() || battle.pages[step].empty()) continue;
    // Leaves step at the first page that differs. If it reaches seen.size() instead, none did.
    if (seen[step] != battle.pages[step]) break;
    ++same;
  }
  const auto last = [](const std::vector<std::string>& pages, std::size_t size) {
    // With 1210 and 1200 pages this is page 1199 of each, cut to its line with the score.
    std::string page = size == 0 ? "" : pages[std::min(size, pages.size()) - 1];
    return page.substr(0, page.find('\n'));
  };
  const std::size_t both = std::min(seen.size(), battle.pages.size());
  std::printf("%s: %zu of %zu steps alike (fought %zu), %s, seen %s\n", battle.about.c_str(), same,
              seen.size(), battle.pages.size(), last(battle.pages, both).c_str(),
              last(seen, both).c_str());
  if (step < seen.size()) {
    // Does not end the test, so the remaining battles are watched as well. The second part tells
    // what the fight changed one step earlier, which is often where the cause lies.
    ADD_FAILURE() << battle.about << "\nfrom step " << step << " on:\n"
                  << difference(battle.pages[step], seen[step]) << "before:\n"
                  << difference(battle.pages[step - 1], battle.pages[step]);
  }
  diary.node().destroyNow();
}

void watch(Draw& chance, const Battle& battle, const std::function<void()>& open) {
  open();
  see(chance, battle);
  // see() makes a diary of its own each time, so the second showing is compared from its first
  // step again.
  if (chance.oneIn(4) && Driver::sees("btnAgain")) {
    Driver::click("btnAgain");
    see(chance, battle);
  }
  reachHome();
}

void watch(Draw& chance, const Battle& battle) {
  watch(chance, battle, [&] {
    // The replay is told what to show by this number alone, so it must be set before the clouds
    // close.
    PlayerManager::instance()->battleData->BattleID = battle.id;
    throughClouds(&QuvGameManager::BuildToReplay);
  });
}

class RandomBattles : public testing::TestWithParam<int> {};

// Nobody else attacks these players meanwhile, and they can be attacked again at once.
void keepPeace(const SampleData& game) {
  // The game's files have to be changed before a backend starts on their folder.
  game.change("battles.json", "[0, 14400, 28800, 43200]", "[0, 0, 0, 0]");
  game.change("rivals.json", R"("chance": 75)", R"("chance": 0)");
}

// The same text stands in the player's file and is given to the game that plays him. The first
// letters must differ, since play() names a folder after each.
const std::string marcus(32, 'a'), livia(32, 'b');  // their devices

std::vector<Battle> fightAll(Draw& chance, const SampleData& game, int seed) {
  const int battles = setting("BATTLES", 2);
  const std::string data = Files::data(), players = data + "/backend/players/";
  Files::makeFolder(players);
  const auto add = [&](int id, const std::string& device, const std::string& name) {
    const std::string number = std::to_string(id);
    // Player 1 gets town 8 to 10, the others 1 to 10.
    const int town = chance.between(id == 1 ? 8 : 1, 10);  // heroes ask for a great city
    Files::write(players + number + ".json",
                 RandomPlayer(chance, town, number, device, name).text());
  };
  add(1, marcus, "Marcus");
  add(2, livia, "Livia");
  // With BATTLES=2 these are players 3 and 4, with the devices "0" and "1".
  for (int i = 0; i < battles; ++i) add(3 + i, std::to_string(i), "Victim");
  std::vector<Battle> fought;
  {
    // At the end of this block first the game stops and then the backend, so nobody else is using
    // the player's file when it is rewritten below.
    const RunningBackend backend(0, "--game " + game.folder);
    const RunningGame running(backend, data + "/attacker", marcus);
    reachHome();
    for (int victim = 3; victim < 3 + battles; ++victim) {
      // Without ONLY the fallback is the victim himself, so nobody is passed over. The cities are
      // drawn for everybody beforehand and stay the same either way.
      if (setting("ONLY", victim) != victim) continue;
      // Each battle has its own seed, 2312 for seed 23 and player 12, so its choices do not depend
      // on how many were fought before it.
      Draw own(static_cast<unsigned>(seed * 100 + victim));
      fought.push_back(attack(own, own.oneIn(6) ? "" : std::to_string(victim)));
    }
  }
  // Somebody who knows nothing of both sides is told that he was attacked.
  std::string attacker = *Files::read(players + "1.json");
  for (std::size_t at = 0; (at = attacker.find("\"defense_uid\": \"", at)) != attacker.npos;) {
    // The text searched for is 16 characters long, so this is where the number begins. It becomes
    // 2, the player who will watch, and the next search goes on from there.
    at += 16;
    attacker.replace(at, attacker.find('"', at) - at, "2");
  }
  Files::write(players + "1.json", attacker);
  return fought;
}

TEST_P(RandomBattles, AreSeenAgainAsTheyWere) {
  const int seed = setting("SEED", GetParam());
  Draw chance(static_cast<unsigned>(seed));
  const SampleData game;
  keepPeace(game);
  const char* const keep = std::getenv("KEEP");
  const char* const kept = std::getenv("KEPT");
  if (keep || kept) Files::data(keep ? keep : kept);
  const std::string data = Files::data(), battles = data + "/battles/";
  std::vector<Battle> fought;
  if (!kept) fought = fightAll(chance, game, seed);
  if (keep) {
    for (Battle& battle : fought) Files::write(battles + battle.id, record::write(battle));
    // The watching is left to a run with KEPT, which finds players and battles in the same folder.
    return;
  }
  for (const std::string& id : Files::list(battles))
    record::read(*Files::read(battles + id), fought.emplace_back());
  // Without this, an ONLY that matches no victim, or a KEPT folder without battles, would pass
  // with nothing watched.
  ASSERT_FALSE(fought.empty());
  // The attacker's game was given a folder of its own below this one, so the common one is set
  // again before the next backend.
  Files::data(data);
  const RunningBackend backend(0, "--game " + game.folder);
  const RunningGame running(backend, data + "/spectator", livia);
  reachHome();
  for (const Battle& battle : fought) watch(chance, battle);
}

// Both alliances may watch them.
TEST(RandomWars, AreSeenAgainAsTheyWere) {
  Draw chance(static_cast<unsigned>(setting("SEED", 5)));
  const SampleData game;
  const std::string data = Files::data(), players = data + "/backend/players/";
  const std::string device(32, 'a'), other(32, 'b');
  Files::makeFolder(players);
  RandomPlayer attacker(chance, 8, "1", device, "Marcus");
  // Has to come before text(), which writes the player as he is at that moment.
  attacker.join("aventine");
  Files::write(players + "1.json", attacker.text());
  Files::write(players + "2.json", RandomPlayer(chance, 3, "2", other, "Livia").text());
  keepPeace(game);
  // The war began 1000 seconds ago, so it is under way when the backend starts.
  game.change("wars.json", R"("begin": 0)",
              fmt::format(R"("begin": {})", std::time(nullptr) - 1000));  // they fight
  std::vector<Battle> fought;
  {
    const RunningBackend backend(0, "--game " + game.folder);
    const RunningGame running(backend, data + "/attacker", device);
    reachHome();
    Driver::click("War");
    for (const char* const house : {"The enemy", "2. Bituitus"}) {
      Driver::waitFor(house);
      Driver::click(house);
      Driver::waitFor("btnBattle");
      healHeroes();  // this player has no troops, and only heroes that are well may attack
      if (!QELCamera::instance()->buildSceneManager()->HasArmy())
        GTEST_SKIP() << "he has drawn no hero whom his shrine can send";
      Driver::click("btnBattle");
      fought.push_back(fight(chance, "a war"));
      Driver::wait(1);
      // Leads back to the war and not home, which is why reachHome() is not used between the two
      // houses.
      Driver::click("Return home");
      Driver::waitFor("Our side", 20);
    }
  }
  Files::data(data);
  const RunningBackend backend(0, "--game " + game.folder);
  const RunningGame running(backend, data + "/spectator", other);
  reachHome();
  for (const Battle& battle : fought) watch(chance, battle);
}

// Rules of battles that are off in the sample game.
void playByAllRules(const SampleData& game) {
  std::string rules;
  for (const char* const rule : {"IsMoshenAttackHeroTarget", "canTrojanCrossWall",
                                 "checkStrikeBack", "IsHerculesMoveInPost", "RemovedDeadArmyOnly"})
    rules += fmt::format(R"({{"key": "{}", "data": "1"}}, )", rule);
  const std::string first = R"({"key": "IntegratedTraining")";
  game.change("tables/cnf_gameplay.json", first, rules + first);
}

// Two players who are never in the game at the same time.
struct RandomNeighbours : testing::Test {
  // The members below are ready before this body runs, so the players can be drawn and the rules
  // changed here, ahead of the first backend.
  RandomNeighbours() {
    keepPeace(game);
    playByAllRules(game);
    Files::makeFolder(players);
    Files::write(players + "1.json", RandomPlayer(chance, 8, "1", marcus, "Marcus").text());
    Files::write(players + "2.json", RandomPlayer(chance, 8, "2", livia, "Livia").text());
  }

  template <class Act>
  void play(const std::string& device, Act act) {
    // Set anew each time, because the game played before had its own folder.
    Files::data(data);
    const RunningBackend backend(0, "--game " + game.folder);
    // Folder "a" or "b" by the device, so a player who comes back finds what his game stored
    // earlier.
    const RunningGame running(backend, data + "/" + device.front(), device);
    reachHome();
    act();
  }

  Draw chance{static_cast<unsigned>(setting("SEED", 7))};
  const SampleData game;
  // The order counts: players is made from data.
  const std::string data = Files::data(), players = data + "/backend/players/";
};

TEST_F(RandomNeighbours, SeeRevengesAndChallengesAsTheyWere) {
  Battle first, revenge, challenged;
  play(marcus, [&] { first = attack(chance, "2"); });
  play(livia, [&] {
    watch(chance, first);
    // The number of the first battle makes this a revenge; attack() passes an empty one.
    SnsGameManager::instance()->AttackPlayerWithID("1", first.id, false);
    revenge = fight(chance, "a revenge");
    reachHome();
    const auto opponent = std::make_shared<PlayerRankData>();
    opponent->UID = "1";
    Pvp::ChallengeManager::Instance()->ChallengePlayer(opponent);
    challenged = fight(chance, "a challenge");
    reachHome();
  });
  // He was the one attacked both times, so he now watches from the other side.
  play(marcus, [&] {
    watch(chance, revenge);
    watch(chance, challenged);
  });
}

TEST_F(RandomNeighbours, SeeByRecordedEventsWhoFell) {
  const std::string first = R"({"key": "NewChat")";
  // This setting sends see() down its shorter path, where only those still standing are compared.
  game.change("tables/cnf_client_game_settings.json", first,
              R"({"key": "HasRecordEvent", "val": "1"}, )" + first);
  Battle fought;
  play(marcus, [&] { fought = attack(chance, "2"); });
  play(livia, [&] { watch(chance, fought); });
}

TEST_F(RandomNeighbours, SeeTheirChampionshipAsItWas) {
  // No time for preparation, so the battle can begin as soon as the player gets there.
  game.change("championships.json", R"("prepare": 60, "battle": 900)",
              R"("prepare": 0, "battle": 900)");
  const auto open = [] {
    for (const char* const next : {"Games", "player_champion", "My battle"}) {
      Driver::waitFor(next);
      Driver::click(next);
      Driver::wait(1);
    }
  };
  Battle fought;
  play(marcus, [&] {
    open();
    Driver::click("btnStartBattle");
    Driver::waitFor("Attack!", 20);
    Driver::click("Attack!");
    fought = fight(chance, "a championship");
    reachHome();
  });
  play(marcus, [&] {
    // This replay is opened from the championship's own screen, so the watch() that takes a way to
    // open it is used.
    watch(chance, fought, [&] {
      open();
      Driver::click("First/btnReplay");
    });
  });
}

// SEED takes the place of this value. With several values here, each would then fight the same
// battles.
INSTANTIATE_TEST_SUITE_P(Seeds, RandomBattles, testing::Values(23));

}  // namespace
