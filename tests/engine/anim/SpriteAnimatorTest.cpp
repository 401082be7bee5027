/*
 * Plays picture clips by name and checks when they report, when they stop and what they leave on
 * the sprite. The fixture keeps one set of clips and gives it to each tower, so settings made on
 * an animator must work without touching that data. Reports are measured in fixed clock steps,
 * which lets runs with different frame lengths be compared directly.
 */
#include "engine/anim/SpriteAnimator.h"

#include <gtest/gtest.h>

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"

namespace {

class SpriteAnimatorTest : public testing::Test {
 protected:
  SpriteAnimatorTest() {
    auto clips = std::make_unique<SpriteClips>();
    clips->clips = {{"Shoot", {"s0", "s1", "s2", "s3"}, {0, 2}, 10, Wrap::Loop},
                    {"Still", {"t0"}, {}, 10, Wrap::Loop}};
    made = Asset::own(std::move(clips));
  }
  SpriteAnimator* tower() {
    auto* const animator = Node::create("tower")->add<SpriteAnimator>();
    animator->clips = made;
    animator->defaultClip = "Shoot";
    return animator;
  }
  Ref<SpriteClips> made;
};

int stepNow() { return num::toInt(Clock::now() / Clock::stepTime() + 0.01); }

}  // namespace

// There is no sprite on the node: the data alone decides.
TEST_F(SpriteAnimatorTest, ReportsOnTheSameStepsAtAnyFrameRate) {
  std::vector<int> first;
  for (const double frame : {1 / 100.0, 1 / 30.0, 0.25}) {
    SpriteAnimator* const animator = tower();
    std::vector<int> shots;
    int ends = 0;
    const int start = stepNow();
    animator->play();
    animator->wrap = Wrap::Once;
    // Four frames in 0.5 s is a rate of 8, so frame 2 comes at 0.25 s, halfway to the end. Frames
    // 0 and 2 report and the end adds a third entry, which is why the second lies near step 13 and
    // the third near 25.
    animator->rate = static_cast<float>(animator->frameCount()) / 0.5f;  // the clip fills 0.5 s
    animator->event = {animator, [&] { shots.push_back(stepNow() - start); }};
    animator->completed = {animator, [&] {
                             ++ends;
                             shots.push_back(stepNow() - start);
                           }};
    for (double gone = 0; gone < 1; gone += frame) FrameLoop::frame(frame);
    EXPECT_EQ(shots.size(), 3u) << frame;
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(animator->playing());
    EXPECT_EQ(animator->frame(), 3);
    if (first.empty()) first = shots;
    EXPECT_EQ(shots, first) << frame;
    // The callbacks refer to variables of this pass, so the animator has to go before they do.
    animator->node().destroy();
  }
  EXPECT_EQ(first.front(), 1);
  EXPECT_NEAR(first[1], 13, 1);
  EXPECT_NEAR(first[2], 25, 1);
}

TEST_F(SpriteAnimatorTest, ReportsNothingOnceStopped) {
  SpriteAnimator* const animator = tower();
  int shots = 0;
  animator->event = {animator, [&] {
                       // One round lasts 4 / 10 = 0.4 s and reports twice, so 2 s would bring
                       // about ten reports. Stopping from inside the third must silence the rest.
                       if (++shots == 3) animator->stop();
                     }};
  FrameLoop::run(2);
  EXPECT_EQ(shots, 3);
}

TEST_F(SpriteAnimatorTest, TakesWhatItsMakerSetsAfterActivation) {
  SpriteAnimator* const wall = tower();
  auto* const sprite = wall->add<Sprite2D>();
  EXPECT_TRUE(wall->playing());
  wall->playsOnActivation = false;
  // There are four frames, so 9 is held to the last one, index 3.
  wall->frame(9);
  FrameLoop::run(0.5);
  EXPECT_EQ(sprite->picture, "s3");
  EXPECT_FALSE(wall->playing());
  sprite->picture = "ruin";
  FrameLoop::run(0.5);
  EXPECT_EQ(sprite->picture, "ruin") << "only a play changes the picture";
  EXPECT_FALSE(wall->play("Walk"));
  EXPECT_FALSE(wall->has("Walk"));

  SpriteAnimator* const endless = tower();  // no length of a cycle may hang the game
  endless->event = {endless, [] {}};
  endless->rate = std::numeric_limits<float>::infinity();
  endless->play();
  // Set on both sides of play(), so the check holds whether or not play() goes back to the clip's
  // own rate.
  endless->rate = std::numeric_limits<float>::infinity();
  FrameLoop::run(0.2);
  EXPECT_TRUE(endless->playing());
}
