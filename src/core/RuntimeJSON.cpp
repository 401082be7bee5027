#include "core/RuntimeJSON.h"

namespace VqJson {

DESCRIBE(RuntimeJSON) {}

JsonValue RuntimeJSON::jsonDecode(const std::string& /*text*/) { NOT_BUILT(); }

std::string RuntimeJSON::jsonEncode(const JsonValue& /*value*/) { NOT_BUILT(); }

bool RuntimeJSON::lastDecodeSuccessful() { NOT_BUILT(); }

int RuntimeJSON::getLastErrorIndex() { NOT_BUILT(); }

std::string RuntimeJSON::getLastErrorSnippet() { NOT_BUILT(); }

bool RuntimeJSON::sUseJsonEx() { NOT_BUILT(); }

void RuntimeJSON::sUseJsonEx(bool /*on*/) { NOT_BUILT(); }

}  // namespace VqJson
