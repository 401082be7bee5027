/*
 * Declares the rank popup as a Component with its own description.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class SubPopupPetRankUI : public Component {
 public:
  DESCRIBED(SubPopupPetRankUI)
};

}  // namespace QelPet
