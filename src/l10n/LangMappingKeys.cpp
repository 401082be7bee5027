#include "l10n/LangMappingKeys.h"

namespace Conf {

DESCRIBE(LangMappingKeys) {}

std::string LangMappingKeys::GetString(const std::string& /*key*/) { NOT_BUILT(); }

std::string LangMappingKeys::GetString(const std::string& /*key*/, ConfigData_Language /*lang*/) {
  NOT_BUILT();
}

std::string LangMappingKeys::GetStringEx(const std::string& /*key*/) { NOT_BUILT(); }

std::string LangMappingKeys::TextOf(const char* /*key*/) { NOT_BUILT(); }

}  // namespace Conf
