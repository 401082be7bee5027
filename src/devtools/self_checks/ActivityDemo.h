#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class ActivityDemo : public Component {
 public:
  DESCRIBED(ActivityDemo)
};

}  // namespace QuvLua
