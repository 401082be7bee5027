#pragma once

#include "engine/object/Component.h"

namespace SkrelFramework {

class SkrelManager : public Component {
 public:
  DESCRIBED(SkrelManager)
};

}  // namespace SkrelFramework
