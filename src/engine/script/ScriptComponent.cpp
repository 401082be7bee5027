#include "engine/script/ScriptComponent.h"

#include "engine/script/ScriptTable.h"

DESCRIBE(ScriptComponent, Component) {}

namespace {
void callScript(const std::shared_ptr<ScriptFunction>& function, const ValueList& arguments) {
  const ScriptResult result = function ? function->call(arguments) : ScriptResult();
  if (!result.ok()) Log::error("{}", result.error);
}
}  // namespace

void ScriptComponent::drive(std::shared_ptr<ScriptTable> table) {
  release();
  if (!table) return;
  table_ = std::move(table);
  start_ = table_->function("LuaStart");
  update_ = table_->function("LuaUpdate");
  end_ = table_->function("LuaOnDestroy");
  callScript(table_->function("OnCreate"), {table_, this});
}

void ScriptComponent::release() {
  start_ = update_ = nullptr;
  const auto table = std::exchange(table_, nullptr);
  callScript(std::exchange(end_, nullptr), {table});
}

void ScriptComponent::onStart() { callScript(start_, {table_}); }
void ScriptComponent::onFrame() { callScript(update_, {table_}); }
void ScriptComponent::onDestroy() { release(); }
