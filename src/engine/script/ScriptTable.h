// A table that lives in the scripts. The same table is always the same object, so two references
// are equal when their pointers are. Letting go of the last one frees it for the scripts' own
// upkeep.
//
// Lists, maps, byte arrays and described objects pass by reference: a script that changes them
// changes the game's. ScriptVm::table makes a table of them.
#pragma once

#include "engine/script/ScriptFunction.h"

class ScriptTable : public ScriptReference {
 public:
  using ScriptReference::ScriptReference;

  // Under a text or a whole number; none when missing.
  Value get(const Value& key) const;
  std::string text(const Value& key) const;
  std::shared_ptr<ScriptTable> table(const Value& key) const;
  std::shared_ptr<ScriptFunction> function(const Value& key) const;
  void set(const Value& key, const Value& value);
  int size() const;  // of a list
  // A copy as a list, when its keys are 1 to n, else as a map.
  Value content() const;
  DESCRIBED(ScriptTable)
};
