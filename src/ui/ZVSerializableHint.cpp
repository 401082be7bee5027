#include "ui/ZVSerializableHint.h"

namespace QuvUI {

DESCRIBE(ZVKeyVal) {}

DESCRIBE(ZVSerializableHint) {}

}  // namespace QuvUI
