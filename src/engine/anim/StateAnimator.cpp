#include "engine/anim/StateAnimator.h"

DESCRIBE(StateCondition) { FIELDS(parameter, test, value); }

DESCRIBE_ENUM(StateCondition::Test) { MEMBERS(Equal, NotEqual, Above, Below); }

DESCRIBE(StateChange) { FIELDS(to, conditions, atEnd); }

DESCRIBE(AnimationState) { FIELDS(name, tag, clip, speed, changes); }

DESCRIBE(StateChart, Asset) { FIELDS(states, changes); }

const AnimationState* StateChart::find(std::string_view /*state*/) const { NOT_BUILT(); }

DESCRIBE(StateAnimator, Component) { PARTS(chart, speed); }

float StateAnimator::parameter(const std::string& /*name*/) const { NOT_BUILT(); }

void StateAnimator::parameter(const std::string& /*name*/, float /*value*/) { NOT_BUILT(); }

void StateAnimator::trigger(const std::string& /*name*/) { NOT_BUILT(); }

bool StateAnimator::play(const std::string& /*state*/) { NOT_BUILT(); }

void StateAnimator::rebind() { NOT_BUILT(); }

const AnimationState* StateAnimator::state() const { NOT_BUILT(); }

float StateAnimator::share() const { NOT_BUILT(); }

std::vector<Ref<Clip>> StateAnimator::clips() const { NOT_BUILT(); }

Ref<Clip> StateAnimator::clip(std::string_view /*part*/) const { NOT_BUILT(); }

void StateAnimator::addEvent(const std::string& /*clip*/, ClipEvent /*event*/) { NOT_BUILT(); }

void StateAnimator::onEnable() { NOT_BUILT(); }

void StateAnimator::onStep() { NOT_BUILT(); }

void StateAnimator::enter(const AnimationState& /*state*/) { NOT_BUILT(); }

bool StateAnimator::holds(const StateChange& /*change*/) const { NOT_BUILT(); }

bool StateAnimator::follow(const std::vector<StateChange>& /*changes*/) { NOT_BUILT(); }
