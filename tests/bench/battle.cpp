// A battle of three minutes with 200 units, one between 120 pets, and the paths that one step may
// ask for.
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "core/json/JsonTypesManager.h"
#include "game/map/AStarPath.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/battle/Battlefield.h"
#include "tests/bench/compare.h"

namespace {

struct OpenField : Attack {
  void TestBody() override {}
};

void run(BattleSceneManager& battle, double seconds, const char* what) {
  const int steps = num::toInt(static_cast<float>(seconds) / Clock::stepTime());
  double all = 0, longest = 0;
  for (int i = 0; i < steps; ++i) {
    const double time = bench::milliseconds([] { FrameLoop::frame(Clock::stepTime()); });
    all += time;
    longest = std::max(longest, time);
  }
  std::printf(
      "%.0f s of battle %s, %d steps: %.0f ms, the longest %.1f; destroyed %d %%, %d units "
      "alive\n",
      seconds, what, steps, all, longest, battle.overallDamageRatio(), battle.aliveArmyCount());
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
    const std::vector<Attack::Wave> waves = {{AID_Titan, 20, {40, 127}},
                                             {AID_Footman, 90, {60, 127}},
                                             {AID_Archer, 80, {80, 127}},
                                             {AID_BombTrojans, 10, {20, 127}}};
    for (const bool drawn : {true, false}) {
      BattleSceneManager& battle = field.begin("town10", waves);
      for (const Attack::Wave& wave : waves) Attack::send(battle, wave);
      if (!drawn) Display::close();
      run(battle, 180, drawn ? "with pictures" : "without pictures");
    }

    VqJson::JsonTypesManager::InitCustomParsers();
    Attack::load<Conf::PetConfManager, Conf::PetItemConfManager, Conf::PetBuffConfManager,
                 Conf::PetRepressConfManager>();
    BattleSceneManager& pets = field.begin("town10", {});
    sendPets(pets);
    run(pets, 60, "between pets");

    field.begin("town10", {});
    std::vector<Ref<Army>> walkers;
    for (int i = 0; i < AStarPath::PROCESS_REQUEST_PER_FRAME; ++i) {
      walkers.emplace_back(&Attack::deploy(AID_Footman, {3 + i, 3}));
    }
    const auto paths = AStarPath::instance();
    constexpr int rounds = 20;
    double all = 0;
    for (int round = 0; round < rounds; ++round) {
      paths->Clear();
      for (const Ref<Army>& walker : walkers) {
        walker->State(STATE_Seek);
        paths->FindPath(walker, QELUtility::MapPosToWorldPos({120, 120}, OT_Avatar));
      }
      all += bench::milliseconds([&] { paths->onStep(); });
    }
    std::printf("%d paths across the base: %.2f ms; the first has %d points\n",
                AStarPath::PROCESS_REQUEST_PER_FRAME, all / rounds,
                static_cast<int>(paths->GetPath(walkers[0]->uID)->size()));
  }
  OpenField::TearDownTestSuite();
}
