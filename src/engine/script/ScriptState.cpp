/*
 * Runs one Lua machine within limits of memory and instructions. The constructor opens the
 * libraries, applies the restrictions and installs the bindings, all inside protect(), which turns
 * a Lua error into a text. call() has no protection of its own and belongs inside such a body.
 * allocate() refuses memory beyond the limit, and count(), a hook on instructions, stops a script
 * that goes on too long. place_ remembers where the scripts last were, for errors that cannot tell
 * it themselves.
 */
#include "engine/script/ScriptState.h"

#include "engine/script/ScriptBinding.h"

namespace {

constexpr int instructionsPerCount = 1000;

// What Lua's own library offers beyond the safe part, and two of its functions held to it: texts
// are the only chunks, and finalizers, which run uncounted, do not exist.
constexpr const char* restrictions = R"lua(
  local type, rawget, error, load_, setmetatable_ = type, rawget, error, load, setmetatable
  function load(chunk, name, _, ...) return load_(chunk, name, "t", ...) end
  function setmetatable(table, meta)
    if type(meta) == "table" and rawget(meta, "__gc") ~= nil then
      error("scripts have no finalizers (__gc)", 2)
    end
    return setmetatable_(table, meta)
  end
  getmetatable("").__metatable = false
  collectgarbage, dofile, loadfile, string.dump = nil
)lua";

}  // namespace

ScriptState::ScriptState(ScriptVm::Limits limits) : limits_(limits) {
  // The limits must be set by now, as lua_newstate() already calls allocate().
  running_ = lua_newstate(allocate, this);
  if (!running_) throw std::runtime_error("no memory for a script machine");
  *static_cast<ScriptState**>(lua_getextraspace(running_)) = this;
  // An error outside of a protected call would end the whole program.
  const std::string error = protect([](lua_State* lua) {
    const luaL_Reg libraries[] = {
        {LUA_GNAME, luaopen_base},        {LUA_TABLIBNAME, luaopen_table},
        {LUA_STRLIBNAME, luaopen_string}, {LUA_MATHLIBNAME, luaopen_math},
        {LUA_UTF8LIBNAME, luaopen_utf8},  {LUA_COLIBNAME, luaopen_coroutine}};
    for (const auto& [name, open] : libraries) luaL_requiref(lua, name, open, 1);
    lua_settop(lua, 0);
    if (luaL_dostring(lua, restrictions)) lua_error(lua);
    ScriptBinding::install(lua);
  });
  if (!error.empty()) throw std::runtime_error("the script machine cannot start: " + error);
}

ScriptState::~ScriptState() { lua_close(running_); }

ScriptState& ScriptState::of(lua_State* lua) {
  return **static_cast<ScriptState**>(lua_getextraspace(lua));
}

void* ScriptState::allocate(void* state, void* block, std::size_t oldSize, std::size_t size) {
  auto& self = *static_cast<ScriptState*>(state);
  if (!block) oldSize = 0;  // then it tells the kind of object
  // Only growth is refused; Lua counts on shrinking and freeing to succeed.
  if (size > oldSize && self.memory + size - oldSize > self.limits_.memory) return nullptr;
  void* const made = size > 0 ? std::realloc(block, size) : (std::free(block), nullptr);
  // Going from 100 to 40 bytes lowers the total by 60. When realloc fails, the old block and the
  // total stay.
  if (made || size == 0) self.memory += size - oldSize;
  return made;
}

void ScriptState::count(lua_State* lua, lua_Debug* place) {
  ScriptState& state = of(lua);
  lua_getinfo(lua, "Sl", place);
  state.place_ = *place;
  state.instructions_ += instructionsPerCount;
  // Setting the hook takes long in deep calls, so only a change is set.
  const bool over = state.instructions_ > state.limits_.instructions;
  const int wanted = over ? 1 : instructionsPerCount;  // who catches the error fails again at once
  // Each coroutine has a hook count of its own, so one left at 1 by an earlier call returns to the
  // usual number here.
  if (lua_gethookcount(lua) != wanted) lua_sethook(lua, count, LUA_MASKCOUNT, wanted);
  if (!over) return;
  lua_pushfstring(lua, "%s:%d: the script runs on without end", place->short_src,
                  place->currentline);
  lua_error(lua);
}

namespace {
// "Main:12: what went wrong"
bool tellsItsPlace(std::string_view error) {
  const std::size_t colon = error.find(':');
  // In "Main:12: x" the colon is at 4 and the digits end at 7, where ": " follows. "Main: x" has
  // no digits and gets a place added.
  const std::size_t end = error.find_first_not_of("0123456789", colon + 1);
  return colon != error.npos && end > colon + 1 && error.substr(end).starts_with(": ");
}
}  // namespace

int ScriptState::describeError(lua_State* lua) {
  const char* text = luaL_tolstring(lua, 1, nullptr);
  if (tellsItsPlace(text)) return 1;
  lua_Debug place = {};
  // The handler runs before the stack is unwound, so the failing levels are still there. C
  // functions have the line -1 and are passed over.
  for (int level = 1; lua_getstack(lua, level, &place); ++level) {
    lua_getinfo(lua, "Sl", &place);
    if (place.currentline > 0) break;
  }
  lua_pushfstring(lua, "%s:%d: %s", place.short_src, place.currentline, text);
  return 1;
}

namespace {
int runBody(lua_State* lua) {
  const auto* body = static_cast<const std::function<void(lua_State*)>*>(lua_touserdata(lua, 1));
  lua_settop(lua, 0);
  (*body)(lua);
  return 0;
}
}  // namespace

std::string ScriptState::protect(const std::function<void(lua_State*)>& body) {
  const std::shared_ptr<ScriptState> kept =
      weak_from_this().lock();  // a script may end its machine
  lua_State* const lua = running_;
  if (!lua_checkstack(lua, 10)) return "too many calls between the game and its scripts";
  // Only the outermost call starts a new count; otherwise a script could renew its budget by
  // calling itself through the game.
  if (depth_ == 0) {
    instructions_ = 0;
    place_ = {};
    lua_sethook(lua, count, LUA_MASKCOUNT, instructionsPerCount);
  }
  const int top = lua_gettop(lua);
  lua_pushcfunction(lua, describeError);
  lua_pushcfunction(lua, guarded<runBody>);
  lua_pushlightuserdata(lua, const_cast<std::function<void(lua_State*)>*>(&body));
  ++depth_;
  const int status = lua_pcall(lua, 1, 0, top + 1);
  --depth_;
  std::string error;
  // Lua runs no message handler for this error, so the place comes from the last count or call.
  if (status == LUA_ERRMEM) {
    error = fmt::format("{}:{}: not enough memory", place_.short_src, place_.currentline);
  } else if (status != LUA_OK) {
    error = lua_tostring(lua, -1);
  }
  lua_settop(lua, top);
  return error;
}

ValueList ScriptState::call(lua_State* lua, const ValueList& arguments) {
  // lua_getinfo() with ">" pops the function, so it gets a copy.
  lua_pushvalue(lua, -1);
  lua_getinfo(lua, ">S", &place_);
  // A main chunk has 0 here and a C function -1.
  place_.currentline = std::max(place_.linedefined, 1);
  const int function = lua_gettop(lua);
  luaL_checkstack(lua, static_cast<int>(arguments.size()), "too many arguments");
  for (const Value& argument : arguments) ScriptBinding::push(lua, argument);
  lua_call(lua, static_cast<int>(arguments.size()), LUA_MULTRET);
  ValueList results;
  // The results begin in the function's own slot, since lua_call() removes it and the arguments.
  for (int i = function; i <= lua_gettop(lua); ++i) results.push_back(ScriptBinding::read(lua, i));
  lua_settop(lua, function - 1);
  return results;
}

void ScriptState::release(int place, const void* identity) {
  references_.erase(identity);
  // The place may now go to a later reference, so the identity is forgotten along with it.
  luaL_unref(running_, LUA_REGISTRYINDEX, place);
}
