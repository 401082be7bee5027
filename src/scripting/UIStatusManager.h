#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class UIStatusManager : public Component {
 public:
  struct UIGroup {
    DESCRIBED(UIGroup)
  };
  DESCRIBED(UIStatusManager)
};

}  // namespace QuvLua
