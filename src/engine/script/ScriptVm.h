// The Lua virtual machine of the game's scripts. Scripts reach the described classes, fields,
// functions and enumerations under the global table "game" and nothing else: no files, no system,
// no binary chunks. What goes wrong in a script comes back as a value; it can neither stop the
// game, nor run on without end, nor take all memory. Only a search for a pattern that fits in too
// many ways can hold the game up.
#pragma once

#include "engine/script/ScriptTable.h"

class ScriptVm {
 public:
  struct Limits {
    std::int64_t instructions = 100'000'000;  // of one call from the game
    std::size_t memory = 256 << 20;           // in bytes
  };
  // Gives the text of a module, or nothing. It may rewrite the name under which errors show it.
  using Loader = std::function<std::optional<std::string>(std::string& name)>;

  ScriptVm();
  explicit ScriptVm(Limits limits);
  ScriptVm(const ScriptVm&) = delete;
  ~ScriptVm();  // tables and functions that are still held read as empty from here on

  // Serves `require`; each module runs once.
  void loader(Loader load);
  bool has(std::string module) const;  // it can be loaded
  // Runs a text; errors name the chunk.
  ScriptResult run(std::string_view text, const std::string& chunk);

  std::shared_ptr<ScriptTable> globals() const;
  // A new table: empty, with a list's elements from 1 on, or with a map's entries under their keys.
  // Lists and maps inside become tables too.
  std::shared_ptr<ScriptTable> table(const Value& content = {}) const;

  // Upkeep, to be called now and then: frees what no script uses any more.
  void tick();
  std::size_t memory() const;  // in use, in bytes

 private:
  std::shared_ptr<ScriptState> state_;
  DESCRIBED(ScriptVm)
};
