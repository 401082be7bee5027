// A battle of three minutes in which fifty always fight, one between 120 pets, and the paths that
// one step may ask for.
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "game/map/AStarPath.h"
#include "game/objects/JsonTypesManager.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/battle/Battlefield.h"
#include "tests/bench/compare.h"

namespace {

// The empty body fills in the pure virtual one of gtest, so that main can make the fixture itself,
// without a test runner.
struct OpenField : Attack {
  void TestBody() override {}
};

// Keeps fifty in the fight: for everybody who falls comes somebody else, now from one side, now
// from another.
struct Attackers {
  static constexpr int atOnce = 50;
  // A kind that stands here more often comes more often: of ten attackers three are archers and
  // two are footmen.
  static constexpr std::array kinds{AID_Footman, AID_Archer, AID_Titan,   AID_Thief,   AID_Footman,
                                    AID_Archer,  AID_Flamen, AID_Griffin, AID_Cavalry, AID_Archer};
  static constexpr std::array<MapPos, 4> sides{{{60, 127}, {127, 60}, {60, 2}, {2, 60}}};

  // One wave for each entry of kinds, with far more units than fight at once. The place stays
  // empty because act() chooses it.
  static std::vector<Attack::Wave> reserves() {
    std::vector<Attack::Wave> all;
    for (const QELObjectID kind : kinds) all.push_back({kind, 1000, {}});
    return all;
  }
  // Sends at most one unit in a step, so the field fills up over the first fifty steps or more.
  // The side changes after every 25: number 60 is of kind 60 % 10 = 0, a footman, and comes from
  // side 60 / 25 % 4 = 2.
  void act(BattleSceneManager& battle) {
    if (battle.aliveArmyCount() >= atOnce) return;
    battle.curArmyID(kinds[sent % kinds.size()]);
    battle.OnPress(nullptr, QELUtility::MapPosToWorldPos(sides[sent / 25 % 4], OT_Avatar));
    ++sent;
  }
  int sent = 0;
};

template <class Act>
void run(BattleSceneManager& battle, double seconds, const char* what, const Act& act) {
  const int steps = num::toInt(static_cast<float>(seconds) / Clock::stepTime());
  double all = 0, longest = 0, units = 0;
  for (int i = 0; i < steps; ++i) {
    // Counts processor time, in which waiting does not show. The sending of units is part of the
    // step.
    const double time = bench::milliseconds([&] {
      act();
      FrameLoop::frame(Clock::stepTime());
    });
    all += time;
    longest = std::max(longest, time);
    units += battle.aliveArmyCount();
  }
  // Times as fast is played time over processor time: 180 s done in 9000 ms give 180 * 1000 / 9000
  // = 20.
  std::printf(
      "%.0f s of battle %s: %.0f ms, %.0f times as fast; the longest step %.1f; "
      "%.0f units on average, destroyed %d %%\n",
      seconds, what, all, seconds * 1000 / all, longest, units / steps,
      battle.overallDamageRatio());
}

// Two rows of all kinds, each against the other.
void sendPets(BattleSceneManager& battle) {
  for (int i = 0; i < 120; ++i) {
    const auto item = std::make_shared<QelPet::PetItem>();
    item->pet_id = std::to_string(4001 + i % 12);
    item->pet_level = 20;
    const auto pet = std::make_shared<QelPet::PetData>(item);
    pet->friend_ = i % 2 == 0;
    pet->autoSkill = true;
    // Each pet has a column of its own, from 6 to 125. Friends stand in row 3 and the others in
    // row 9.
    pet->leftTopPos = QELUtility::TwoDimenToOneDimen({6 + i, pet->friend_ ? 3 : 9}, OT_Avatar);
    pet->SetBattleModel(dynamic_cast<QelPet::UIQelPet*>(battle.OnCreate(pet).get()));
    pet->EnterBattleState();
    battle.AddFollowPet(pet);
  }
}

}  // namespace

int main() {
  OpenField::SetUpTestSuite();
  {
    OpenField field;
    SnsGameManager::instance()->enabled(false);  // nobody answers its uploads
    for (const bool drawn : {true, false}) {
      BattleSceneManager& battle = field.begin("town10", Attackers::reserves());
      // Closed only after the battle has begun, and not opened again. That is why the round with
      // pictures comes first, and why pets and paths below are measured without them.
      if (!drawn) Display::close();
      // New for each round, so both send the same kinds from the same sides in the same order.
      Attackers attackers;
      run(battle, 180, drawn ? "with pictures" : "without pictures",
          [&] { attackers.act(battle); });
    }

    VqJson::JsonTypesManager::InitCustomParsers();
    Attack::load<Conf::PetConfManager, Conf::PetItemConfManager, Conf::PetBuffConfManager,
                 Conf::PetRepressConfManager>();
    BattleSceneManager& pets = field.begin("town10", {});
    sendPets(pets);
    run(pets, 60, "between pets", [] {});

    field.begin("town10", {});
    std::vector<Ref<Army>> walkers;
    // As many walkers as one step takes requests, so a single onStep() has its full load.
    for (int i = 0; i < AStarPath::PROCESS_REQUEST_PER_FRAME; ++i) {
      walkers.emplace_back(&Attack::deploy(AID_Footman, {3 + i, 3}));
    }
    const auto paths = AStarPath::instance();
    constexpr int rounds = 20;
    double all = 0;
    for (int round = 0; round < rounds; ++round) {
      // Without this, later rounds could find the paths of the round before. The last round's
      // paths remain, and the line printed at the end reads one of them.
      paths->Clear();
      for (const Ref<Army>& walker : walkers) {
        walker->State(STATE_Seek);
        paths->FindPath(walker, QELUtility::MapPosToWorldPos({120, 120}, OT_Avatar));
      }
      // Only the search is timed, not the asking for paths above.
      all += bench::milliseconds([&] { paths->onStep(); });
    }
    std::printf("%d paths across the base: %.2f ms; the first has %d points\n",
                AStarPath::PROCESS_REQUEST_PER_FRAME, all / rounds,
                static_cast<int>(paths->GetPath(walkers[0]->uID)->size()));
  }
  OpenField::TearDownTestSuite();
}
