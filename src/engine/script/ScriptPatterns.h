// The four functions of the string library that take patterns: find, match, gmatch and gsub. They
// stand in for Lua's own, which a small pattern can keep busy for hours and nothing interrupts:
// every step of these counts like an instruction of the script.
#pragma once

struct lua_State;

struct ScriptPatterns {
  // Puts them into the table on top of the stack.
  static void install(lua_State* lua);
};
