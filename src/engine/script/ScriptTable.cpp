#include "engine/script/ScriptTable.h"

DESCRIBE(ScriptTable) {}

Value ScriptTable::get(const Value& /*key*/) const { NOT_BUILT(); }

std::string ScriptTable::text(const Value& /*key*/) const { NOT_BUILT(); }

std::shared_ptr<ScriptTable> ScriptTable::table(const Value& /*key*/) const { NOT_BUILT(); }

std::shared_ptr<ScriptFunction> ScriptTable::function(const Value& /*key*/) const { NOT_BUILT(); }

void ScriptTable::set(const Value& /*key*/, const Value& /*value*/) { NOT_BUILT(); }

int ScriptTable::size() const { NOT_BUILT(); }

Value ScriptTable::content() const { NOT_BUILT(); }
