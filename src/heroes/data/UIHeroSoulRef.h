// The icon of a hero's soul, with a hint when there are enough of them.
#pragma once

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

class UIHeroSoulRef : public UIItemRef {
 public:
  Ref<Image> sprSoulIcon;
  Ref<Node> goNewHint;

  void refresh(int exNum = 0) override;
  DESCRIBED(UIHeroSoulRef)
};

}  // namespace QuvUI
