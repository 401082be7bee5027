/*
 * Runs the functions of a script table at the stages of a component's life: drive() takes the
 * table and looks them up, the overrides call them, and release() calls the last one after
 * emptying the members.
 */
#include "engine/script/ScriptComponent.h"

#include "engine/script/ScriptTable.h"

DESCRIBE(ScriptComponent, Component) {}

namespace {
// One that has failed is not called again: on every frame it would fill the log.
void callScript(std::shared_ptr<ScriptFunction>& function, const ValueList& arguments) {
  const ScriptResult result = function ? function->call(arguments) : ScriptResult();
  if (result.ok()) return;
  Log::error("{}", result.error);
  function = nullptr;
}
}  // namespace

void ScriptComponent::drive(std::shared_ptr<ScriptTable> table) {
  release();
  if (!table) return;
  table_ = std::move(table);
  start_ = table_->function("LuaStart");
  update_ = table_->function("LuaUpdate");
  end_ = table_->function("LuaOnDestroy");
  auto create = table_->function("OnCreate");
  callScript(create, {table_, this});
}

void ScriptComponent::release() {
  // The members are emptied before the call, so a second release, from the script itself or from
  // onDestroy(), finds nothing left to call.
  start_ = update_ = nullptr;
  const auto table = std::exchange(table_, nullptr);
  auto end = std::exchange(end_, nullptr);
  callScript(end, {table});
}

void ScriptComponent::onStart() { callScript(start_, {table_}); }
void ScriptComponent::onFrame() { callScript(update_, {table_}); }
void ScriptComponent::onDestroy() { release(); }
