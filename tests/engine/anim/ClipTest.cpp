/*
 * Checks how curves, clips and state charts turn time into changes on nodes and components. A
 * clip's tracks name a node path and a property as text, which is why the Look component describes
 * its members for lookup. Listener and Watcher record events and state times, and the tests
 * compare those records with exact lists. StateAnimator is tested on top, with a chart that ties
 * states to clips and changes them by parameters, triggers and ends.
 */
#include <gtest/gtest.h>

#include "engine/anim/ClipPlayer.h"
#include "engine/anim/StateAnimator.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"

namespace clips {

struct Look : Component {
  Color color;
  float force = 0;
  int mode = 0;
  bool lit = false;
  float alpha() const { return color.a; }
  void alpha(float alpha) { color.a = alpha; }
  DESCRIBED(Look)
};

// Remembers what clips tell it, and when.
struct Listener : Component {
  std::vector<std::string> heard;
  std::vector<int> steps;
  bool stops = false;
  void OnHit(const std::string& text) {
    heard.push_back(text);
    // Turns the time into a count of fixed steps. The added 0.01 outweighs rounding error in the
    // quotient, so a time a hair below a whole number still counts as that step.
    steps.push_back(num::toInt(Clock::now() / Clock::stepTime() + 0.01));
    if (stops) get<ClipPlayer>()->stop();
  }
  DESCRIBED(Listener)
};

// Ends a clip by looking at its state in the frame step, as covers and doors do.
struct Watcher : Component {
  std::vector<float> times;
  // Reads the time only while the clip plays, so the list shows whether a frame step still gets to
  // see the last moment before the player stops.
  void onFrame() override {
    auto* player = get<ClipPlayer>();
    if (player->playing()) times.push_back(player->state("Fade")->time);
  }
  DESCRIBED(Watcher)
};

Ref<Clip> makeClip(const std::string& name, std::vector<ClipTrack> tracks,
                   std::vector<ClipEvent> events = {}) {
  auto clip = std::make_unique<Clip>();
  clip->name = name;
  clip->tracks = std::move(tracks);
  clip->events = std::move(events);
  return Asset::own(std::move(clip));
}

}  // namespace clips

DESCRIBE(clips::Look, Component) {
  PARTS(color, force, mode, lit);
  PROPERTIES(alpha);
}
DESCRIBE(clips::Listener, Component) { HANDLERS(OnHit); }
DESCRIBE(clips::Watcher, Component) {}

using namespace clips;

TEST(Curve, JoinsItsKeysAndHoldsItsEnds) {
  // A key is time, value, slope coming in and slope going out, joined by cubic Hermite pieces. At
  // 2.5 the piece from 2 to 4 is a quarter done: 4 * 0.84375 for the values, plus 2 * 3 *
  // (0.140625 - 0.046875) for the slopes, gives 3.9375.
  const Curve steep{{{1, 2, 0, 0}, {2, 4, 0, 3}, {4, 0, 3, 0}}};
  const std::vector<std::pair<float, float>> cases = {
      {0, 2}, {1, 2}, {1.5f, 3}, {1.25f, 2.3125f}, {2, 4}, {3, 2}, {2.5f, 3.9375f}, {4, 0}, {9, 0}};
  for (const auto& [time, value] : cases) EXPECT_FLOAT_EQ(steep.at(time), value) << time;
  EXPECT_EQ(steep.end(), 4);
  EXPECT_FLOAT_EQ(Curve::line().at(0.3f), 0.3f);
  EXPECT_EQ(Curve::flat(7).at(0.3f), 7);
  EXPECT_EQ(Curve().at(1), 0);
}

TEST(ClipPlayer, DrivesNodesAndComponentsByName) {
  Node* const root = Node::create("root");
  Node* const arm = Node::create("hand", Node::create("arm", root));
  arm->localPosition({5, 6, 7});
  auto* const look = arm->add<Look>();
  const Curve rise = Curve::line(0, 0, 1, 10);
  auto* const player = root->add<ClipPlayer>();
  // The last three tracks lead nowhere: there is no Other component, no foot node and no such
  // color channel. They must be skipped without disturbing the eight before them.
  player->clip = makeClip("Move", {{"", "localScale.y", rise},
                                   {"arm/hand", "localPosition.x", rise},
                                   {"arm/hand", "localAngles.z", rise},
                                   {"arm/hand", "alpha", Curve::line()},
                                   {"arm/hand", "color.g", Curve::line()},
                                   {"arm/hand", "Look.force", rise},
                                   {"arm/hand", "mode", Curve::flat(1)},
                                   {"arm/hand", "lit", Curve::flat(1)},
                                   {"arm/hand", "Other.force", rise},
                                   {"arm/foot", "active", Curve::flat(0)},
                                   {"arm/hand", "color.none", rise}});
  FrameLoop::frame(0.25);  // begins by itself
  FrameLoop::frame(0.25);
  // The first frame shows the clip at 0 and only the second moves it on, so after two frames of
  // 0.25 the time is 0.25 and rise gives 2.5. The y and z of the position keep their 6 and 7
  // because the track writes x alone.
  EXPECT_FLOAT_EQ(root->localScale().y, 2.5f);
  EXPECT_EQ(arm->localPosition(), Vec3(2.5f, 6, 7));
  EXPECT_NEAR(arm->localAngles().z, 2.5f, 1e-4);
  EXPECT_EQ(look->color, (Color{1, 0.25f, 1, 0.25f}));
  EXPECT_FLOAT_EQ(look->force, 2.5f);
  EXPECT_EQ(look->mode, 1);
  EXPECT_TRUE(look->lit);
}

TEST(ClipPlayer, LetsFrameStepsSeeBothEnds) {
  Node* const node = Node::create("clouds");
  auto* const player = node->add<ClipPlayer>();
  auto* const watcher = node->add<Watcher>();
  player->playsOnActivation = false;
  player->clips = {makeClip("Fade", {{"", "localScale.x", Curve::line()}})};
  FrameLoop::frame(0.25);
  EXPECT_TRUE(watcher->times.empty());

  const std::shared_ptr<ClipState> state = player->state("Fade");
  state->speed = -2;
  // Playing backwards needs the time put at the end first. At speed -2 each frame of 0.25 takes
  // off 0.5, so the watcher sees 1, 0.5 and 0, and the remaining two frames find the player
  // stopped.
  state->time = state->length();
  EXPECT_TRUE(player->play("Fade"));
  for (int i = 0; i < 5; ++i) FrameLoop::frame(0.25);
  EXPECT_EQ(watcher->times, (std::vector<float>{1, 0.5f, 0}));
  EXPECT_EQ(node->localScale().x, 0);

  watcher->times.clear();
  state->speed = 2;
  player->play("Fade");
  for (int i = 0; i < 5; ++i) FrameLoop::frame(0.25);
  EXPECT_EQ(watcher->times, (std::vector<float>{0, 0.5f, 1}));
  EXPECT_FALSE(player->playing());
  EXPECT_FALSE(player->play("Other"));
}

// Battles hang on events, so they come on the same steps at any frame rate.
TEST(ClipPlayer, CallsEventsOnFixedSteps) {
  const Ref<Clip> clip =
      makeClip("Hit", {}, {{0, "OnHit", "a"}, {0.1f, "OnHit", "b"}, {0.2f, "OnHit", "c"}});
  clip->wrap = Wrap::Loop;
  std::vector<int> first;
  for (const double frame : {1 / 100.0, 1 / 30.0, 0.3}) {
    Node* const node = Node::create("unit");
    auto* const listener = node->add<Listener>();
    node->add<ClipPlayer>()->clip = clip;
    const int start = num::toInt(Clock::now() / Clock::stepTime() + 0.01);
    for (double gone = 0; gone < 0.6; gone += frame) FrameLoop::frame(frame);
    // Checked before the resize, which would otherwise pad a short list with empty entries. How
    // many calls come after the seventh may differ with the frame length, so only the first seven
    // are compared.
    ASSERT_GE(listener->heard.size(), 7u) << frame;
    listener->heard.resize(7);
    listener->steps.resize(7);
    // Each pass starts at a later clock time, so steps are counted from its own start. The first
    // pass sets the list that the other frame lengths must match.
    for (int& step : listener->steps) step -= start;
    EXPECT_EQ(listener->heard, (std::vector<std::string>{"a", "b", "c", "a", "b", "c", "a"}));
    if (first.empty()) first = listener->steps;
    EXPECT_EQ(listener->steps, first) << frame;
    node->destroy();
  }
}

TEST(ClipPlayer, CallsNoEventAfterAHandlerStoppedIt) {
  Node* const node = Node::create("unit");
  auto* const listener = node->add<Listener>();
  listener->stops = true;
  auto* const player = node->add<ClipPlayer>();
  // Both events are due at the same moment, so the stop made while handling "a" has to hold back
  // "b" within the same step.
  player->clip = makeClip("Hit", {}, {{0.05f, "OnHit", "a"}, {0.05f, "OnHit", "b"}});
  FrameLoop::run(0.5);
  EXPECT_EQ(listener->heard, std::vector<std::string>{"a"});
  EXPECT_FALSE(player->playing());
}

class StateAnimatorTest : public testing::Test {
 protected:
  StateAnimatorTest() {
    auto made = std::make_unique<StateChart>();
    const auto clip = [](const std::string& name, float seconds, Wrap wrap) {
      const Ref<Clip> made = makeClip(name, {{"", "localScale.x", Curve::line(0, 0, seconds, 1)}});
      made->wrap = wrap;
      return made;
    };
    made->states = {
        {"idle", "", clip("hero_idle", 0.5f, Wrap::Loop), 1, {}},
        {"strike", "Attack", clip("hero_strike", 0.2f, Wrap::Once), 1, {{"idle", {}, true}}}};
    // Either condition leads to strike: the trigger IsHitted, or ActionType being 2. The way back
    // to idle belongs to the strike state itself and is taken when its clip ends.
    made->changes = {{"strike", {{"IsHitted"}}, false}, {"strike", {{"ActionType", {}, 2}}, false}};
    chart = Asset::own(std::move(made));
  }
  StateAnimator* unit() {
    auto* const made = Node::create("unit")->add<StateAnimator>();
    made->chart = chart;
    return made;
  }
  // Shared by the animators that unit() makes, so nothing one of them changes may be written into
  // the chart or its clips.
  Ref<StateChart> chart;
};

TEST_F(StateAnimatorTest, ChangesByParametersTriggersAndEnds) {
  StateAnimator* const animator = unit();
  FrameLoop::run(0.7);
  EXPECT_EQ(animator->state()->name, "idle");
  // The share goes on counting past a whole round of a looping clip: 0.7 s of a 0.5 s clip is 1.4.
  EXPECT_NEAR(animator->share(), 1.4f, 0.05f);
  animator->trigger("IsHitted");
  FrameLoop::run(0.1);
  EXPECT_EQ(animator->state()->tag, "Attack");
  FrameLoop::run(0.2);
  EXPECT_EQ(animator->state()->name, "idle") << "the trigger is used up";
  animator->parameter("ActionType", 2);
  FrameLoop::run(0.1);
  EXPECT_EQ(animator->state()->name, "strike");

  animator->node().active(false);
  animator->parameter("ActionType", 5);
  EXPECT_EQ(animator->parameter("ActionType"), 2) << "an inactive node takes none";
  EXPECT_EQ(animator->clip("strike")->length(), 0.2f);
  EXPECT_FALSE(animator->clip("die"));
}

TEST_F(StateAnimatorTest, KeepsItsOwnEvents) {
  StateAnimator* const hero = unit();
  StateAnimator* const other = unit();
  for (StateAnimator* one : {hero, other}) one->node().add<Listener>();
  // Events are added by the name of the clip, while play() takes the name of the state. Both units
  // use the same clip, so the event must stay with the hero and the other must hear nothing.
  hero->addEvent("hero_strike", {0.1f, "OnHit", "Attack1"});
  for (StateAnimator* one : {hero, other}) EXPECT_TRUE(one->play("strike"));
  FrameLoop::run(0.4);
  EXPECT_EQ(hero->get<Listener>()->heard, std::vector<std::string>{"Attack1"});
  EXPECT_TRUE(other->get<Listener>()->heard.empty());
}
