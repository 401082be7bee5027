#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIStageNavigator : public Component {
 public:
  DESCRIBED(UIStageNavigator)
};

}  // namespace QelPet
