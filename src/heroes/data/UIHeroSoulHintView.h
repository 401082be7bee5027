#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIHeroSoulHintView : public Component {
 public:
  DESCRIBED(UIHeroSoulHintView)
};

}  // namespace QuvUI
