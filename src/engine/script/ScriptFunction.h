// A function that lives in the scripts, and what a call of it gives.
#pragma once

#include "engine/reflect/Type.h"

struct ScriptResult {
  ValueList values;
  std::string error;  // "Main:12: what went wrong"; empty when all went well

  bool ok() const { return error.empty(); }
  Value first() const { return values.empty() ? Value() : values.front(); }
};

class ScriptState;

// Holds something of the scripts for as long as it lives; the end of the virtual machine empties
// it.
class ScriptReference {
 public:
  ScriptReference(std::shared_ptr<ScriptState> state, int place);
  ScriptReference(const ScriptReference&) = delete;
  ~ScriptReference();

 protected:
  friend class ScriptState;
  std::weak_ptr<ScriptState> state_;
  int place_;  // in the table of references
};

class ScriptFunction : public ScriptReference {
 public:
  using ScriptReference::ScriptReference;
  ScriptResult call(const ValueList& arguments = {}) const;
  DESCRIBED(ScriptFunction)
};
