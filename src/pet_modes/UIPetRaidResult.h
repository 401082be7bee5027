#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetRaidResult : public Component {
 public:
  DESCRIBED(UIPetRaidResult)
};

}  // namespace QelPet
