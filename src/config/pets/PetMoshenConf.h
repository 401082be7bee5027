// The second nature of a pet, which grows by levels of its own.
#pragma once

#include "config/core/Rows.h"

namespace QelPet {
struct RelativeDamageData;
}

namespace Conf {

struct PetMoshenUpConf {
  int level = 0;
  int hitPoint = 0, displayHitPoint = 0;
  int attackValue = 0, displayAttackValue = 0;
  // Attackers, targets and how much less damage the one does to the other: three lists in step.
  std::string relativeAttacks, relativeTargets, relativeDamages;

  const Rows<QelPet::RelativeDamageData>& RelativeDamageDataList() const;
  std::string MoshenDesc() const;  // in the player's language

 private:
  Parsed<Rows<QelPet::RelativeDamageData>> mRelList;
  DESCRIBED(PetMoshenUpConf)
};

struct PetMoshenConf {
  std::string pet_id;
  int level = 0;
  std::string name;
  int maxLevel = 0;
  Rows<PetMoshenUpConf> upgrade_cfgs;

  int DisplayMaxLevel() const { return std::max(maxLevel - 1, 0); }
  std::shared_ptr<PetMoshenUpConf> GetUpgradeConf(int lv) const;  // or else the first one
  DESCRIBED(PetMoshenConf)
};

}  // namespace Conf
