/*
 * Runs tweens on one node with frames of chosen length and compares its position, scale and alpha
 * with values worked out by hand. Tweens takes its scene from Screen and notes in ended which
 * tweens report their finish, so a test can tell one report from two.
 */
#include "engine/widgets/Tween.h"

#include "engine/time/Clock.h"
#include "tests/engine/widgets/Screen.h"

namespace widgets {

struct Tweens : Screen {
  Node* const card = add("Card");
  std::vector<const Tween*> ended;
  void listen(Tween& tween) {
    tween.finished = {Owner::always(), [this](Tween* one) { ended.push_back(one); }};
  }
};

TEST_F(Tweens, ReplaceTheRunningOne) {
  listen(TweenPosition::begin(*card, 1, {100, 0}));
  FrameLoop::frame(0.5);
  EXPECT_NEAR(card->localPosition().x, 50, 0.1f);
  TweenPosition& back = TweenPosition::begin(*card, 1, {0.1f, 0.2f});
  EXPECT_EQ(card->all<TweenPosition>().size(), 1u);
  FrameLoop::frame(0.5);
  // The second tween starts from the 50 just reached, so half of its way is about 25.
  EXPECT_NEAR(card->localPosition().x, 25, 0.1f);
  listen(back);
  FrameLoop::frame(0.6);
  EXPECT_EQ(card->localPosition(), Vec3(0.1f, 0.2f));  // exactly
  EXPECT_EQ(ended, (std::vector<const Tween*>{&back}));
  FrameLoop::frame(1);
  EXPECT_EQ(ended.size(), 1u);
}

TEST_F(Tweens, GoOnWhileTheGameStandsStill) {
  Clock::scale(0);
  TweenScale& tween = TweenScale::begin(*card, 1, {3, 3, 1});
  tween.delay = 0.2f;
  tween.easeIn = tween.easeOut = true;
  FrameLoop::frame(0.2);
  EXPECT_EQ(card->localScale(), Vec3::one());
  FrameLoop::frame(0.25);
  // A quarter of the way is 1.5 without easing, so less than 1.4 shows the slow start.
  EXPECT_LT(card->localScale().x, 1.4f);
  FrameLoop::frame(0.25);
  EXPECT_NEAR(card->localScale().x, 2, 0.01f);
}

TEST_F(Tweens, RunThereAndBack) {
  card->add<Blank>();
  TweenAlpha& fade = TweenAlpha::begin(*card, 1, 0);
  listen(fade);
  FrameLoop::frame(0.4);
  fade.backward();
  FrameLoop::frame(0.1);
  EXPECT_NEAR(card->get<Blank>()->alpha(), 0.7f, 0.01f);
  FrameLoop::frame(0.5);
  EXPECT_EQ(card->get<Blank>()->alpha(), 1);
  EXPECT_EQ(ended.size(), 1u);

  fade.play = Tween::Play::PingPong;
  fade.forward();
  // The way past each end is folded back: 0.6, 1.2, 1.8 and 2.4 seconds stand at 0.6, 0.8, 0.2 and
  // 0.4, and alpha is 1 minus that.
  for (const float alpha : {0.4f, 0.2f, 0.8f, 0.6f}) {
    FrameLoop::frame(0.6);
    EXPECT_NEAR(card->get<Blank>()->alpha(), alpha, 0.01f);
  }
  EXPECT_EQ(ended.size(), 1u);
}

}  // namespace widgets
