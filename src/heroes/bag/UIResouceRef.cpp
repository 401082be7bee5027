#include "heroes/bag/UIResouceRef.h"

DESCRIBE(UIResouceRef, Component) { PARTS(spriteIcon); }

Ref<UIResouceRef> UIResouceRef::Create(Resource /*resourceType*/) { NOT_BUILT(); }

void UIResouceRef::refresh(Resource /*resourceType*/) { NOT_BUILT(); }
