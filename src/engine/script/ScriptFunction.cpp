/*
 * Keeps a script value reachable from the game through a place in the machine's registry, and
 * calls it under the machine's protection when it is a function.
 */
#include "engine/script/ScriptFunction.h"

#include "engine/script/ScriptState.h"

DESCRIBE(ScriptFunction) {}

ScriptReference::ScriptReference(std::shared_ptr<ScriptState> state, int place,
                                 const void* identity)
    : state_(state), place_(place), identity_(identity) {}

ScriptReference::~ScriptReference() {
  if (const auto state = state_.lock()) state->release(place_, identity_);
}

void ScriptReference::push(lua_State* lua) const {
  // A place counts in one registry only; in another machine the same number could name something
  // else.
  if (state_.lock().get() == &ScriptState::of(lua)) {
    lua_rawgeti(lua, LUA_REGISTRYINDEX, place_);
  } else {
    lua_pushnil(lua);  // of another machine, or of one that has ended
  }
}

void ScriptReference::use(const std::function<void(lua_State*)>& body) const {
  const auto state = state_.lock();
  if (!state) return;
  const std::string error = state->protect([&](lua_State* lua) {
    push(lua);
    body(lua);
  });
  if (!error.empty()) Log::error("{}", error);
}

ScriptResult ScriptFunction::call(const ValueList& arguments) const {
  ScriptResult result;
  const auto state = state_.lock();
  // After the machine's end the result has no values and no error, so ok() holds.
  if (!state) return result;
  result.error = state->protect([&](lua_State* lua) {
    push(lua);
    result.values = state->call(lua, arguments);
  });
  return result;
}
