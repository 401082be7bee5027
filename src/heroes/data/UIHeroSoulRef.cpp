#include "heroes/data/UIHeroSoulRef.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulRef, UIItemRef) { PARTS(sprSoulIcon, goNewHint); }

void UIHeroSoulRef::refresh(int /*exNum*/) { NOT_BUILT(); }

}  // namespace QuvUI
