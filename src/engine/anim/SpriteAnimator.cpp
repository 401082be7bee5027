/*
 * Steps through the frames of a named clip, puts their pictures on the node's sprite and reports
 * marked frames. While someone listens to an action, the fixed steps move it, otherwise the late
 * frames do. A move first reports the frames reached and then goes round or stops at the end.
 * Handlers may stop or replace the play, so plays_ is raised by every stop and compared after each
 * report.
 */
#include "engine/anim/SpriteAnimator.h"

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(SpriteClip) { FIELDS(name, frames, events, rate, wrap); }
DESCRIBE(SpriteClips, Asset) { FIELDS(clips); }
DESCRIBE(SpriteAnimator, Component) {
  PARTS(clips, defaultClip, playsOnActivation, event, completed, rate, wrap);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

const SpriteClip* SpriteClips::find(std::string_view clip) const {
  const auto found = std::ranges::find(clips, clip, &SpriteClip::name);
  return found == clips.end() ? nullptr : &*found;
}

// Asked in every step: the place is looked up once.
const SpriteClip* SpriteAnimator::current() const {
  if (!clips) return nullptr;
  const std::vector<SpriteClip>& all = clips->clips;
  const std::string& name = clip_.empty() ? defaultClip : clip_;
  // The remembered place is checked against size and name, so another clip or a changed list leads
  // to a new search.
  if (place_ >= all.size() || all[place_].name != name) {
    const SpriteClip* found = clips->find(name);
    if (!found) return nullptr;
    place_ = static_cast<std::size_t>(found - all.data());
  }
  return &all[place_];
}
bool SpriteAnimator::has(std::string_view clip) const { return clips && clips->find(clip); }

int SpriteAnimator::frameCount() const {
  const SpriteClip* clip = current();
  return clip ? static_cast<int>(clip->frames.size()) : 0;
}

bool SpriteAnimator::play() { return play(defaultClip); }

bool SpriteAnimator::play(const std::string& name) {
  const SpriteClip* clip = clips ? clips->find(name) : nullptr;
  if (!clip) return false;
  clip_ = name;
  // Stops the earlier play and shows the first picture. It needs clip_ set before it, and playing_
  // set after it, as the stop clears that.
  frame(0);
  rate = clip->rate;
  wrap = clip->wrap;
  playing_ = true;
  return true;
}

void SpriteAnimator::stop() {
  playing_ = activated_ = false;
  ++plays_;
}

bool SpriteAnimator::playing() const {
  return running() && (playing_ || (activated_ && playsOnActivation && has(defaultClip)));
}

int SpriteAnimator::frame() const {
  // The position may stand at or behind the frame count while a move is worked out; the last frame
  // is given then, and 0 for a clip without frames.
  return std::min(static_cast<int>(position_), std::max(frameCount() - 1, 0));
}

void SpriteAnimator::frame(int place) {
  stop();
  position_ = static_cast<float>(num::clamp(place, 0, std::max(frameCount() - 1, 0)));
  reported_ = 0;
  show();
}

void SpriteAnimator::onEnable() { activated_ = true; }

// Not at once on activation: whoever activates the node may still choose another clip, or none.
void SpriteAnimator::begin() {
  if (std::exchange(activated_, false) && playsOnActivation) play();
}

void SpriteAnimator::onStep() {
  begin();
  if (heard()) advance(Clock::stepTime());
}

void SpriteAnimator::onLateFrame() {
  begin();
  if (!heard()) advance(Clock::frameTime());
  if (playing_) show();  // while nothing plays, the game may set a picture of its own
}

void SpriteAnimator::advance(float seconds) {
  if (!playing_) return;
  const float count = static_cast<float>(frameCount()), way = seconds * rate;
  // A negative rate stands still instead of running backwards.
  position_ += way < count ? std::max(way, 0.0f) : count;  // never more than one pass
  // The rest of this pass is reported before going round. With 8 frames, 7.5 and a way of 1 give
  // 8.5; the position becomes 0.5 and the second report covers frame 0.
  if (!report() || position_ < count) return;
  if (wrap == Wrap::Loop) {
    position_ -= count;
    reported_ = 0;
    report();
  } else {
    // Stopped and shown before the call, so that a handler can start another play without its
    // being undone here.
    stop();
    position_ = std::max(count - 1, 0.0f);
    show();
    completed();
  }
}

// Reports the frames that have been reached; false when that has ended this play.
bool SpriteAnimator::report() {
  const SpriteClip* clip = current();
  if (!clip) return false;
  // The frame stood on counts as reached, hence the 1: going from frame 2 to frame 4 reports
  // places 3 and 4. The mark is moved before the handlers run, since a play() from one of them
  // sets it to 0.
  const int play = plays_, from = std::exchange(reported_, frame() + 1);
  // Counted beforehand, so the clip isn't read again after a handler has run.
  auto due = std::ranges::count_if(clip->events,
                                   [&](int place) { return place >= from && place < reported_; });
  for (; due > 0 && plays_ == play && running(); --due) event();
  return plays_ == play && running();
}

void SpriteAnimator::show() {
  const SpriteClip* clip = current();
  auto* const sprite = get<Sprite2D>();
  if (sprite && clip && !clip->frames.empty()) {
    // frame() stays within the clip, and a clip without frames has been ruled out, so the index is
    // valid.
    sprite->picture = clip->frames[static_cast<std::size_t>(frame())];
  }
}
