/*
 * Declares a screen that takes its card-listing interface from UIPetPickupView.
 */
#pragma once

#include "pet_modes/UIPetPickupView.h"

namespace QelPet {

class UIPetDefenceView : public UIPetPickupView {
 public:
  DESCRIBED(UIPetDefenceView)
};

}  // namespace QelPet
