#include "engine/script/ScriptFunction.h"

#include "engine/script/ScriptState.h"

DESCRIBE(ScriptFunction) {}

ScriptReference::ScriptReference(std::shared_ptr<ScriptState> state, int place)
    : state_(state), place_(place) {}

ScriptReference::~ScriptReference() {
  if (const auto state = state_.lock()) state->release(place_);
}

ScriptResult ScriptReference::use(const std::function<void(lua_State*)>& body) const {
  const auto state = state_.lock();
  if (!state) return "";
  return state->protect([&](lua_State* lua) {
    lua_rawgeti(lua, LUA_REGISTRYINDEX, place_);
    body(lua);
  });
}

ScriptResult ScriptFunction::call(const ValueList& arguments) const {
  ScriptResult result;
  if (const auto state = state_.lock()) {
    result.error = state->protect([&](lua_State* lua) {
      lua_rawgeti(lua, LUA_REGISTRYINDEX, place_);
      result.values = state->call(lua, arguments);
    });
  }
  return result;
}
