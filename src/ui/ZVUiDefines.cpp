#include "ui/ZVUiDefines.h"

namespace QuvUI {

DESCRIBE(ZVUiDefines) {}

}  // namespace QuvUI
