#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UISkinBagView : public Component {
 public:
  DESCRIBED(UISkinBagView)
};

}  // namespace QuvUI
