// What the engine adds to the work of 10,000 components: their frame steps, fixed steps and waiting
// routines, each beside a bare loop over the same data, and their lives from creation to removal.
#include "compare.h"
#include "engine/object/Node.h"
#include "engine/object/World.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"

namespace bench {

constexpr int count = 10'000;

struct Mover : Component {
  Vec3 place, speed{1, 0, 2};
  void move(float seconds) { place += speed * seconds; }
  void onFrame() override { move(Clock::frameTime()); }
  DESCRIBED(Mover)
};
struct Shot : Mover {
  DESCRIBED(Shot)
};

// A hundred to a group, as the units and shots of a battle stand.
template <class T>
std::vector<T*> make() {
  std::vector<T*> all;
  Node* group = nullptr;
  for (int i = 0; i < count; ++i) {
    if (i % 100 == 0) group = Node::create("Group");
    all.push_back(Node::create("Mover", group)->add<T>());
  }
  return all;
}
template <class T>
void moveAll(const std::vector<T*>& all, float seconds) {
  for (T* mover : all) mover->move(seconds);
}

Routine waiting() {
  for (;;) co_await seconds(1000);
}

}  // namespace bench

DESCRIBE(bench::Mover, Component) {}
DESCRIBE(bench::Shot, bench::Mover) { CLASS_MARK(FramesOnSteps{}); }

int main() {
  World& world = World::get();
  const auto movers = bench::make<bench::Mover>();
  bench::compare(
      "10,000 frame steps", [&] { world.frame(); }, [&] { bench::moveAll(movers, 0.03f); });

  const auto shots = bench::make<bench::Shot>();
  bench::compare(
      "10,000 fixed steps", [&] { world.step(); }, [&] { bench::moveAll(shots, 0.02f); });

  std::vector<double> ends(bench::count, 1000);
  for (bench::Mover* mover : movers) mover->run(bench::waiting());
  Clock::beginFrame(0.03);
  int over = 0;
  bench::compare(
      "10,000 waiting routines", [] { Routines::resume(Routines::Moment::Frame); },
      [&] {
        for (const double end : ends) over += Clock::now() >= end;
      });

  bench::compare(
      "10,000 lives of a node with a component",
      [&] {
        for (bench::Mover* mover : bench::make<bench::Mover>()) mover->node().destroy();
        world.removeDestroyed();
      },
      [&] {
        std::vector<std::unique_ptr<Object>> all;
        for (int i = 0; i < bench::count; ++i) {
          all.push_back(std::make_unique<Node>("Mover"));
          all.push_back(std::make_unique<bench::Mover>());
        }
      });
  return over > 0;
}
