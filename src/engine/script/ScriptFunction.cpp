#include "engine/script/ScriptFunction.h"

ScriptReference::ScriptReference(std::shared_ptr<ScriptState> /*state*/, int /*place*/) {
  NOT_BUILT();
}

ScriptReference::~ScriptReference() { NOT_BUILT(); }

DESCRIBE(ScriptFunction) {}

ScriptResult ScriptFunction::call(const ValueList& /*arguments*/) const { NOT_BUILT(); }
