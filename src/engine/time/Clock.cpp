/*
 * Keeps game time, real time and wall time in one shared record, which moves on solely by what the
 * host passes in. beginFrame() advances the three, then beginStep() is called until it returns
 * false, letting fixed steps catch up with the frame, and endSteps() switches now() and
 * frameTime() back from step to frame values.
 */
#include "engine/time/Clock.h"

namespace {

struct Clocks {
  double frameStart = 0, stepStart = 0;  // game time of the frame, and of the last step
  double real = 0;
  float frame = 0, smooth = 0, realFrame = 0, step = 0.02f, scale = 1;
  bool stepping = false;
  std::int64_t frames = 0, steps = 0;
  double wall = 0;  // Unix time
  int zone = 0;
};
Static<Clocks> clocks_;

constexpr double longestFrame = 0.33;
constexpr std::int64_t ticksInSecond = 10'000'000;
constexpr std::int64_t secondsFromYear1To1970 = 62'135'596'800;

}  // namespace

double Clock::now() { return clocks_->stepping ? clocks_->stepStart : clocks_->frameStart; }
float Clock::frameTime() { return clocks_->stepping ? clocks_->step : clocks_->frame; }
float Clock::smoothFrameTime() { return clocks_->smooth; }
float Clock::stepTime() { return clocks_->step; }
void Clock::stepTime(float seconds) { clocks_->step = seconds; }
float Clock::scale() { return clocks_->scale; }
void Clock::scale(float scale) { clocks_->scale = std::max(scale, 0.0f); }
std::int64_t Clock::frame() { return clocks_->frames; }
std::int64_t Clock::step() { return clocks_->steps; }
double Clock::realNow() { return clocks_->real; }
float Clock::realFrameTime() { return clocks_->realFrame; }
std::int64_t Clock::unixSeconds() { return static_cast<std::int64_t>(std::floor(clocks_->wall)); }
int Clock::zoneOffset() { return clocks_->zone; }

// Whole seconds are multiplied as integers, since a double has too few digits for ticks counted
// from year 1. A wall time of 1.5 gives (1 + 62135596800) * 10000000 + 5000000.
std::int64_t Clock::ticks() {
  const double whole = std::floor(clocks_->wall);
  const auto part = static_cast<std::int64_t>((clocks_->wall - whole) * ticksInSecond);
  return (static_cast<std::int64_t>(whole) + secondsFromYear1To1970) * ticksInSecond + part;
}

// Summer time may have begun or ended since.
static int zoneShift(std::time_t then, std::time_t now) {
  std::tm before{}, after{};
  localtime_r(&then, &before);
  localtime_r(&now, &after);
  return static_cast<int>(before.tm_gmtoff - after.tm_gmtoff);
}

// With a zone offset of 7200 in summer, a winter date has a shift of 3600 - 7200 = -3600 and is
// shown 3600 s ahead of UTC.
std::string Clock::localDate(std::int64_t unixSeconds, std::string_view pattern) {
  const int offset = zoneOffset() + zoneShift(unixSeconds, Clock::unixSeconds());
  return text::date(unixSeconds + offset, pattern);
}

void Clock::setWall(double unixTime, int zoneOffset) {
  clocks_->wall = unixTime;
  clocks_->zone = zoneOffset;
}

void Clock::beginFrame(double realSeconds) {
  Clocks& clocks = *clocks_;
  ++clocks.frames;
  clocks.real += realSeconds;
  clocks.wall += realSeconds;
  clocks.realFrame = static_cast<float>(realSeconds);
  // The cap comes before the scale: 1 s at scale 2 counts as 0.66 s. Real and wall time take the
  // full second.
  clocks.frame = static_cast<float>(std::min(realSeconds, longestFrame)) * clocks.scale;
  clocks.frameStart += clocks.frame;
  // Moves a fifth of the way to the new value, so one long frame shows only weakly.
  clocks.smooth += (clocks.frame - clocks.smooth) / 5;
}

// What is left of a frame carries over: from 0, a frame of 0.33 s holds 16 steps of 0.02 s, and
// the last 0.01 s counts towards the next frame.
bool Clock::beginStep() {
  Clocks& clocks = *clocks_;
  // A billionth of slack keeps rounding from moving a step into the next frame.
  if (clocks.scale == 0 || clocks.stepStart + clocks.step > clocks.frameStart + 1e-9) return false;
  ++clocks.steps;
  clocks.stepStart += clocks.step;
  clocks.stepping = true;
  return true;
}

void Clock::endSteps() { clocks_->stepping = false; }
