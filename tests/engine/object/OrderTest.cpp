/*
 * Checks the order of engine calls when components create, switch or destroy each other in the
 * middle of a walk. An Actor writes its id and the moment into one common string and then runs
 * whatever function the test stored for that moment. Tests empty the string with taken, run a
 * frame of chosen length and compare the rest. The step time is set to 0.02 s before each test, so
 * the frame length decides whether a step falls due.
 */
#include <gtest/gtest.h>

#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace order {

std::string calls;
std::string taken() { return std::exchange(calls, ""); }

// Does what a test gives it, at the moment the test names.
struct Actor : Component {
  std::string id;
  std::map<std::string, std::function<void(Actor&)>> acts;
  // The entry is written before the action runs, so whatever the action sets off appears after it
  // in the string.
  void at(const std::string& moment) {
    calls += id + moment + " ";
    if (const auto act = acts.find(moment); act != acts.end()) act->second(*this);
  }
  void onWake() override { at(".wake"); }
  void onEnable() override { at(".on"); }
  void onStart() override { at(".start"); }
  void onStep() override { at(".step"); }
  void onFrame() override { at(".frame"); }
  void onDisable() override { at(".off"); }
  void onDestroy() override { at(".end"); }
  DESCRIBED(Actor)
};
struct Early : Actor {
  DESCRIBED(Early)
};
struct Shot : Component {
  float flown = 0;
  void onFrame() override { flown += Clock::frameTime(); }
  DESCRIBED(Shot)
};

// The id is set only after add has already woken and enabled the component. That is why an actor
// made during a test shows up as a bare ".wake .on" in the expected strings.
Actor* actor(const std::string& id, Node* parent = nullptr) {
  Node* const node = Node::create(id, parent);
  auto* const actor = node->add<Actor>();
  actor->id = id;
  return actor;
}

}  // namespace order

DESCRIBE(order::Actor, Component) { PARTS(id); }
DESCRIBE(order::Early, order::Actor) { CLASS_MARK(StepOrder{-5}); }
// With this mark onFrame follows the fixed steps, and frameTime gives the step length there.
DESCRIBE(order::Shot, Component) { CLASS_MARK(FramesOnSteps{}); }

using namespace order;

class Order : public testing::Test {
  void SetUp() override {
    taken();
    Clock::stepTime(0.02f);
  }
};

TEST_F(Order, StartComesBeforeAnyStepAndFollowsTheClassOrder) {
  Node* const node = Node::create("N");
  node->add<Actor>()->id = "a";
  node->add<Early>()->id = "b";
  node->get<Actor>()->acts[".start"] = [](Actor&) { actor("c"); };
  taken();
  FrameLoop::frame(0.01);
  // 0.01 s is too short for a step. The actor c, made while a starts, is still started in this
  // frame and before any onFrame. The next frame brings the total to 0.03 s, enough for one step.
  EXPECT_EQ(taken(), "b.start a.start .wake .on c.start b.frame a.frame c.frame ");
  FrameLoop::frame(0.02);
  EXPECT_EQ(taken(), "b.step a.step c.step b.frame a.frame c.frame ");
}

TEST_F(Order, GoesByTheMomentOfActivation) {
  Actor* const a = actor("a");
  actor("b");
  a->node().active(false);
  a->node().active(true);
  FrameLoop::frame(0.01);
  taken();
  FrameLoop::frame(0.01);
  // Switching a off and on puts it behind b, although it was created first. The two frames of 0.01
  // s add up to exactly one step.
  EXPECT_EQ(taken(), "b.step a.step b.frame a.frame ");
}

TEST_F(Order, AWalkSurvivesWhatItsComponentsDo) {
  Actor* const a = actor("a");
  Actor* const b = actor("b");
  Actor* const c = actor("c");
  actor("d");
  FrameLoop::frame(0.001);
  taken();
  a->acts[".frame"] = [&](Actor& self) {
    b->node().destroy();
    c->enabled(false);
    actor("e");
    self.node().destroyNow();
  };
  FrameLoop::frame(0.001);
  // While a runs, c goes off at once and a itself ends at once through destroyNow. b is only
  // marked: it gets no frame and ends after the walk. e is started in this frame but has its first
  // onFrame in the next.
  EXPECT_EQ(taken(), "a.frame c.off .wake .on a.off a.end d.frame e.start b.off b.end ");
  FrameLoop::frame(0.001);
  EXPECT_EQ(taken(), "d.frame e.frame ");
}

TEST_F(Order, AWakeMaySwitchItsNodeOffAndOn) {
  const auto original = Node::createTemplate("T");
  original->add<Actor>()->id = "a";
  original->add<Actor>()->id = "b";
  original->active(false);
  Node* const copy = Node::instantiate(original.get());
  EXPECT_EQ(taken(), "");
  // Being switched off and on inside its own wake must not enable a twice, nor keep b from waking
  // afterwards.
  copy->get<Actor>()->acts[".wake"] = [](Actor& self) {
    self.node().active(false);
    self.node().active(true);
  };
  copy->active(true);
  EXPECT_EQ(taken(), "a.wake a.on b.wake b.on ");
  // Destroying the node while it is being switched off must still leave each component with
  // exactly one off and one end.
  copy->get<Actor>()->acts[".off"] = [](Actor& self) { self.node().destroy(); };
  const Ref<Node> watch = copy;
  copy->active(false);
  EXPECT_FALSE(watch);
  FrameLoop::frame(0.001);
  EXPECT_EQ(taken(), "a.off a.end b.off b.end ");
}

TEST_F(Order, WhatIsPutBelowADestroyedNodeGoesWithIt) {
  Actor* const a = actor("a");
  a->acts[".end"] = [](Actor& self) { actor("c", &self.node()); };
  a->node().destroy();
  // A node waiting to be destroyed still takes children: b starts and gets one frame before it
  // goes with its parent. The actors made by the two end actions write nothing, neither now nor in
  // the next frame.
  actor("b", &a->node())->acts[".end"] = [](Actor& self) { self.node().add<Actor>(); };
  taken();
  FrameLoop::frame(0.001);
  EXPECT_EQ(taken(), "b.start b.frame a.off a.end b.off b.end ");
  FrameLoop::frame(0.02);
  EXPECT_EQ(taken(), "");
}

TEST_F(Order, ShotsFlyOnSteps) {
  Shot* const shot = Node::create("Shot")->add<Shot>();
  for (int i = 0; i < 7; ++i) FrameLoop::frame(0.03);
  // Seven frames of 0.03 s make 0.21 s, which holds ten whole steps of 0.02 s. The shot has flown
  // 0.2 s, and the remainder waits for a later step.
  EXPECT_FLOAT_EQ(shot->flown, 0.2f);
}

TEST_F(Order, ReparentingKeepsThePlaceInTheWorld) {
  Node* const outer = Node::create("Outer");
  outer->localPosition({10, 0, 5});
  outer->localAngles({0, 90, 0});
  outer->localScale({2, 2, 2});
  Node* const node = Node::create("Node");
  node->localPosition({1, 2, 3});
  node->localAngles({0, 30, 0});
  node->parent(outer);
  EXPECT_LT((node->position() - Vec3(1, 2, 3)).length(), 1e-5f);
  EXPECT_NEAR(node->angles().y, 30, 1e-4f);
  // The parent is scaled by 2, so the child needs 0.5 to keep its size in the world.
  EXPECT_FLOAT_EQ(node->localScale().x, 0.5f);
  // A quarter turn about y takes z to x: 9 left and 2 behind become 2 right and -9 ahead, halved.
  EXPECT_LT((node->localPosition() - Vec3(1, 1, -4.5f)).length(), 1e-5f);
  outer->parent(node);  // would be a ring
  EXPECT_EQ(outer->parent(), nullptr);
  // With false the local values are kept instead of the world place, so the local z of -4.5
  // becomes the world z.
  node->parent(nullptr, false);
  EXPECT_FLOAT_EQ(node->position().z, -4.5f);
}

TEST_F(Order, ScenesLeaveNothingButGuests) {
  const Logged expected;
  Scene::builder([](const std::string&) { return actor("new") != nullptr; }, {"Base", "Battle"});
  Node* const old = Node::create("Old");
  actor("gone", old)->acts[".end"] = [](Actor&) { Node::create("LateNode"); };
  Actor* const guest = actor("guest", old);
  guest->node().survivesScenes = true;
  // This name is not in the list given to the builder, so the current scene stays. "Battle" is the
  // second entry and gives index 1.
  Scene::load("Nowhere");
  FrameLoop::frame(0.001);
  EXPECT_TRUE(Scene::find("Old"));
  Scene::load("Battle");
  taken();
  FrameLoop::frame(0.001);
  EXPECT_EQ(Scene::index(), 1);
  // Only "new" and "guest" are left at the top. The guest has outlived its parent, and LateNode,
  // made while the old scene was ending, is gone as well.
  EXPECT_EQ(Scene::tops().size(), 2u);
  EXPECT_EQ(Scene::find("guest"), &guest->node());
  EXPECT_TRUE(guest->running());
}
