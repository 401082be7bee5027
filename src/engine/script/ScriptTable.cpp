/*
 * Reaches a table of the scripts from the game: each access runs as a body inside use(), with the
 * table on top of the stack, and text(), table() and function() are get() with a conversion.
 */
#include "engine/script/ScriptTable.h"

#include "engine/script/ScriptBinding.h"
#include "engine/script/ScriptState.h"

DESCRIBE(ScriptTable) {}

Value ScriptTable::get(const Value& key) const {
  Value found;
  use([&](lua_State* lua) {
    ScriptBinding::push(lua, key);
    // The key lies above the table, so the table is at -2 here; the value replaces the key.
    lua_gettable(lua, -2);
    found = ScriptBinding::read(lua, -1);
  });
  return found;
}

std::string ScriptTable::text(const Value& key) const { return get(key).as<std::string>(); }

std::shared_ptr<ScriptTable> ScriptTable::table(const Value& key) const {
  return get(key).as<std::shared_ptr<ScriptTable>>();
}

std::shared_ptr<ScriptFunction> ScriptTable::function(const Value& key) const {
  return get(key).as<std::shared_ptr<ScriptFunction>>();
}

void ScriptTable::set(const Value& key, const Value& value) {
  use([&](lua_State* lua) {
    ScriptBinding::push(lua, key);
    ScriptBinding::push(lua, value);
    // Key and value push the table down to -3; both are popped.
    lua_settable(lua, -3);
  });
}

int ScriptTable::size() const {
  int size = 0;
  use([&](lua_State* lua) { size = static_cast<int>(luaL_len(lua, -1)); });
  return size;
}

Value ScriptTable::content() const {
  Value content;
  use([&](lua_State* lua) { content = ScriptBinding::content(lua, -1); });
  return content;
}
