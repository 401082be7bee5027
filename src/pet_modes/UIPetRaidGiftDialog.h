/*
 * Declares the gift dialog as a Component with its description entry.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetRaidGiftDialog : public Component {
 public:
  DESCRIBED(UIPetRaidGiftDialog)
};

}  // namespace QelPet
