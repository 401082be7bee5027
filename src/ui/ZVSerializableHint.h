/*
 * Declares two plain structs, neither of them a Component.
 */
#pragma once

namespace QuvUI {

struct ZVKeyVal {
  DESCRIBED(ZVKeyVal)
};

struct ZVSerializableHint {
  DESCRIBED(ZVSerializableHint)
};

}  // namespace QuvUI
