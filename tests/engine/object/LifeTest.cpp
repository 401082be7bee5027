/*
 * Checks when components are woken, enabled, started, run and ended, and how routines, scene
 * changes and dead references behave. Witness components write each engine call into one common
 * list, a test moves time on with FrameLoop, and taken hands over the list and empties it. Each
 * comparison therefore covers just what happened since the last call of taken, which makes the
 * placing of those calls part of the test.
 */
#include <gtest/gtest.h>

#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "engine/time/Routine.h"

namespace life {

// Writes down what the engine calls, in order.
struct Witness : Component {
  // Static, so that the calls of several components land in one list and their order among each
  // other can be compared.
  static inline std::vector<std::string> calls;
  std::string id;
  Ref<Node> target;
  void onWake() override { calls.push_back("wake " + id); }
  void onEnable() override { calls.push_back("enable " + id); }
  void onStart() override { calls.push_back("start " + id); }
  void onFrame() override { calls.push_back("frame " + id); }
  void onDisable() override { calls.push_back("disable " + id); }
  void onDestroy() override { calls.push_back("destroy " + id); }
  void OnHear(int value) { calls.push_back("heard " + std::to_string(value)); }
  Routine walk(int steps) {
    for (int i = 0; i < steps; ++i) {
      calls.push_back("walk " + std::to_string(i));
      co_await seconds(0.1f);
    }
  }
  Routine twice() {
    // The outer routine goes on only when the inner one has ended, including the 0.1 s wait after
    // its last step.
    co_await walk(1);
    co_await walk(2);
    calls.push_back("walked");
  }
  DESCRIBED(Witness)
};

struct First : Witness {
  DESCRIBED(First)
};

std::vector<std::string> taken() { return std::exchange(Witness::calls, {}); }
using Calls = std::vector<std::string>;

}  // namespace life

DESCRIBE(life::Witness, Component) {
  PARTS(id, target);
  HANDLERS(OnHear);
}
// The lower order puts First ahead of a plain Witness on the same node, even when it was added
// later.
DESCRIBE(life::First, life::Witness) { CLASS_MARK(StepOrder{-1}); }

using life::Calls;
using life::First;
using life::taken;
using life::Witness;

class Life : public testing::Test {
  void SetUp() override { taken(); }
};

TEST_F(Life, ComesInOrderAndEndsOnce) {
  const auto original = Node::createTemplate("Unit");
  original->add<Witness>()->id = "a";
  original->add<First>()->id = "b";
  original->get<Witness>()->target = original.get();
  // Components on a template are neither woken nor enabled; that happens only in the copy made
  // from it.
  EXPECT_TRUE(taken().empty());

  const Ref<Node> unit = Node::instantiate(original.get());
  EXPECT_EQ(unit->name, "Unit(Clone)");
  EXPECT_EQ(unit->get<Witness>()->target, unit);
  // Each component is enabled right after its own wake, before the next one wakes. onStart waits
  // for the next frame, where all starts come before the first onFrame.
  EXPECT_EQ(taken(), (Calls{"wake b", "enable b", "wake a", "enable a"}));
  FrameLoop::frame(0.01);
  EXPECT_EQ(taken(), (Calls{"start b", "start a", "frame b", "frame a"}));

  unit->active(false);
  // A message to an inactive node reaches nobody and returns false. Once the node is active, both
  // components hear it, since First inherits the handler, so "heard 2" is written twice.
  EXPECT_FALSE(unit->send("OnHear", 1));
  unit->active(true);
  EXPECT_TRUE(unit->send("OnHear", 2));
  EXPECT_EQ(taken(),
            (Calls{"disable a", "disable b", "enable b", "enable a", "heard 2", "heard 2"}));

  const Ref<Witness> witness = unit->get<Witness>();
  unit->destroy();
  // References read as empty at once, while onDisable and onDestroy wait for the next frame. They
  // then run in reverse class order, with one component finished before the next begins.
  EXPECT_FALSE(unit);
  EXPECT_FALSE(witness);
  EXPECT_TRUE(taken().empty());
  FrameLoop::frame(0.01);
  EXPECT_EQ(taken(), (Calls{"disable a", "destroy a", "disable b", "destroy b"}));
}

TEST_F(Life, RoutinesWaitForEachOtherAndEndWithTheirNode) {
  Node* node = Node::create("Walker");
  auto* walker = node->add<Witness>();
  taken();
  walker->run(walker->twice());
  // run carries the routine up to its first wait straight away, so the first step is written
  // without any frame.
  EXPECT_EQ(taken(), (Calls{"walk 0"}));
  FrameLoop::run(0.5);
  // The walker has no id, so its frame calls read "frame " with a trailing space; they are dropped
  // because their number does not matter here.
  std::erase(Witness::calls, "frame ");
  EXPECT_EQ(taken(), (Calls{"start ", "walk 0", "walk 1", "walked"}));

  walker->run(walker->walk(5));
  // Switching the node off ends its routines, and switching it on does not bring them back.
  // Otherwise further steps, 0.1 s apart, would show up within the next 0.5 s.
  node->active(false);
  node->active(true);
  taken();
  FrameLoop::run(0.5);
  std::erase(Witness::calls, "frame ");
  EXPECT_TRUE(taken().empty());
}

TEST_F(Life, ScenesChangeAfterTheCall) {
  Scene::builder(
      [](const std::string& name) { return name == "Base" && Node::create("Map") != nullptr; },
      {"Base"});
  Node* kept = Node::create("Services");
  kept->survivesScenes = true;
  Node::create("Old");
  Scene::load(0);
  // load only notes the request. The old scene stays usable until the next frame, so code that
  // asks for a change can still finish its work.
  EXPECT_TRUE(Scene::find("Old"));
  FrameLoop::frame(0.01);
  EXPECT_FALSE(Scene::find("Old"));
  EXPECT_TRUE(Scene::find("/Map"));
  EXPECT_EQ(Scene::find("Services"), kept);
}

// A reference whose node was destroyed and one that was never set behave alike: both throw on use.
TEST_F(Life, AReferenceThatIsNoneThrowsWhereItIsUsed) {
  const Ref<Node> node = Node::create("Gone");
  const Ref<Component> never;
  node->destroy();
  EXPECT_THROW(node->active(), std::logic_error);
  EXPECT_THROW(never->node(), std::logic_error);
}
