/*
 * Checks two ways of using nodes again: ObjectPool, which keeps instances per template, and
 * SpawnPool, a component with limits and a timed clean-up. Shot counts its wakes and enables,
 * which tells a reused instance from a new one: reuse enables it again but does not wake it. The
 * fixture makes a fresh template for each test, and frames are run where destruction or clean-up
 * has to take effect.
 */
#include "engine/object/ObjectPool.h"

#include <gtest/gtest.h>

#include "engine/time/FrameLoop.h"

namespace pools {

struct Shot : Component {
  static inline int woken = 0, enabled = 0;
  int damage = 0;
  void onWake() override { ++woken; }
  void onEnable() override { ++enabled; }
  DESCRIBED(Shot)
};
DESCRIBE(Shot, Component) { FIELDS(damage); }

struct Pooling : testing::Test {
  // The member shot is declared below but already initialised when this body runs. The counters
  // are static and would otherwise carry over from the test before.
  Pooling() {
    shot->add<Shot>();
    Shot::woken = Shot::enabled = 0;
  }
  std::unique_ptr<Node> shot = Node::createTemplate("Shot");
};

TEST_F(Pooling, UsesAFreeInstanceAgain) {
  ObjectPool::prepare(shot.get(), 1);
  // Prepared instances stay asleep; their first take wakes them.
  EXPECT_EQ(Shot::woken, 0);

  Node* const first = ObjectPool::take(shot.get(), {1, 2, 3});
  EXPECT_EQ(first->position(), Vec3(1, 2, 3));
  EXPECT_EQ(Shot::woken, 1);
  first->get<Shot>()->damage = 7;
  Node* const shooter = Node::create("Tower");
  // The instance hangs below the tower when it is given back. The pool has to take it out from
  // there, or destroying the tower would destroy the pooled instance as well.
  first->parent(shooter);
  ObjectPool::giveBack(first);
  ObjectPool::giveBack(first);
  EXPECT_FALSE(first->activeInScene());
  shooter->destroy();
  FrameLoop::frame(0.1);

  Node* const again = ObjectPool::take(shot.get(), {});
  ASSERT_EQ(again, first);
  EXPECT_TRUE(again->activeInScene());
  // Fields keep their values from the last use, so whoever takes an instance must set what matters
  // again.
  EXPECT_EQ(again->get<Shot>()->damage, 7);
  EXPECT_EQ(Shot::woken, 1);
  EXPECT_EQ(Shot::enabled, 2);
  EXPECT_NE(ObjectPool::take(shot.get(), {}), first);  // it was given back only once
}

TEST_F(Pooling, NeverHandsOutWhatWasDestroyedOrForgotten) {
  ObjectPool::prepare(shot.get(), 2);
  const Ref<Node> lost = ObjectPool::take(shot.get(), {});
  const Ref<Node> used = ObjectPool::take(shot.get(), {});
  ObjectPool::giveBack(lost);
  // This node is already back in the pool when it is destroyed, so the next take must pass over it
  // and deliver a living one.
  lost->destroy();
  EXPECT_TRUE(ObjectPool::take(shot.get(), {})->activeInScene());

  ObjectPool::clear();
  // After clear the pool no longer knows this instance: giving it back still switches it off, but
  // it is not handed out again.
  ObjectPool::giveBack(used);
  EXPECT_FALSE(used->active());
  EXPECT_NE(ObjectPool::take(shot.get(), {}), used);
}

TEST_F(Pooling, SpawnPoolKeepsItsLimitsAndGoesAsAWhole) {
  Node* const holder = Node::create("Effects");
  auto* const pool = holder->add<SpawnPool>();
  pool->name = "EffectManager";
  ASSERT_EQ(SpawnPool::named("EffectManager"), pool);
  SpawnPool::Stock& stock = pool->stock(shot.get());
  // 17 are prepared, spawning makes the remaining 3, and at 20 spawn returns null, which ends the
  // loop below.
  stock.limit = 20;
  stock.keep = 10;
  pool->prepare(shot.get(), 17);

  std::vector<Ref<Node>> spawned;
  while (Node* one = pool->spawn(shot.get(), {})) spawned.emplace_back(one);
  ASSERT_EQ(spawned.size(), 20u);
  const Ref<Node> stays = spawned.back();
  spawned.pop_back();
  for (const Ref<Node>& one : spawned) pool->despawn(one);
  EXPECT_FALSE(pool->isSpawned(spawned[0]));
  EXPECT_TRUE(pool->isSpawned(stays));

  // 19 are free: 5 go after each 5 s, until 10 are left.
  const auto living = [&] { return std::ranges::count_if(spawned, &Ref<Node>::get); };
  FrameLoop::run(4.8);
  EXPECT_EQ(living(), 19);
  FrameLoop::run(0.4);
  EXPECT_EQ(living(), 14);
  // Another round of 5 would leave 9 of the 14, so only 4 more go and the clean-up stops at the 10
  // to keep.
  FrameLoop::run(20);
  EXPECT_EQ(living(), 10);

  // Moving a spawned node below another parent does not free it from its pool: it still goes when
  // the pool's holder is destroyed.
  stays->parent(Node::create("Hero"));
  holder->destroy();
  FrameLoop::frame(0.1);
  EXPECT_FALSE(stays);
  EXPECT_EQ(living(), 0);
}

}  // namespace pools
