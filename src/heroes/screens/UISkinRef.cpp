#include "heroes/screens/UISkinRef.h"

namespace QuvUI {

DESCRIBE(UISkinRef, UIItemRef) {}

}  // namespace QuvUI
