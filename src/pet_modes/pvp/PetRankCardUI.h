// A player in the pet ladder.
#pragma once

#include "alliance/ladder/UpwardPlayerRankUI.h"

class PlayerAvatar;

namespace QelPet {

class PetRankCardUI : public UpwardPlayerRankUI {
 public:
  Ref<PlayerAvatar> avatar;

  void RefreshUI() override;
  DESCRIBED(PetRankCardUI)
};

}  // namespace QelPet
