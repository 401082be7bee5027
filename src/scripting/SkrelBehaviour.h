#pragma once

#include "engine/object/Component.h"

namespace SkrelFramework {

class SkrelBehaviour : public Component {
 public:
  DESCRIBED(SkrelBehaviour)
};

}  // namespace SkrelFramework
