/*
 * Checks the easing curves, the tweens that run a value along them and the life of particles.
 * Tweens are set up after begin() and then driven by FrameLoop, with callbacks that record values
 * and ends. The last two tests cover lifetimes: a tween bound to a node, and particles that
 * outlast the order to stop.
 */
#include <gtest/gtest.h>

#include "engine/anim/Particles.h"
#include "engine/anim/ValueTween.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

TEST(Ease, GoesFromStartToEndByItsCode) {
  for (int code = 0; code <= 35; ++code) {
    const auto form = static_cast<Ease>(code);
    // The ends must be exact, so that a tween lands on its target, and just inside them the curve
    // may not jump.
    EXPECT_EQ(ease(form, 0), 0) << code;
    EXPECT_EQ(ease(form, 1), 1) << code;
    EXPECT_NEAR(ease(form, 0.0001f), 0, 0.02) << code;
    EXPECT_NEAR(ease(form, 0.9999f), 1, 0.02) << code;
  }
  // Code 29 is code 30 mirrored: at 0.1 it is 1 minus the value of 30 at 0.9, so 1 - 0.988125 =
  // 0.011875. Code 26 dips below 0 on its way, so values are not confined to the range from 0 to
  // 1.
  const std::vector<std::tuple<int, float, float>> cases = {
      {0, 0.5f, 0.75f},        {1, 0.3f, 0.3f},       {2, 0.5f, 0.292893f}, {3, 0.5f, 0.707107f},
      {4, 0.25f, 0.146447f},   {5, 0.5f, 0.25f},      {6, 0.5f, 0.75f},     {7, 0.25f, 0.125f},
      {8, 0.5f, 0.125f},       {14, 0.5f, 0.03125f},  {17, 0.5f, 0.03125f}, {20, 0.6f, 0.2f},
      {26, 0.5f, -0.0876975f}, {30, 0.5f, 0.765625f}, {30, 1 / 2.75f, 1},   {29, 0.1f, 0.011875f}};
  for (const auto& [code, share, value] : cases) {
    EXPECT_NEAR(ease(static_cast<Ease>(code), share), value, 1e-4) << code << " at " << share;
  }
}

TEST(ValueTween, GoesThereAndBackAndEndsOnce) {
  std::vector<float> values;
  int ends = 0;
  const auto tween =
      ValueTween::begin(0, 10, 1, {Owner::always(), [&](float value) { values.push_back(value); }});
  tween->ease = Ease::Linear;
  tween->delay = 0.5f;
  tween->loops = 2;
  tween->backAndForth = true;
  tween->completed = {Owner::always(), [&] { ADD_FAILURE() << "replaced"; }};
  tween->completed = {Owner::always(), [&] { ++ends; }};
  for (int i = 0; i < 15; ++i) FrameLoop::frame(0.25);
  // Nothing is reported during the delay, and the turn at 10 comes once. The two loops are the way
  // there and the way back; with the delay they take 2.5 s of the 3.75 s run, which leaves time
  // for a second end to show up.
  EXPECT_EQ(values, (std::vector<float>{0, 2.5f, 5, 7.5f, 10, 7.5f, 5, 2.5f, 0}));
  EXPECT_EQ(ends, 1);
  EXPECT_FALSE(tween->running());
}

TEST(ValueTween, OutlivesAFailingStepButNotItsTarget) {
  const Provoked errors({"in the step of a value tween"});
  Node* const card = Node::create("card");
  int steps = 0, ends = 0;
  for (const bool bound : {false, true}) {
    const auto tween =
        ValueTween::begin(Vec3(), {1, 2, 3}, 0.5f, {Owner::always(), [&](Vec3) {
                                                      ++steps;
                                                      throw std::runtime_error("script");
                                                    }});
    // Only the second tween is tied to the card. Both steps throw, yet each is called in the first
    // frame; after the card is gone, the bound tween ends without calling completed, so ends stays
    // at 1.
    if (bound) tween->target = card;
    tween->completed = {Owner::always(), [&] { ++ends; }};
  }
  FrameLoop::frame(0.1);
  EXPECT_EQ(steps, 2);
  card->destroy();
  FrameLoop::run(1);
  EXPECT_EQ(ends, 1);
}

TEST(Particles, LiveOnAfterTheStop) {
  Node* const fire = Node::create("fire");
  auto* const flames = fire->add<Particles>();
  auto* const sparks = Node::create("sparks", fire)->add<Particles>();
  flames->lifetime = 0.3f;
  sparks->duration = 0.5f;
  sparks->lifetime = 1;
  FrameLoop::run(0.4);
  EXPECT_TRUE(flames->playing() && flames->alive(false));
  flames->stop(false);
  EXPECT_TRUE(flames->stopped());
  EXPECT_TRUE(flames->alive(false));
  FrameLoop::run(0.4);
  // Stopped at about 0.4 s with a lifetime of 0.3 s, the last flames are gone by 0.8 s. The sparks
  // emit for 0.5 s and live for 1 s more, so they last until about 1.5 s.
  EXPECT_FALSE(flames->alive(false));
  EXPECT_TRUE(flames->alive()) << "sparks below it";
  EXPECT_FALSE(sparks->stopped());
  FrameLoop::run(1);
  EXPECT_FALSE(flames->alive());
  EXPECT_TRUE(sparks->stopped()) << "over by itself";
}
