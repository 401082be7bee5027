// The second pet tower, which cannot be filled.
#pragma once

#include "pets/towers_and_posts/PetTowerBase.h"

namespace QelPet {

class QelPetTower2 : public PetTowerBase {
 public:
  bool AttackCompleteDelegate() override;

 private:
  bool ShowsParticle(bool eyeShown) const override { return !eyeShown; }
  DESCRIBED(QelPetTower2)
};

}  // namespace QelPet
