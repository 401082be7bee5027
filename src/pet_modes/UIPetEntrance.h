#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetEntrance : public Component {
 public:
  DESCRIBED(UIPetEntrance)
};

}  // namespace QelPet
