/*
 * Runs a chart of states on a node, each with a clip and the changes that lead away from it. A
 * fixed step enters the present state if need be, moves its clip, calls the events passed and then
 * follows at most one change, trying the chart's own before those of the state. The late frame
 * just shows the clip at the time reached. targets_ also marks an entered state: enter() makes a
 * new one and rebind() drops it, so comparing it shows whether a handler has interfered.
 */
#include "engine/anim/StateAnimator.h"

#include "engine/anim/ClipTargets.h"
#include "engine/time/Clock.h"

DESCRIBE_ENUM(StateCondition::Test) { MEMBERS(Equal, NotEqual, Above, Below); }
DESCRIBE(StateCondition) { FIELDS(parameter, test, value); }
DESCRIBE(StateChange) { FIELDS(to, conditions, atEnd); }
DESCRIBE(AnimationState) { FIELDS(name, tag, clip, speed, changes); }
DESCRIBE(StateChart, Asset) { FIELDS(states, changes); }
DESCRIBE(StateAnimator, Component) {
  PARTS(chart, speed);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

const AnimationState* StateChart::find(std::string_view state) const {
  const auto found = std::ranges::find(states, state, &AnimationState::name);
  return found == states.end() ? nullptr : &*found;
}

float StateAnimator::parameter(const std::string& name) const { return parameters_.get(name); }
void StateAnimator::parameter(const std::string& name, float value) {
  // Values and triggers given while the node is inactive are dropped, so they can't act when it is
  // shown again.
  if (node().activeInScene()) parameters_[name] = value;
}
void StateAnimator::trigger(const std::string& name) {
  if (node().activeInScene()) triggers_.insert(name);
}

const AnimationState* StateAnimator::state() const {
  if (!chart || chart->states.empty()) return nullptr;
  // No name yet, or none since a rebind, means the first state of the chart.
  return state_.empty() ? &chart->states.front() : chart->find(state_);
}

float StateAnimator::share() const {
  const float length = run_.length();
  // Whole rounds count too: 2 rounds and 0.5 seconds of a 2 second clip give 2.25. Without a
  // length it is 1, so a change that waits for the end is due at once.
  return length > 0 ? static_cast<float>(rounds_) + run_.time / length : 1;
}

std::vector<Ref<Clip>> StateAnimator::clips() const {
  std::vector<Ref<Clip>> all;
  if (!chart) return all;
  for (const AnimationState& state : chart->states) {
    if (state.clip && std::ranges::count(all, state.clip) == 0) all.push_back(state.clip);
  }
  return all;
}

Ref<Clip> StateAnimator::clip(std::string_view part) const {
  for (const Ref<Clip>& one : clips()) {
    // Part of a name is enough, and the first match in the order of the states wins.
    if (one->name.find(part) != std::string::npos) return one;
  }
  return nullptr;
}

void StateAnimator::addEvent(const std::string& clip, ClipEvent event) {
  events_.emplace_back(clip, std::move(event));
}

bool StateAnimator::play(const std::string& name) {
  const AnimationState* state = chart ? chart->find(name) : nullptr;
  // Also starts the present state over, which a change from the chart doesn't do.
  if (state) enter(*state);
  return state;
}

void StateAnimator::rebind() {
  // Parameters stay as they are; only triggers, state and targets are dropped.
  triggers_.clear();
  state_.clear();
  targets_ = nullptr;
}

void StateAnimator::enter(const AnimationState& state) {
  state_ = state.name;
  // Replaces the whole run, so the time is 0 again and an event at the very start is called.
  run_ = {.clip = state.clip, .wrap = state.clip ? state.clip->wrap : Wrap::Once};
  rounds_ = 0;
  targets_ = std::make_shared<ClipTargets>();
}

// A hidden node starts over when it is shown again.
void StateAnimator::onDisable() {
  // Switching off just this component on an active node keeps the state.
  if (!node().activeInScene()) rebind();
}

void StateAnimator::onStep() {
  const AnimationState* present = state();
  if (!present) return;
  if (!targets_) enter(*present);
  // Worked out in every step, so a new speed takes hold in the middle of a clip.
  run_.speed = speed * present->speed;
  advance(Clock::stepTime());
  // Asked again because an event handler may have played another state or called rebind(); after a
  // rebind no change is tried in this step.
  present = state();
  if (present && targets_ && !change(chart->changes)) change(present->changes);
}

void StateAnimator::advance(float seconds) {
  std::vector<ClipEvent> events, passed;
  if (run_.clip) {
    // A copy, because the events added here belong to this animator while the clip may be shared.
    events = run_.clip->events;
    for (const auto& [clip, event] : events_) {
      if (clip == run_.clip->name) events.push_back(event);
    }
  }
  rounds_ += run_.move(seconds, events, passed);
  // Holding the old targets keeps their address from being used again, so the comparison can't
  // mistake a new state for the old one.
  const auto targets = targets_;
  for (const ClipEvent& event : passed) {
    if (!running() || targets_ != targets) return;  // a handler has changed the state
    node().send(event.handler, event.text);
  }
}

bool StateAnimator::holds(const StateCondition& condition) const {
  // A set trigger reads as 1 and hides a parameter of the same name, so Above 0 or Equal 1 tests
  // for it.
  const float value =
      triggers_.contains(condition.parameter) ? 1 : parameters_.get(condition.parameter);
  switch (condition.test) {
    case StateCondition::Test::Equal:
      return value == condition.value;
    case StateCondition::Test::NotEqual:
      return value != condition.value;
    case StateCondition::Test::Above:
      return value > condition.value;
    case StateCondition::Test::Below:
      return value < condition.value;
  }
  return false;
}

// Follows the first change that is due.
bool StateAnimator::change(const std::vector<StateChange>& changes) {
  for (const StateChange& one : changes) {
    const AnimationState* next = chart->find(one.to);
    // A change to the present state is passed over, or conditions that go on holding would restart
    // it in each step.
    if (!next || one.to == state_ || (one.atEnd && share() < 1)) continue;
    if (!std::ranges::all_of(one.conditions, [&](const auto& each) { return holds(each); }))
      continue;
    // Only the change that is followed uses up its triggers; others wait until a change asks for
    // them.
    for (const StateCondition& used : one.conditions) triggers_.erase(used.parameter);
    enter(*next);
    return true;
  }
  return false;
}

void StateAnimator::onLateFrame() {
  if (targets_ && run_.clip) targets_->show(*run_.clip, node(), run_.time);
}
