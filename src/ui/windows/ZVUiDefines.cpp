#include "ui/windows/ZVUiDefines.h"

namespace QuvUI {

DESCRIBE(ZVUiDefines) {}

}  // namespace QuvUI
