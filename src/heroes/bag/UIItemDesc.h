#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIItemDesc : public Component {
 public:
  DESCRIBED(UIItemDesc)
};

}  // namespace QuvUI
