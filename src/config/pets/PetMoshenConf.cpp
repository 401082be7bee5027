#include "config/pets/PetMoshenConf.h"

namespace Conf {

DESCRIBE(PetMoshenUpConf) {
  FIELDS(level, hitPoint, displayHitPoint, attackValue, displayAttackValue, relativeAttacks,
         relativeTargets, relativeDamages);
}

const Rows<QelPet::RelativeDamageData>& PetMoshenUpConf::RelativeDamageDataList() const {
  NOT_BUILT();
}

std::string PetMoshenUpConf::MoshenDesc() const { NOT_BUILT(); }

DESCRIBE(PetMoshenConf) { FIELDS(pet_id, level, name, maxLevel, upgrade_cfgs); }

std::shared_ptr<PetMoshenUpConf> PetMoshenConf::GetUpgradeConf(int /*lv*/) const { NOT_BUILT(); }

}  // namespace Conf
