// Whole attacks on bases of the computer: from the first troop on the field to the last building,
// with towers that shoot back, and the same again to the last digit.
#include "battle_session/scenes/ReinforceArmy.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "tests/battle/Battlefield.h"

// Writes down at every step how the battle stands, to the last digit.
class BattleWitness : public Component {
 public:
  std::string diary;

  // One line a step: damage ratio and living troops, then x and z of each unit with its health,
  // then the health of each building. The format {:a} writes a float in hexadecimal without
  // rounding, so two diaries agree only if the positions agree to the last bit.
  void onStep() override {
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    diary += fmt::format("{} {}:", battle.overallDamageRatio(), battle.aliveArmyCount());
    for (const auto& unit : battle.GetArmyList()) {
      const Vec3 place = unit->node().position();
      diary += fmt::format(" {:a},{:a},{}", place.x, place.z, unit->curHP());
    }
    for (const auto& building : battle.GetBattleBuildingList()) {
      diary += fmt::format(" {}", building->curHP());
    }
    diary += "\n";
  }
  DESCRIBED(BattleWitness)
};
DESCRIBE(BattleWitness, Component) {}

namespace {

TEST_F(Attack, ABattleIsFoughtToTheLastBuildingTwiceAlike) {
  const std::vector<Wave> waves = {{AID_Titan, 10, {7, 91}},
                                   {AID_Footman, 30, {7, 100}},
                                   {AID_Archer, 30, {5, 95}},
                                   {AID_BombTrojans, 5, {7, 85}}};
  std::vector<std::string> diaries;
  for (const double frame : {0.1, 0.3}) {
    BattleSceneManager& battle = begin("town4", waves);
    // Made after begin(), because onStep() dereferences the active battle scene.
    auto* witness = Node::create("Witness")->add<BattleWitness>();
    for (const Wave& wave : waves) send(battle, wave);
    const auto over = [&] { return battle.star() == 3 || battle.aliveArmyCount() < 1; };
    for (double time = 0; !over() && time < 300; time += frame) {
      FrameLoop::frame(frame);
      // Pictures come from the run with frames of 0.1 only, about one in nine seconds of battle.
      if (frame < 0.2 && std::fmod(time, 9) < frame) picture(fmt::format("attack {:.0f}", time));
    }
    EXPECT_EQ(battle.overallDamageRatio(), 100);
    EXPECT_EQ(battle.star(), 3);
    diaries.push_back(witness->diary);
    witness->node().destroyNow();
  }
  const auto shorter = std::min(diaries[0].size(), diaries[1].size());  // the frames end elsewhere
  // Two diaries that are empty or cut short would agree as well, so there has to be enough to
  // compare.
  EXPECT_GT(shorter, 100'000u);
  // Compared inside EXPECT_TRUE, since EXPECT_EQ would print both long texts on a failure.
  EXPECT_TRUE(diaries[0].substr(0, shorter) == diaries[1].substr(0, shorter));
}

TEST_F(Attack, TheCastleCardSendsOutWhatTheAllianceGave) {
  const auto troops = [](QELObjectID kind, int number) {
    const auto given = std::make_shared<ReinforceArmy>();
    given->avatar_id = kind;
    given->level = 2;
    given->num = number;
    return given;
  };
  PlayerManager::instance()->Player->reinforcements->militaryList = {troops(AID_Archer, 2),
                                                                     troops(AID_Cavalry, 12)};
  // The castle counts as a unit of its own in the army: one card, set down by one press.
  BattleSceneManager& battle = begin("town1", {{BID_SmallCastle, 1, {}}});
  send(battle, {BID_SmallCastle, 1, {7, 91}});
  EXPECT_TRUE(FrameLoop::runUntil([&] { return battle.GetArmyList().size() == 2; }, 3));
  FrameLoop::run(0.1);
  picture("castle card");
  EXPECT_EQ(battle.aliveArmyCount(), 2);
  FrameLoop::run(8);
  // The two archers and eight of the twelve riders are out; the other four stay behind.
  EXPECT_EQ(battle.GetArmyList().size(), 2u + 8u) << "there is no room for more riders";
}

}  // namespace
