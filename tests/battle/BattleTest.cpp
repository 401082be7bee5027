// Troops on a battlefield: what they attack, how they get there, what a hit does, and that a battle
// is the same however its frames come.
#include "battle/defences/GuardianEagleData.h"
#include "battle/defences/IConsumer.h"
#include "battle/defences/TowerAnim.h"
#include "battle/defences/TrapBase.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/loot/ResourceRobComponent.h"
#include "battle_session/replay/BattleData.h"
#include "config/buildings/HellTowerConf.h"
#include "config/units/AvatarConf.h"
#include "engine/time/Clock.h"
#include "game/animation/AnimControl.h"
#include "game/map/AStarPath.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/effects/PetArrowManager.h"
#include "pets/effects/QelPetArrow.h"
#include "tests/battle/Battlefield.h"

// Writes down at every step where the troops are and what they do.
class Witness : public Component {
 public:
  std::vector<Ref<Army>> troops;
  std::vector<Ref<QELBuilding>> buildings;
  // The names of the buildings that fell, in the order of their fall, each with a space behind it.
  std::string diary, fallen;

  // Notes the troops first, then strikes out the buildings that have fallen. As a fallen one
  // leaves the list at once, its name is written a single time.
  void onStep() override {
    for (const Ref<Army>& troop : troops) {
      const Vec3 place = troop->node().position();
      diary +=
          fmt::format("{:a} {:a} {} {} ", place.x, place.z, int(troop->State()), troop->curHP());
    }
    diary += "\n";
    std::erase_if(buildings, [this](const Ref<QELBuilding>& one) {
      if (!one->IsAlive()) fallen += enumText(one->objectID) + " ";
      return !one->IsAlive();
    });
  }
  DESCRIBED(Witness)
};
DESCRIBE(Witness, Component) {}

namespace {

// A farm in the open, and a hut in a ring of walls.
Witness& attack(std::vector<std::pair<QELObjectID, MapPos>> troops) {
  auto* witness = Node::create("Witness")->add<Witness>();
  const auto build = [&](QELObjectID id, MapPos cell) {
    witness->buildings.push_back(BaseWithTables::build(id, cell));
  };
  build(BID_Farm, {16, 20});
  build(BID_Hut, {24, 20});
  for (int i = 0; i < 5; ++i) {
    // The four terms run round a square from cell 22,18 to 27,23, each side leaving its last
    // corner to the next: 4 times 5 are 20 walls, none on top of another.
    for (const MapPos cell : {MapPos{22 + i, 18}, {23 + i, 23}, {22, 19 + i}, {27, 18 + i}}) {
      build(BID_Wall, cell);
    }
  }
  for (const auto& [id, cell] : troops) {
    witness->troops.emplace_back(&BaseWithTables::deploy(id, cell, 10));
  }
  return *witness;
}

TEST_F(Battlefield, ATroopTakesTheNearestAndBreaksThroughAWall) {
  Witness& witness = attack({{AID_Footman, {42, 64}}});
  Army& footman = *witness.troops[0];
  // Waits for state and target together, since the footman may still be on his way to a target he
  // has chosen.
  const auto fights = [&](QELObjectID id) {
    return FrameLoop::runUntil([&] {
      return footman.State() == STATE_Attack && footman.target() &&
             footman.target()->objectID == id;
    });
  };
  for (const QELObjectID id : {BID_Farm, BID_Wall, BID_Hut}) {
    ASSERT_TRUE(fights(id)) << enumText(id);
    FrameLoop::run(2);
    picture("battle " + enumText(id));
  }
  ASSERT_TRUE(FrameLoop::runUntil([&] { return footman.State() == STATE_Seek; }));
  // Just one wall: the ring has to open with the first breach, and the hut comes next.
  EXPECT_EQ(witness.fallen, "BID_Farm BID_Wall BID_Hut ");
}

TEST_F(Battlefield, DefendingTroopsCountNearerThanTheyAre) {
  const Ref<QELBuilding> hut = build(BID_Hut, {24, 20});
  Army &attacker = deploy(AID_Footman, {42, 64}),
       &defender = deploy(AID_Footman, {45, 64}, 1, false);
  const Vec3 place = attacker.node().position();
  // The hut is 10 away, so its square is 100. The defender still comes first at a square of 120
  // but no longer at 126, which pins down how much nearer he counts.
  hut->node().position(place + Vec3(10, 0, 0));
  for (const auto& [square, first] : {std::pair<float, QELObject*>(120, &defender), {126, &*hut}}) {
    defender.node().position(place + Vec3(0, 0, std::sqrt(square)));
    const auto targets = QELCamera::ActiveScene()->GetPotentialTargetList(&attacker);
    ASSERT_EQ(targets.size(), 2u);
    EXPECT_EQ(targets.front().get(), first) << square;
  }
}

TEST_F(Battlefield, TwentyUnitsFindTheirWayInEachStep) {
  std::vector<Army*> troops;
  for (int i = 0; i < 25; ++i) troops.push_back(&deploy(AID_Footman, {40 + i, 60}));
  const Ref<AStarPath> paths = AStarPath::instance();
  paths->Clear();
  for (Army* const one : troops) {
    paths->FindPath(one, one->node().position() + Vec3(0, 0, 10));
  }
  const auto ready = [&] {
    return std::ranges::count_if(troops, [&](Army* one) { return bool(paths->GetPath(one->uID)); });
  };
  // FindPath() only queues a request; the ways are found in onStep(), which is called here by hand
  // so that no frame adds work of its own.
  EXPECT_EQ(ready(), 0);
  // Twenty requests are served in the first step, the other five in the second.
  for (const int count : {20, 25}) {
    paths->onStep();
    EXPECT_EQ(ready(), count);
  }
}

TEST_F(Battlefield, WhoAsksForHisWayAgainMakesNobodyWait) {
  Army &eager = deploy(AID_Footman, {40, 60}), &other = deploy(AID_Footman, {44, 60});
  const Ref<AStarPath> paths = AStarPath::instance();
  paths->Clear();
  const Vec3 way(0, 0, 10);
  // Thirty requests are more than the twenty of one step. If each took a place, the other unit
  // would get nothing in this step.
  for (int i = 0; i < 30; ++i) paths->FindPath(&eager, eager.node().position() + way);
  paths->FindPath(&other, other.node().position() + way);
  paths->onStep();
  EXPECT_TRUE(paths->GetPath(eager.uID));
  EXPECT_TRUE(paths->GetPath(other.uID));
}

TEST_F(Battlefield, EachHitTakesItsShareOfTheGold) {
  auto& mine = *Node::create("Mine")->add<ResourceRobComponent>();
  mine.Init(RESOURCE_Gold, 100, 1000, nullptr);
  int left = 1000;
  // 100 gold on 1000 health make half a coin for a hit of 5, so a whole coin falls due at every
  // second hit: health 995 gives 0, 990 gives 1, 985 gives 0, 980 gives 1.
  for (const int taken : {0, 1, 0, 1}) EXPECT_EQ(mine.Robbed(left -= 5, 5), taken) << left;
  // Two coins are gone, so the last hit brings 100 - 2 = 98, and a blow after that brings nothing.
  EXPECT_EQ(mine.Robbed(0, left), 98) << "the last one takes the rest";
  EXPECT_EQ(mine.Robbed(0, 10), 0);
}

TEST_F(Battlefield, ABattleDoesNotDependOnItsFrames) {
  std::string first;
  for (const double frame : {0.04, 0.11, 0.3}) {
    SceneManager& scene = *QELCamera::ActiveScene();
    // The qualified names call the versions of SceneManager itself, not those of a class derived
    // from it.
    scene.SceneManager::Exit();
    scene.SceneManager::Enter();
    FrameLoop::frame(0);
    Witness& witness =
        attack({{AID_Footman, {42, 64}}, {AID_Tauren, {50, 75}}, {AID_DigGhost, {90, 70}}});
    const auto end = Clock::step() + 600;
    while (Clock::step() < end) {
      // The last frame is cut to what is left until the end, so that each run stops at the same
      // step whatever the length of its frames.
      FrameLoop::frame(std::min(frame, double(end - Clock::step()) * Clock::stepTime()));
    }
    if (first.empty()) first = witness.diary;
    EXPECT_TRUE(witness.diary == first) << "with frames of " << frame;
    witness.node().destroyNow();
  }
  // 600 steps leave 600 line ends even without troops, so more than that shows that something was
  // written.
  EXPECT_GT(first.size(), 600u);
}

TEST_F(Battlefield, AHitCountsFavoritesAndReductions) {
  const Ref<QELBuilding> farm = build(BID_Farm, {16, 20}), hut = build(BID_Hut, {24, 20});
  Army &footman = deploy(AID_Footman, {42, 64}), &healer = deploy(AID_Flamen, {45, 64});
  Army &titan = deploy(AID_Titan, {48, 64}), &archer = deploy(AID_Archer, {51, 64});
  // Gives the blow its strength, lets it fall at once without an animation, and returns the health
  // lost; healing has a negative damage and a negative loss.
  const auto loss = [](Army& attacker, QELObject& target, int damage) {
    attacker.target(&target);
    attacker.attackComponent()->damage(damage);
    const int before = target.curHP();
    attacker.attackComponent()->Damage({});
    return before - target.curHP();
  };
  footman.attackComponent()->favoriteTarget(FTT_Resource);
  footman.attackComponent()->additionalEffect(3);
  EXPECT_EQ(loss(footman, *farm, 40), 120);
  EXPECT_EQ(loss(footman, *hut, 40), 40);
  const auto battle = PlayerManager::instance()->battleData;
  // For the footman the row takes a fixed amount off his blow: 50 - 30 = 20, but 25 - 30 still
  // leaves 1.
  battle->SetRelativeDamageData({{AID_Footman, BID_Hut, 30}, {AID_Flamen, AID_Titan, 30}});
  EXPECT_EQ(loss(footman, *hut, 25), 1);
  EXPECT_EQ(loss(footman, *hut, 50), 20);

  // Hurts both first, for whoever is whole has nothing to heal. The archer lacks 20: 15 come back,
  // then only the last 5.
  titan.SetExtraAttaced(50);
  archer.SetExtraAttaced(20);
  EXPECT_EQ(loss(healer, titan, -25), -12) << "the strong heal slowly";
  EXPECT_EQ(loss(healer, archer, -15), -15);
  EXPECT_EQ(loss(healer, archer, -15), -5) << "no more than is lost";

  AttackComponent& attack = *footman.attackComponent();
  attack.interval(1);
  // 50 leaves half the speed, so an interval of 1 becomes 2; 0 is a freeze of its own kind, told
  // by IsPerfectFroze().
  attack.StartFroze(50);
  EXPECT_EQ(attack.interval(), 2);
  attack.StopFroze();
  EXPECT_EQ(attack.interval(), 1);
  attack.StartFroze(0);
  EXPECT_TRUE(attack.IsPerfectFroze());
}

TEST_F(Battlefield, SwingsKeepTheirRhythm) {
  AnimControl& anim = *deploy(AID_Footman, {42, 64}).anim();
  int swings = 0, blows = 0;
  anim.attackCompleteDelegate = {Owner::always(), [&] { ++swings; }};
  anim.attackActionDelegate = {Owner::always(), [&] { ++blows; }};
  anim.AttackActionCompleteTime = 0.7f;
  anim.ActionChange(AnimationType::Attack, false);
  // 7.1 seconds hold ten whole swings of 0.7, which makes ten blows and eleven beginnings with the
  // one at the start.
  FrameLoop::run(7.1);
  EXPECT_EQ(swings, 11) << "the first begins at once";
  EXPECT_EQ(blows, 10);
}

TEST_F(Battlefield, ASpringThrowsATroopOffTheField) {
  const Ref<QELBuilding> farm = build(BID_Farm, {16, 20});
  Army& footman = deploy(AID_Footman, {42, 64});
  footman.StartSpring(farm->uID);
  EXPECT_FALSE(footman.CanBeAttack());
  const auto steps = [](int count) { FrameLoop::frame(count * Clock::stepTime()); };
  const Vec3 place = footman.node().position();
  // Twenty steps in two frames, and he is still in the air; the twenty-first, further down, ends
  // the flight.
  steps(10);
  steps(10);
  EXPECT_EQ(footman.node().position(), place) << "chance and camera only move its picture";
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, footman.uID, footman.uID, 0);
  EXPECT_EQ(footman.State(), STATE_SPRING_Update) << "it flies and hears nothing";
  steps(1);
  EXPECT_EQ(footman.State(), STATE_Destroy);
}

struct CountedArrow : QuvData::QelPetArrow {
  int steps = 0;
  void FixedUpdate() override { ++steps; }
};

class Shooter : public Component {
 public:
  std::shared_ptr<CountedArrow> arrow;
  void onStep() override {
    if (arrow) return;
    arrow = std::make_shared<CountedArrow>();
    QelPet::PetArrowManager::Instance()->AddArrow(arrow);
  }
  DESCRIBED(Shooter)
};
DESCRIBE(Shooter, Component) {}

// Else a replay, which may be the first battle of its game, would differ.
TEST_F(Battlefield, ArrowsOfPetsFlyAlikeAfterOthers) {
  Shooter& shooter = *Node::create("Shooter")->add<Shooter>();
  for (const char* const turn : {"the first", "a later one"}) {
    shooter.arrow = nullptr;
    FrameLoop::frame(Clock::stepTime());
    // An arrow added in a step is not moved in that same step but from the next one on, in the
    // first turn and in the later one.
    EXPECT_EQ(shooter.arrow->steps, 0) << turn;
    FrameLoop::frame(Clock::stepTime());
    EXPECT_EQ(shooter.arrow->steps, 1) << turn;
  }
}

TEST_F(Battlefield, ASpringThrowsWhoStillFits) {
  const Ref<QELBuilding> spring = build(TID_PowerSpring, {20, 20});
  const std::pair<QELObjectID, int> spaces[] = {{AID_Footman, 6}, {AID_Archer, 6}, {AID_Thief, 4}};
  for (const auto& [troop, space] : spaces) {
    Conf::AvatarConfManager::Instance()->GetConf(troop)->housingSpace = space;
    deploy(troop, {62, 62});
  }
  std::vector<int> thrown;
  // There is room for 10: the footman takes 6, the archer's 6 no longer fit, and the search goes
  // on to the thief, whose 4 fill it up.
  for (const auto& one : dynamic_cast<TrapBase&>(*spring).GetAttackTargets(6, 10)) {
    thrown.push_back(one->objectID);
  }
  EXPECT_EQ(thrown, (std::vector<int>{AID_Footman, AID_Thief}));
}

TEST_F(Battlefield, ATowerKeepsItsRhythm) {
  auto* anim = Node::create("Tower")->add<TowerAnim>();
  anim->AttackCoolDownTime = 1;
  int shots = 0;
  anim->attackActionDelegate = {Owner::always(), [&] { ++shots; }};
  anim->SetAttack();
  // Frames of a single step each, so that the next shot can be pinned to the very step, the
  // fifty-first.
  for (int i = 0; i < 50; ++i) FrameLoop::frame(Clock::stepTime());
  EXPECT_EQ(shots, 1);
  FrameLoop::frame(Clock::stepTime());
  EXPECT_EQ(shots, 2);
}

TEST_F(Battlefield, MissingShotsArePaid) {
  const auto row = std::dynamic_pointer_cast<Conf::GuaridianEagleConf>(
      Conf::BuildingConfManager::Instance()->GetData(BID_GuardianEagle));
  const struct {
    int left, full, price, due;
  } cases[] = {{3, 10, 1000, 700}, {1, 3, 900, 599}};  // rounded as by the server
  // 3 left of 10 at 1000 cost 7/10, which is 700. 1 left of 3 at 900 is expected to cost 599 and
  // not 600, so a formula that rounds otherwise fails here.
  for (const auto& [left, full, price, due] : cases) {
    row->activeTimes = full;
    for (const auto& level : row->upgradeData) level->reloadCost = price;
    const Ref<QELBuilding> built = build(BID_GuardianEagle, {20, 20});
    std::dynamic_pointer_cast<GuardianEagleData>(built->BuildingData())->activeTimesLeft = left;
    auto& eagle = dynamic_cast<IConsumer&>(*built);
    EXPECT_EQ(eagle.NeedCost(), due);
    eagle.Reload();
    EXPECT_EQ(eagle.NeedCost(), 0);
  }
}

// Goes through the message router like a blow in battle, so the unit dies, or lies down to rise
// again, in its own way.
void kill(Army& army) {
  MessageRouter::instance()->SendAttackMessage({.damage = 100'000, .receiver = army.uID});
}

TEST_F(Battlefield, SomeTroopsHaveWaysOfTheirOwn) {
  std::vector<Ref<QELBuilding>> walls;
  for (int x = 10; x < 20; ++x) walls.push_back(build(BID_Wall, {x, 30}));
  build(BID_Hut, {14, 33});
  const auto within = [](double seconds, auto condition) {
    return FrameLoop::runUntil(condition, seconds);
  };

  Army& bomb = deploy(AID_BombTrojans, {45, 70});
  EXPECT_TRUE(within(15, [&] { return bomb.State() == STATE_Destroy; }));
  EXPECT_TRUE(
      std::ranges::any_of(walls, [](const auto& one) { return one->curHP() < one->totalHP(); }));

  Army& beast = deploy(AID_Tauren, {60, 70});
  const int whole = beast.totalHP();
  kill(beast);
  EXPECT_FALSE(beast.CanBeAttack());
  FrameLoop::run(3.2);
  EXPECT_TRUE(beast.CanBeAttack());
  EXPECT_EQ(beast.curHP(), whole * 3 / 10);
  kill(beast);
  FrameLoop::run(3.2);
  EXPECT_FALSE(beast.CanBeAttack()) << "it rises only once";

  Army& recorded = deploy(AID_Tauren, {60, 70});
  kill(recorded);
  FrameLoop::run(1);
  // Sent one second after the blow, while the beast still lies; it has to cancel the rising.
  MessageRouter::instance()->SendReplayDestroyMessage(recorded.uID, 0, 0);
  FrameLoop::run(3.2);
  EXPECT_FALSE(recorded.CanBeAttack()) << "the record says that it dies while it lies there";

  Army& ghost = deploy(AID_DigGhost, {60, 60});
  FrameLoop::run(1);
  EXPECT_FALSE(ghost.CanBeAttack()) << "it walks below the ground";
  EXPECT_TRUE(within(20, [&] { return ghost.State() == STATE_Attack; }));
  EXPECT_TRUE(ghost.CanBeAttack());

  ghost.SetExtraAttaced(30);
  deploy(AID_Flamen, {60, 60});
  EXPECT_TRUE(within(20, [&] { return !ghost.IsHurt(); })) << "a healer comes";
}

}  // namespace
