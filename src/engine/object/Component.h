// What gives a node its behaviour. The engine calls the functions below, and only those that a
// class overrides; a class says so by being described.
//
//   onWake      once, inside the call that makes the component active, with all template fields set
//   onEnable    after that and at every return to "enabled and active in the scene"
//   onDisable   at each end of that
//   onStart     once, before the first step of any kind
//   onStep      each fixed simulation step
//   onFrame     each frame; onLateFrame after all frame steps
//   onDestroy   once, at the end of the frame in which it was destroyed
#pragma once

#include "engine/reflect/Type.h"

class Node;
class Routine;

// Of a class: lower numbers wake, start and step first (0 for all others).
struct StepOrder {
  int order = 0;
  // Of the late steps: clips and tweens come first, layouts of widgets last.
  static constexpr int animation = -1000, layout = 1000;
};
// Of a class: its frame steps and frame waits are served on fixed steps, so that battles do not
// depend on the frame rate.
struct FramesOnSteps {};

class Component : public Object {
 public:
  Component() = default;

  Node& node() const { return *node_; }
  bool enabled() const { return enabled_; }
  void enabled(bool on);
  // Enabled, and its node active in the scene.
  bool running() const { return running_ && alive(); }

  template <class T>
  T* get() const;  // a component of the same node
  template <class T>
  T* add() const;

  // Calls the function of that name, with the argument if it takes one; false when there is none.
  // What it throws is logged here.
  bool call(std::string_view handler, const Value& argument = {});

  // Starts a routine, which runs at once up to its first wait and ends with this component. Gives a
  // number by which it can be stopped; 0 when the node is inactive and nothing started.
  int run(Routine routine);
  // Calls a handler now and then every so many seconds of game time.
  int repeat(std::string handler, float seconds);
  void stopRoutine(int number);
  void stopRoutines();
  void stopRoutines(std::string_view name);  // a repeated handler has its own name

  // Removes the component; its node stays.
  void destroy();
  void destroyNow();

  virtual void onWake() {}
  virtual void onStart() {}
  virtual void onEnable() {}
  virtual void onDisable() {}
  virtual void onDestroy() {}
  virtual void onStep() {}
  virtual void onFrame() {}
  virtual void onLateFrame() {}
  virtual void onSceneLoaded(const std::string& /*name*/) {}
  virtual void onPause(bool /*paused*/) {}
  virtual void onFocus(bool /*focused*/) {}
  virtual void onQuit() {}

  enum Callback : unsigned {
    Step = 1,
    Frame = 2,
    LateFrame = 4,
    Start = 8,
    SceneLoaded = 16,
    Application = 32
  };
  template <class T>
  static constexpr unsigned callbacksOf() {
    // An inherited function still has its base's type.
    unsigned mask = 0;
    if (!std::is_same_v<decltype(&T::onStep), void (Component::*)()>) mask |= Step;
    if (!std::is_same_v<decltype(&T::onFrame), void (Component::*)()>) mask |= Frame;
    if (!std::is_same_v<decltype(&T::onLateFrame), void (Component::*)()>) mask |= LateFrame;
    if (!std::is_same_v<decltype(&T::onStart), void (Component::*)()>) mask |= Start;
    if (!std::is_same_v<decltype(&T::onSceneLoaded), void (Component::*)(const std::string&)>) {
      mask |= SceneLoaded;
    }
    if (!std::is_same_v<decltype(&T::onPause), void (Component::*)(bool)> ||
        !std::is_same_v<decltype(&T::onFocus), void (Component::*)(bool)> ||
        !std::is_same_v<decltype(&T::onQuit), void (Component::*)()>) {
      mask |= Application;
    }
    return mask;
  }

  // The run-time class; set by the engine when the component is made.
  const Type& type() const { return *type_; }
  bool framesOnSteps() const { return framesOnSteps_; }

 private:
  friend class Node;
  friend class World;
  Node* node_ = nullptr;
  const Type* type_ = nullptr;
  int order_ = 0;
  std::uint64_t activation_ = 0;  // when it last began to run: the second key of the step order
  bool enabled_ = true;
  bool woken_ = false, started_ = false, running_ = false;
  bool framesOnSteps_ = false;
  DESCRIBED(Component)
};
