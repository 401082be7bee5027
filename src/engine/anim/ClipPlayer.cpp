/*
 * Plays one clip at a time on a node. A play picks the clip's state, or makes it on first use;
 * steps then move the state's time, and the late frame writes the values of the curves to the
 * node. A clip with events moves on the fixed steps and one without them in the late frame, so no
 * clip is moved by both. States stay in the list after a stop, so speed and wrap set on them last
 * into the next play.
 */
#include "engine/anim/ClipPlayer.h"

#include "engine/anim/ClipTargets.h"
#include "engine/time/Clock.h"

DESCRIBE(ClipPlayer, Component) {
  PARTS(clips, clip, playsOnActivation);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

Ref<Clip> ClipPlayer::find(const std::string& name) const {
  for (const Ref<Clip>& one : clips) {
    if (one && one->name == name) return one;
  }
  return clip && clip->name == name ? clip : nullptr;
}

std::shared_ptr<ClipState> ClipPlayer::stateOf(const Ref<Clip>& clip) {
  for (const auto& state : states_) {
    if (state->clip == clip) return state;
  }
  // The clip must not be none here, since its wrap is read; both callers check that first.
  states_.push_back(std::make_shared<ClipState>(ClipState{.clip = clip, .wrap = clip->wrap}));
  return states_.back();
}

std::shared_ptr<ClipState> ClipPlayer::state(const std::string& name) {
  const Ref<Clip> found = find(name);
  return found ? stateOf(found) : nullptr;
}

bool ClipPlayer::play() { return play(clip); }
bool ClipPlayer::play(const std::string& name) { return play(find(name)); }

bool ClipPlayer::play(const Ref<Clip>& clip) {
  if (!clip) return false;
  activated_ = false;
  // Asking for the clip under way leaves its time alone, but has already cancelled the automatic
  // play.
  if (current_ && current_->clip == clip) return true;
  current_ = stateOf(clip);
  current_->fresh = true;
  // New for each play: the old one holds the members of another clip's tracks.
  targets_ = std::make_shared<ClipTargets>();
  begun_ = Clock::realNow();
  return true;
}

void ClipPlayer::stop() {
  activated_ = false;
  if (current_) current_->time = 0;
  current_ = nullptr;
}

void ClipPlayer::rewind() {
  for (const auto& state : states_) {
    state->time = 0;
    state->fresh = true;
  }
}

bool ClipPlayer::playing() const {
  return running() && (current_ || (activated_ && playsOnActivation && clip));
}

void ClipPlayer::onEnable() { activated_ = true; }

// Not at once on activation: whoever activates the node may still choose another clip, or none.
void ClipPlayer::begin() {
  if (!std::exchange(activated_, false) || !playsOnActivation || !clip) return;
  // stop() lets go of the current clip, without which play() would return early. The default
  // clip's time is set back by itself, as another clip may have been the current one.
  stop();
  stateOf(clip)->time = 0;
  play();
}

// Handlers may decide battles, so clips that call any move on the fixed steps.
void ClipPlayer::onStep() {
  begin();
  if (current_ && current_->clip && !current_->clip->events.empty()) advance(Clock::stepTime());
}

void ClipPlayer::onLateFrame() {
  begin();
  if (!current_) return;
  const bool begunNow = begun_ == Clock::realNow();
  // A clip without events reaches its end further down, is shown there, and stops here one late
  // frame later.
  if (!current_->clip || (!begunNow && current_->atEnd())) return stop();
  if (!begunNow && current_->clip->events.empty()) advance(Clock::frameTime());
  targets_->show(*current_->clip, node(), current_->time);
}

void ClipPlayer::advance(float seconds) {
  // Held here because a handler may stop the player or play another clip; the comparison below
  // then notices it.
  const std::shared_ptr<ClipState> state = current_;
  std::vector<ClipEvent> passed;
  state->move(seconds, state->clip->events, passed);
  for (const ClipEvent& event : passed) {
    if (!running() || current_ != state) return;  // a handler has stopped it
    node().send(event.handler, event.text);
  }
}
