#include "heroes/screens/UISkinHintRef.h"

namespace QuvUI {

DESCRIBE(UISkinHintRef) {}

}  // namespace QuvUI
