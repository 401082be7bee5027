// Functions that wait and go on in later frames:
//
//   Routine Panel::close() {
//     co_await seconds(0.5f);
//     node().destroy();
//   }
//   run(close());
//
// A routine belongs to a component and ends for good when that is destroyed or its node hidden; the
// stretch that does so still runs to its next wait. Take arguments by value: references die first.
// Waits are plain functions because g++ 12 mishandles a braced value inside co_await.
#pragma once

#include <coroutine>

#include "engine/object/Component.h"

struct Wait {
  enum Kind { NextFrame, EndOfFrame, NextStep, Until } kind = NextFrame;
  std::function<bool()> over;  // of Until: asked once per frame
};
Wait nextFrame();
Wait endOfFrame();
Wait nextStep();
Wait seconds(float gameTime);  // ends on the first frame at or after them; 0 is the next frame
Wait until(std::function<bool()> condition);

class Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  struct promise_type {
    Wait wait;
    Handle inner;  // the routine that this one waits for
    std::exception_ptr error;

    Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { error = std::current_exception(); }

    std::suspend_always await_transform(Wait next) {
      wait = std::move(next);
      return {};
    }
    struct Inner {
      Handle handle;
      ~Inner() { handle.destroy(); }
      bool await_ready() const noexcept { return false; }
      void await_suspend(Handle outer) noexcept { outer.promise().inner = handle; }
      void await_resume() {
        if (handle.promise().error) std::rethrow_exception(handle.promise().error);
      }
    };
    // Runs another routine to its end first.
    Inner await_transform(Routine routine) {
      return Inner{std::exchange(routine.handle_, nullptr)};
    }
  };

  Routine(Routine&& other) noexcept
      : handle_(std::exchange(other.handle_, nullptr)), name_(std::move(other.name_)) {}
  Routine(const Routine&) = delete;
  ~Routine() {
    if (handle_) handle_.destroy();
  }
  // Gives it a name by which it can be stopped.
  Routine named(std::string name) && {
    name_ = std::move(name);
    return std::move(*this);
  }

 private:
  friend class Routines;
  explicit Routine(Handle handle) : handle_(handle) {}
  Handle handle_;
  std::string name_;
};

// All running routines, by the component that owns them.
class Routines {
 public:
  // Gives a number by which this run can be stopped; 0 when the node is inactive and nothing
  // started.
  static int start(Component& owner, Routine routine);
  static void stop(int run);
  static void stop(const Component& owner);
  static void stop(const Component& owner, std::string_view name);
  static bool running(int run);

  enum class Moment { Step, Frame, EndOfFrame };
  static void resume(Moment moment);
  // Frees those that have ended, with all that they held.
  static void removeEnded();
};
