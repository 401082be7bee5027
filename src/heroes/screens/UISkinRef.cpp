#include "heroes/screens/UISkinRef.h"

namespace QuvUI {

DESCRIBE(UISkinRef, UIItemRef) { PARTS(sprSoulIcon, goNewHint); }

void UISkinRef::refresh(int /*exNum*/) { NOT_BUILT(); }

}  // namespace QuvUI
