// Plays one of several states, each a clip, and changes between them by parameters that the game
// sets. Heroes strike on events of these clips, so it runs on the fixed steps.
#pragma once

#include "engine/anim/ClipState.h"
#include "engine/object/Component.h"

class ClipTargets;

struct StateCondition {
  enum class Test { Equal, NotEqual, Above, Below };
  std::string parameter;
  Test test = Test::Equal;
  float value = 1;
  DESCRIBED(StateCondition)
};

struct StateChange {
  std::string to;
  std::vector<StateCondition> conditions;  // all must hold
  bool atEnd = false;                      // not before the clip has played once
  DESCRIBED(StateChange)
};

struct AnimationState {
  std::string name, tag;
  Ref<Clip> clip;
  float speed = 1;
  std::vector<StateChange> changes;
  DESCRIBED(AnimationState)
};

// The states of one kind of model; the first is where it starts.
class StateChart : public Asset {
 public:
  std::vector<AnimationState> states;
  std::vector<StateChange> changes;  // from any state to another one

  const AnimationState* find(std::string_view state) const;
  DESCRIBED(StateChart)
};

class StateAnimator : public Component {
 public:
  Ref<StateChart> chart;
  float speed = 1;

  // Numbers and truth values alike; an absent one reads 0. An inactive node takes none.
  float parameter(const std::string& name) const;
  void parameter(const std::string& name, float value);
  void trigger(const std::string& name);  // set until a change of state has used it

  bool play(const std::string& state);  // from its start; false when there is none
  void rebind();                        // back to the first state; parameters stay

  const AnimationState* state() const;
  float share() const;  // how much of the state's clip has been played; grows past 1 in a loop

  std::vector<Ref<Clip>> clips() const;         // of all states, in their order
  Ref<Clip> clip(std::string_view part) const;  // the first whose name contains the text
  // Calls a handler of this node; the clip itself, which others play too, stays as it is.
  void addEvent(const std::string& clip, ClipEvent event);

  void onDisable() override;
  void onStep() override;
  void onLateFrame() override;

 private:
  void enter(const AnimationState& state);
  bool holds(const StateCondition& condition) const;
  bool change(const std::vector<StateChange>& changes);
  void advance(float seconds);

  Dictionary<std::string, float> parameters_;
  std::set<std::string> triggers_;
  std::vector<std::pair<std::string, ClipEvent>> events_;  // by the name of their clip
  std::string state_;
  ClipState run_;
  int rounds_ = 0;  // of a loop
  std::shared_ptr<ClipTargets> targets_;
  DESCRIBED(StateAnimator)
};
