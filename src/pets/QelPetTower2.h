#pragma once

#include "battle/defences/Defence.h"

namespace QelPet {

class QelPetTower2 : public Defence {
 public:
  DESCRIBED(QelPetTower2)
};

}  // namespace QelPet
