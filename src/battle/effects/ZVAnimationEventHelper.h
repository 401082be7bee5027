#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ZVAnimationEventHelper : public Component {
 public:
  struct KeyAnimEventConf {
    DESCRIBED(KeyAnimEventConf)
  };
  DESCRIBED(ZVAnimationEventHelper)
};

}  // namespace QuvUI
