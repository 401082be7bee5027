#include "engine/script/ScriptVm.h"

DESCRIBE(ScriptVm) {}

ScriptVm::ScriptVm() { NOT_BUILT(); }

ScriptVm::ScriptVm(Limits /*limits*/) { NOT_BUILT(); }

ScriptVm::~ScriptVm() { NOT_BUILT(); }

void ScriptVm::loader(Loader /*load*/) { NOT_BUILT(); }

ScriptResult ScriptVm::run(std::string_view /*text*/, const std::string& /*chunk*/) { NOT_BUILT(); }

std::shared_ptr<ScriptTable> ScriptVm::globals() const { NOT_BUILT(); }

std::shared_ptr<ScriptTable> ScriptVm::table(const Value& /*content*/) const { NOT_BUILT(); }

void ScriptVm::tick() { NOT_BUILT(); }

std::size_t ScriptVm::memory() const { NOT_BUILT(); }
