// A battle of three minutes with 200 units, and the paths that one step may ask for.
#include "game/map/AStarPath.h"
#include "net/session/SnsGameManager.h"
#include "tests/battle/Battlefield.h"
#include "tests/bench/compare.h"

namespace {

struct OpenField : Attack {
  void TestBody() override {}
};

void run(BattleSceneManager& battle, double seconds, const char* what) {
  std::int64_t steps = 0;
  const double time = bench::milliseconds([&] {
    const auto first = Clock::step();
    const auto end = first + static_cast<std::int64_t>(seconds / Clock::stepTime());
    while (Clock::step() < end) FrameLoop::frame(0.3);
    steps = Clock::step() - first;
  });
  std::printf("%.0f s of battle %s, %lld steps: %.0f ms; destroyed %d %%, %d units alive\n",
              seconds, what, static_cast<long long>(steps), time, battle.overallDamageRatio(),
              battle.aliveArmyCount());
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
