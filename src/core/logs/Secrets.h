// Keeps sessions, passwords and tokens out of logs. Everything that turns messages to and from
// servers into log text goes through here.
#pragma once

#include "core/json/JsonValue.h"

namespace secrets {

// A copy in which the values of secret keys, at any depth, read "***".
JsonValue masked(const JsonValue& value);
// The same for a form, "name=value&name=value".
std::string maskedForm(std::string_view encoded);

}  // namespace secrets
