#include "core/ZVGdb.h"

namespace ZVTools {

DESCRIBE(ZVGdb) { CONSTANTS(cMaxString, cFileName); }

bool ZVGdb::IsDebug() { NOT_BUILT(); }

void ZVGdb::IsDebug(bool /*on*/) { NOT_BUILT(); }

bool ZVGdb::sSaveMLog() { NOT_BUILT(); }

void ZVGdb::sSaveMLog(bool /*on*/) { NOT_BUILT(); }

void ZVGdb::L(const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::L(const std::string& /*title*/, const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::W(const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::W(const std::string& /*title*/, const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::E(const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::E(const std::string& /*title*/, const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::U(const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::W(const Object* /*context*/, const Value& /*message*/) { NOT_BUILT(); }

void ZVGdb::E(const Object* /*context*/, const Value& /*message*/) { NOT_BUILT(); }

std::string ZVGdb::MessageToString(const Value& /*message*/) { NOT_BUILT(); }

std::string ZVGdb::GetCallStack() { NOT_BUILT(); }

void ZVGdb::LMore(const std::string& /*title*/, const std::string& /*text*/) { NOT_BUILT(); }

void ZVGdb::EMore(const std::string& /*title*/, const std::string& /*text*/) { NOT_BUILT(); }

}  // namespace ZVTools
