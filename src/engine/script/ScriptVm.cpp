/*
 * Runs scripts and makes tables for the game, each time as a body inside protect(), whose error
 * text run() returns, table() logs, and globals() and tick() drop.
 */
#include "engine/script/ScriptVm.h"

#include "engine/script/ScriptBinding.h"
#include "engine/script/ScriptState.h"

DESCRIBE(ScriptVm) {}

ScriptVm::ScriptVm() : ScriptVm(Limits()) {}
ScriptVm::ScriptVm(Limits limits) : state_(std::make_shared<ScriptState>(limits)) {}
ScriptVm::~ScriptVm() = default;

void ScriptVm::loader(Loader load) { state_->loader = std::move(load); }

// The name is a copy because the loader may rewrite it; the text that it gives is dropped again.
bool ScriptVm::has(std::string module) const {
  return state_->loader && state_->loader(module).has_value();
}

ScriptResult ScriptVm::run(std::string_view text, const std::string& chunk) {
  ScriptResult result;
  result.error = state_->protect([&](lua_State* lua) {
    // The "=" lets Lua show the chunk's name as it is, not as [string "..."].
    const std::string name = "=" + chunk;
    // Mode "t" refuses binary chunks. On failure the message lies on top of the stack, where
    // lua_error() takes it.
    if (luaL_loadbufferx(lua, text.data(), text.size(), name.c_str(), "t") != LUA_OK)
      lua_error(lua);
    result.values = state_->call(lua, {});
  });
  return result;
}

std::shared_ptr<ScriptTable> ScriptVm::globals() const {
  std::shared_ptr<ScriptTable> globals;
  state_->protect([&](lua_State* lua) {
    lua_pushglobaltable(lua);
    globals = state_->reference<ScriptTable>(lua, -1);
  });
  return globals;
}

std::shared_ptr<ScriptTable> ScriptVm::table(const Value& content) const {
  std::shared_ptr<ScriptTable> table;
  const std::string error = state_->protect([&](lua_State* lua) {
    ScriptBinding::pushTable(lua, content);
    table = state_->reference<ScriptTable>(lua, -1);
  });
  if (!error.empty()) Log::error("no script table can be made: {}", error);
  return table;
}

void ScriptVm::tick() {
  state_->protect([](lua_State* lua) { lua_gc(lua, LUA_GCSTEP, 0); });
}

std::size_t ScriptVm::memory() const { return state_->memory; }
