// The icon of a skin, with a mark on those that are only a soul.
#pragma once

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

class UISkinRef : public UIItemRef {
 public:
  Ref<Image> sprSoulIcon;
  Ref<Node> goNewHint;

  void refresh(int exNum = 0) override;
  DESCRIBED(UISkinRef)
};

}  // namespace QuvUI
