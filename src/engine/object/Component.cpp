/*
 * Links a component to its node, the world and the routines: switching it on or off, calling its
 * handlers by name, repeating them and ending it.
 */
#include "engine/object/Component.h"

#include "engine/object/World.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"

void Component::enabled(bool on) {
  if (enabled_ == on) return;
  enabled_ = on;
  if (node_->activeInScene()) World::get().run(*this, on);
}

bool Component::call(std::string_view handler, const Value& argument) {
  // With an argument the one-parameter form is tried first, then the one without; with none it is
  // the reverse, and a one-parameter handler then gets the empty Value.
  const Function* function = argument.isNone() ? nullptr : type_->function(handler, &argument, 1);
  if (!function) function = type_->function(handler, nullptr, 0);  // it may ignore the argument
  if (!function && argument.isNone()) function = type_->function(handler, &argument, 1);
  if (!function) return false;
  try {
    function->call(dynamic_cast<void*>(this), &argument);
  } catch (...) {
    Log::exception(fmt::format("{}.{} of {}", type_->name, handler, node_->path()));
  }
  return true;
}

namespace {
Routine repeated(Component* component, std::string handler, float every) {
  for (double next = Clock::now();;) {
    component->call(handler);
    // Counting from the planned time keeps delays from adding up: every 0.5 s, a call served at
    // 0.52 is still followed by one due at 1.0.
    next += every;
    co_await until([next] { return Clock::now() >= next - 1e-6; });
  }
}
}  // namespace

int Component::run(Routine routine) { return Routines::start(*this, std::move(routine)); }
int Component::repeat(std::string handler, float seconds) {
  return run(repeated(this, handler, seconds).named(handler));
}
void Component::stopRoutine(int number) { Routines::stop(number); }
void Component::stopRoutines() { Routines::stop(*this); }
void Component::stopRoutines(std::string_view name) { Routines::stop(*this, name); }

void Component::destroy() {
  if (!alive()) return;
  endLife();
  stopRoutines();
  std::erase(node_->components_, this);
  World::get().bury(this);
}

void Component::destroyNow() {
  if (!alive()) return;
  destroy();
  World::get().buryNow({this});
}
