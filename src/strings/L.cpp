#include "strings/L.h"

namespace QUVLocalization {

DESCRIBE(TextTable) { FIELDS(texts); }

DESCRIBE(CN) {}

const TextTable& CN::Table() { NOT_BUILT(); }

DESCRIBE(KR) {}

const TextTable& KR::Table() { NOT_BUILT(); }

DESCRIBE(RU) {}

const TextTable& RU::Table() { NOT_BUILT(); }

DESCRIBE(TR) {}

const TextTable& TR::Table() { NOT_BUILT(); }

DESCRIBE(L) {}

void L::SetLanguage(const std::string& /*name*/, bool /*bForce*/) { NOT_BUILT(); }

std::string L::Language() { NOT_BUILT(); }

std::optional<std::string> L::GetString(const std::string& /*agent*/) { NOT_BUILT(); }

std::optional<std::string> L::GetString(const std::string& /*agent*/, const TextTable& /*langTp*/) {
  NOT_BUILT();
}

std::optional<std::string> L::GetStringCN(const std::string& /*agent*/) { NOT_BUILT(); }

std::string L::FixedSelectedLanguage(const std::string& /*lang*/) { NOT_BUILT(); }

}  // namespace QUVLocalization
