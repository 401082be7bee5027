#pragma once

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

class UIHeroSoulRef : public UIItemRef {
 public:
  DESCRIBED(UIHeroSoulRef)
};

}  // namespace QuvUI
