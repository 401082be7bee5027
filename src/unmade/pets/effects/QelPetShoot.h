// Who shoots at whom among the pets.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIQelPet;

class QelPetShoot : public Component {
 public:
  Ref<UIQelPet> sender, recever;
  DESCRIBED(QelPetShoot)
};

}  // namespace QelPet
