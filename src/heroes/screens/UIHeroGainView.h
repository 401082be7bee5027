#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIHeroGainView : public Component {
 public:
  DESCRIBED(UIHeroGainView)
};

}  // namespace QuvUI
