// Lists the pets of both sides, for looking at a battle.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIQelPet;

class PetBattleTools : public Component {
 public:
  void LoadPetsFromScene();

 private:
  std::vector<Ref<UIQelPet>> attacks, defences;
  DESCRIBED(PetBattleTools)
};

}  // namespace QelPet
