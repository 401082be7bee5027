#include "heroes/bag/UIResRef.h"

DESCRIBE(UIResRef, Component) {
  PARTS(resQuality, resIcon, txtNumber);
  FIELDS(res, stack, quality);
}

Ref<UIResRef> UIResRef::Create(LotteryAssets_ResType /*res*/, int /*num*/,
                               EConfig::QType /*quality*/) {
  NOT_BUILT();
}

void UIResRef::refresh() { NOT_BUILT(); }
