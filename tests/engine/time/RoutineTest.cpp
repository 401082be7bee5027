/*
 * Checks when routines go on, how they end and how the clock turns frames into steps. Walkers and
 * routines write into one shared string, a bar for each onFrame and a digit or letter for each
 * stage of a routine, so a single comparison shows the order of both. Frames are driven by hand
 * with fixed lengths, which makes the expected strings exact.
 */
#include <gtest/gtest.h>

#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "engine/time/Routine.h"
#include "tests/engine/store/Logged.h"

namespace routines {

std::string calls;
// Reads and empties in one go, so the next check sees only what came after it.
std::string taken() { return std::exchange(calls, ""); }

struct Walker : Component {
  void onFrame() override {
    // The exchange clears begin before it is called, so the routine starts in one frame only. It
    // runs up to its first wait before the bar is written.
    if (begin) run(std::exchange(begin, nullptr)());
    calls += "|";
  }
  std::function<Routine()> begin;
  int ticks = 0;
  void OnTick() { ++ticks; }
  void OnAnswer(const std::string& text) { calls += text; }
  DESCRIBED(Walker)
};
struct Shot : Walker {
  DESCRIBED(Shot)
};

// Both parameters are taken by value: they live on in the coroutine, while a reference to the
// caller's temporary would dangle after the first wait.
Routine count(int times, std::function<Wait()> wait) {
  for (int i = 0; i < times; ++i) {
    calls += std::to_string(i);
    co_await wait();
  }
  calls += ".";
}

}  // namespace routines

DESCRIBE(routines::Walker, Component) { HANDLERS(OnTick, OnAnswer); }
DESCRIBE(routines::Shot, routines::Walker) { CLASS_MARK(FramesOnSteps{}); }

using namespace routines;

class Routining : public testing::Test {
  void SetUp() override { taken(); }
};

// Routines go on after onFrame. With nextFrame the four frames give "0|", "|1", "|2" and "|.". A
// wait of 0.15 s is not over after one frame of 0.1 s, so the 1 comes two frames after the 0. With
// endOfFrame the 1 still falls into the first frame.
TEST_F(Routining, WaitsEndInTheFrameThatTheyName) {
  const struct {
    std::function<Wait()> wait;
    const char* expected;
  } cases[] = {
      {nextFrame, "0||1|2|."},
      {[] { return seconds(0); }, "0||1|2|."},
      {[] { return seconds(0.15f); }, "0|||1|"},
      {endOfFrame, "0|1|2|.|"},
      {[] { return until([] { return Clock::frame() % 2 == 0; }); }, "0||1||2"},
  };
  for (const auto& [wait, expected] : cases) {
    // The expected strings depend on the frame number and on a single walker, so a case must not
    // inherit either from the one before.
    Statics::reset();
    auto* const walker = Node::create("Walker")->add<Walker>();
    walker->begin = [wait = wait] { return count(3, wait); };
    for (int i = 0; i < 4; ++i) FrameLoop::frame(0.1);
    EXPECT_EQ(taken(), expected);
  }
}

TEST_F(Routining, StepsServeTheRoutinesOfShots) {
  auto* const shot = Node::create("Shot")->add<Shot>();
  shot->run(count(3, nextFrame));
  // 0.04 s hold two steps of 0.02 s, so one frame brings two bars. The next 0.001 s complete no
  // step, and nothing happens.
  FrameLoop::frame(0.04);
  EXPECT_EQ(taken(), "0|1|2");
  FrameLoop::frame(0.001);
  EXPECT_EQ(taken(), "");
  FrameLoop::frame(0.02);
  EXPECT_EQ(taken(), "|.");
}

TEST_F(Routining, CanBeStoppedFromInside) {
  auto* const walker = Node::create("Walker")->add<Walker>();
  int number = 0;
  // A routine that stops itself still runs on to its next wait, which gives the "a", and does not
  // come back from there. The first wait matters too: it lets run return before stop is called.
  const auto stopping = [&](std::function<void()> stop) -> Routine {
    co_await nextFrame();
    stop();
    calls += "a";
    co_await nextFrame();
    calls += "never";
  };
  // Captured by reference, since the number is known only once run has returned.
  number = walker->run(stopping([&] { walker->stopRoutine(number); }));
  walker->run(stopping([&] { walker->stopRoutines("walk"); }).named("walk"));
  walker->run(stopping([&] { walker->enabled(false); }));
  const Ref<Node> node = &walker->node();
  walker->run(stopping([&] { node->destroy(); }));
  for (int i = 0; i < 4; ++i) FrameLoop::frame(0.1);
  // A single bar: by the end of the first frame the walker is disabled and its node destroyed, so
  // the other three frames add nothing.
  EXPECT_EQ(taken(), "|aaaa");
  EXPECT_FALSE(Routines::running(number));
}

TEST_F(Routining, AnErrorEndsOnlyItsOwnRoutine) {
  auto* const walker = Node::create("Walker")->add<Walker>();
  const Logged log;
  const auto broken = []() -> Routine {
    co_await nextFrame();
    throw std::runtime_error("wrong");
  };
  const auto catching = [&]() -> Routine {
    try {
      co_await broken();
    } catch (const std::exception& error) {
      calls += error.what();
    }
  };
  walker->run(broken());
  walker->run(catching());
  walker->run(count(1, [] { return until([]() -> bool { throw std::runtime_error("odd"); }); }));
  for (int i = 0; i < 4; ++i) FrameLoop::frame(0.1);
  EXPECT_EQ(taken(), "0|wrong|||");
  // One line for broken and one for the failing condition; the error that catching has caught is
  // not logged.
  EXPECT_EQ(log.lines.size(), 2u);
}

TEST_F(Routining, HandlersRepeatWithoutDrift) {
  const Logged expected;
  auto* const walker = Node::create("Walker")->add<Walker>();
  walker->repeat("OnTick", 0.25f);
  EXPECT_EQ(walker->ticks, 1);
  for (int i = 0; i < 100; ++i) FrameLoop::frame(0.1);
  // One call at once and 40 in the 10 s after it. Counting anew from the frame of each call would
  // stretch 0.25 s to 0.3 s and give only 33 more.
  EXPECT_EQ(walker->ticks, 41);
  walker->stopRoutines("OnTick");
  for (int i = 0; i < 10; ++i) FrameLoop::frame(0.1);
  EXPECT_EQ(walker->ticks, 41);
  // Drops the bars of the 110 frames, so that just the answer is left to compare.
  taken();
  Scene::send("Walker", "OnAnswer", "yes");
  Scene::send("Nobody", "OnAnswer", "no");
  EXPECT_EQ(taken(), "yes");
}

TEST(Clocks, DatesAreThoseThatClocksShowedThen) {
  // The offset of 3600 holds for December; the July date still has to come out with the two hours
  // of summer time, 11:15 UTC as 13:15.
  setenv("TZ", "CET-1CEST,M3.5.0,M10.5.0/3", 1);
  tzset();
  Clock::setWall(1'798'700'000, 3600);  // in December
  EXPECT_EQ(Clock::localDate(1'783'077'359), "2026-07-03 13:15");
  EXPECT_EQ(Clock::localDate(1'798'700'000), "2026-12-31 07:53");
  unsetenv("TZ");
  tzset();
}

TEST(Clocks, ScaleChangesOnlyHowManyStepsThereAre) {
  const struct {
    float scale;
    int steps;
  } cases[] = {{0, 0}, {1, 50}, {2, 100}, {4, 200}};
  // One second of frames at scale 2 is 2 s of game time, or 100 steps of 0.02 s. The length of a
  // step and the real time stay as they are, and the wall clock still shows the second given to
  // setWall.
  for (const auto& [scale, steps] : cases) {
    Statics::reset();
    Clock::setWall(1'700'000'000, 3600);
    Clock::scale(scale);
    for (int i = 0; i < 30; ++i) FrameLoop::frame(1.0 / 30);
    EXPECT_EQ(Clock::step(), steps);
    EXPECT_EQ(Clock::stepTime(), 0.02f);
    EXPECT_NEAR(Clock::now(), scale, 1e-5);
    EXPECT_NEAR(Clock::realNow(), 1, 1e-9);
    EXPECT_EQ(Clock::localDate(Clock::unixSeconds(), "yyyy_MM_dd_HH_mm ss"), "2023_11_14_23_13 20");
  }
  FrameLoop::frame(5);  // a stall counts as a third of a second
  // Goes on from the last case with scale 4: a third of a second becomes 1.33 s, which holds 66
  // whole steps. The real time takes the full 5 s.
  EXPECT_EQ(Clock::step(), 200 + 66);
  EXPECT_NEAR(Clock::realNow(), 6, 1e-9);
}
