// What scripts see of the game. The global table "game" leads to every described class and
// enumeration by its full name:
//
//   local item = game.Inv.Item{item_code = "sword"}      -- a new record, fields set by name
//   item.count = game.Limits.maximum + 1                  -- fields, properties, statics, constants
//   card.onClick = function(sender) card:Close() end      -- callbacks, functions
//   if game.Shop.Tab.Gold == tab and not gone(card) then  -- enumerations; gone: none or destroyed
//
// Nodes, components, assets and shared records, lists, maps and byte arrays pass by reference; what
// a field holds by value is read as a copy. Lists count from 1.
#pragma once

#include "engine/reflect/Type.h"

struct lua_State;

struct ScriptBinding {
  static void install(lua_State* lua);
  static void push(lua_State* lua, const Value& value);
  // A list or map as a table of the script's own, with tables for what lies inside.
  static void pushTable(lua_State* lua, const Value& value);
  // Tables and functions as references to them.
  static Value read(lua_State* lua, int index);
  // A table's content as a list, when its keys are 1 to n, or as a map.
  static Value content(lua_State* lua, int index, int depth = 0);
};
