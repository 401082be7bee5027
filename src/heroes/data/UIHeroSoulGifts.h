#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIHeroSoulGifts : public Component {
 public:
  DESCRIBED(UIHeroSoulGifts)
};

}  // namespace QuvUI
