/*
 * Declares the arrow settings and the asset that holds them.
 */
#pragma once

#include "engine/store/DataAsset.h"

namespace QelPet {

struct ArrowConf {
  virtual ~ArrowConf() = default;
  DESCRIBED(ArrowConf)
};

struct AttackArrowConf : ArrowConf {
  DESCRIBED(AttackArrowConf)
};

struct PetAttackAssets : DataAsset {
  // The fixed int base makes casts from int well defined.
  enum class ArrowSk : int {};
  DESCRIBED(PetAttackAssets)
};

struct SkillArrowConf : ArrowConf {
  DESCRIBED(SkillArrowConf)
};

}  // namespace QelPet
