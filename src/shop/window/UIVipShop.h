#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIVipShop : public Component {
 public:
  DESCRIBED(UIVipShop)
};

}  // namespace QuvUI
