// What a virtual machine and all references into it share. A Lua error outside of a protected call
// would end the program, so everything that uses the machine runs inside protect().
//
// The Lua library is its C++ build: its errors are exceptions and run destructors on their way.
#pragma once

#ifdef LUA_HAS_CPP_NAMES
#include <lauxlib.h>
#include <lualib.h>
#else
#include <lua.hpp>
#endif

#include "engine/script/ScriptVm.h"

// An error of a script on its way through the game: its text knows its place already.
struct ScriptError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

class ScriptState : public std::enable_shared_from_this<ScriptState> {
 public:
  explicit ScriptState(ScriptVm::Limits limits);
  ScriptState(const ScriptState&) = delete;
  ~ScriptState();
  static ScriptState& of(lua_State* lua);

  // Runs a body that uses the machine; what it leaves on the stack is dropped. Gives the text of
  // whatever went wrong, with its place.
  std::string protect(const std::function<void(lua_State*)>& body);
  // Inside protect(): calls the function that was pushed last.
  ValueList call(lua_State* lua, const ValueList& arguments);

  // The table or function at that place of the stack: always the same object for the same one.
  template <class T>
  std::shared_ptr<T> reference(lua_State* lua, int index) {
    const void* const identity = lua_topointer(lua, index);
    std::weak_ptr<ScriptReference>& known = references_[identity];
    if (const std::shared_ptr<ScriptReference> present = known.lock())
      return std::static_pointer_cast<T>(present);
    lua_pushvalue(lua, index);
    const int place = luaL_ref(lua, LUA_REGISTRYINDEX);
    const auto made = std::make_shared<T>(shared_from_this(), place, identity);
    known = made;
    return made;
  }
  void release(int place, const void* identity);

  // A function for scripts to call; what it throws becomes an error of the script.
  template <int (*function)(lua_State*)>
  static int guarded(lua_State* lua) {
    const Running running(of(lua), lua);
    std::string error;
    try {
      return function(lua);
    } catch (const ScriptError& thrown) {
      error = thrown.what();
    } catch (const std::exception& thrown) {
      luaL_where(lua, 1);
      error = lua_tostring(lua, -1) + std::string(thrown.what());
    }
    lua_pushlstring(lua, error.data(), error.size());
    return lua_error(lua);
  }

  ScriptVm::Loader loader;
  std::size_t memory = 0;  // in use

 private:
  // The thread that runs now: the main one or a coroutine. Calls from the game go to it.
  struct Running {
    Running(ScriptState& state, lua_State* lua)
        : state(state), before(std::exchange(state.running_, lua)) {}
    ~Running() { state.running_ = before; }
    ScriptState& state;
    lua_State* const before;
  };

  static void* allocate(void* state, void* block, std::size_t oldSize, std::size_t size);
  static void count(lua_State* lua, lua_Debug* place);
  static int describeError(lua_State* lua);

  const ScriptVm::Limits limits_;
  std::int64_t instructions_ = 0;  // of the call from the game that is under way
  int depth_ = 0;
  lua_State* running_ = nullptr;
  lua_Debug place_ = {};  // where scripts were last seen, for errors that know no place
  std::unordered_map<const void*, std::weak_ptr<ScriptReference>> references_;
};
