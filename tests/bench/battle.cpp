// A battle of three minutes with 200 units, and the paths that one step may ask for.
#include <chrono>

#include "game/AStarPath.h"
#include "tests/battle/Battlefield.h"

namespace {

struct OpenField : Attack {
  void TestBody() override {}
};

template <class Call>
double milliseconds(const Call& call) {
  const auto start = std::chrono::steady_clock::now();
  call();
  return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start)
      .count();
}

// Without frames, as the battle itself needs none.
void run(BattleSceneManager& battle, double seconds) {
  std::int64_t steps = 0;
  const double time = milliseconds([&] {
    const auto first = Clock::step();
    const auto end = first + static_cast<std::int64_t>(seconds / Clock::stepTime());
    while (Clock::step() < end) FrameLoop::frame(0.3);
    steps = Clock::step() - first;
  });
  std::printf("%.0f s of battle, %lld steps: %.0f ms; destroyed %d %%, %d units alive\n", seconds,
              static_cast<long long>(steps), time, battle.overallDamageRatio(),
              battle.aliveArmyCount());
}

}  // namespace

int main() {
  OpenField::SetUpTestSuite();
  {
    OpenField field;
    const std::vector<Attack::Wave> waves = {{AID_Titan, 20, {7, 91}},
                                             {AID_Footman, 90, {7, 100}},
                                             {AID_Archer, 80, {5, 95}},
                                             {AID_BombTrojans, 10, {7, 85}}};
    BattleSceneManager& battle = field.begin("town10", waves);
    for (const Attack::Wave& wave : waves) Attack::send(battle, wave);
    run(battle, 180);

    field.begin("town10", {});
    std::vector<Ref<Army>> walkers;
    for (int i = 0; i < AStarPath::PROCESS_REQUEST_PER_FRAME; ++i) {
      walkers.emplace_back(&Attack::deploy(AID_Footman, {3 + i, 3}));
    }
    const auto paths = AStarPath::instance();
    double best = 1e9;
    for (int round = 0; round < 20; ++round) {
      for (const Ref<Army>& walker : walkers) paths->FindPath(walker, Vec3(15, 0, -15));
      best = std::min(best, milliseconds([&] { paths->onStep(); }));
    }
    std::printf("%d paths across the base: %.2f ms\n", AStarPath::PROCESS_REQUEST_PER_FRAME, best);
  }
  OpenField::TearDownTestSuite();
}
