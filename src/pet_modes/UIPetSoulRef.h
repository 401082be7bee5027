/*
 * Derives the soul icon from UIItemRef, adding its description entry.
 */
#pragma once

#include "heroes/bag/UIItemRef.h"

namespace QelPet {

class UIPetSoulRef : public UIItemRef {
 public:
  DESCRIBED(UIPetSoulRef)
};

}  // namespace QelPet
