#include "engine/object/Component.h"

#include "engine/object/World.h"
#include "engine/time/Routine.h"

void Component::enabled(bool on) {
  if (enabled_ == on) return;
  enabled_ = on;
  if (node_->activeInScene()) World::get().run(*this, on);
}

bool Component::call(std::string_view handler, const Value& argument) {
  const Function* function = argument.isNone() ? nullptr : type_->function(handler, &argument, 1);
  if (!function) function = type_->function(handler, nullptr, 0);  // it may ignore the argument
  if (!function && argument.isNone()) function = type_->function(handler, &argument, 1);
  if (!function) return false;
  guarded(fmt::format("{}.{} of {}", type_->name, handler, node_->path()),
          [&] { function->call(dynamic_cast<void*>(this), &argument); });
  return true;
}

void Component::run(Routine routine) { Routines::start(*this, std::move(routine)); }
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
