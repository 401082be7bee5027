#include "engine/store/Json.h"

namespace json {

Value read(std::string_view /*text*/, std::string_view /*file*/) { NOT_BUILT(); }

std::string write(const Value& /*value*/) { NOT_BUILT(); }

std::string writeFile(const Value& /*value*/) { NOT_BUILT(); }

}  // namespace json
