#pragma once

#include "base/WallRuneManager.h"
#include "battle/defences/Defence.h"

namespace QelPet {

class QelPetTower : public Defence, public QuvData::IDefenseProductiveObserver {
 public:
  enum class DPSk : int {};
  DESCRIBED(QelPetTower)
};

}  // namespace QelPet
