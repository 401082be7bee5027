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
struct lua_State;

// Holds something of the scripts for as long as it lives; the end of the virtual machine empties
// it.
class ScriptReference {
 public:
  ScriptReference(std::shared_ptr<ScriptState> state, int place, const void* identity);
  ScriptReference(const ScriptReference&) = delete;
  ~ScriptReference();
  void push(lua_State* lua) const;

 protected:
  // Runs a body with this pushed. What goes wrong is logged.
  void use(const std::function<void(lua_State*)>& body) const;

  std::weak_ptr<ScriptState> state_;
  int place_;  // in the machine's registry
  const void* identity_;
};

class ScriptFunction : public ScriptReference {
 public:
  using ScriptReference::ScriptReference;
  ScriptResult call(const ValueList& arguments = {}) const;
  DESCRIBED(ScriptFunction)
};
