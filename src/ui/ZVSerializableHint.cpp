/*
 * Describes a key and value pair and a holder with a hints field, asked by key through GetHint.
 */
#include "ui/ZVSerializableHint.h"

namespace QuvUI {

DESCRIBE(ZVKeyVal) { FIELDS(key, val); }

DESCRIBE(ZVSerializableHint) { FIELDS(hints); }

std::string ZVSerializableHint::GetHint(const std::string& /*key*/) const { NOT_BUILT(); }

}  // namespace QuvUI
