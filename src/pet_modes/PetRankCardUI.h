/*
 * Declares a rank card built on UpwardPlayerRankUI.
 */
#pragma once

#include "alliance/UpwardPlayerRankUI.h"

namespace QelPet {

class PetRankCardUI : public UpwardPlayerRankUI {
 public:
  DESCRIBED(PetRankCardUI)
};

}  // namespace QelPet
