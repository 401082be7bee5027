#include "ui/ZVShortcutInputText.h"

namespace ZVTools {

DESCRIBE(ZVShortcutInputText, Component) {}

}  // namespace ZVTools
