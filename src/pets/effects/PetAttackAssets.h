// How the arrows of attacks and skills fly: straight or in a curve, and how fast.
#pragma once

#include "engine/store/DataAsset.h"

namespace QelPet {

struct ArrowConf {
  int arrow_type = 0;  // PetAttackAssets::ArrowSk
  float speedX = 10, speedY = 10;
  DESCRIBED(ArrowConf)
};

struct AttackArrowConf : ArrowConf {
  std::string pet_id;
  DESCRIBED(AttackArrowConf)
};

struct SkillArrowConf : ArrowConf {
  std::string skill_id;
  DESCRIBED(SkillArrowConf)
};

struct PetAttackAssets : DataAsset {
  enum class ArrowSk : int { Straight = 0, Parabola = 1 };

  static constexpr const char* cResName = "PetAttackAssets";
  static constexpr float dftSpeedX = 10, dftSpeedY = 10;

  std::vector<std::shared_ptr<AttackArrowConf>> attackArrows;
  std::vector<std::shared_ptr<SkillArrowConf>> skillArrows;

  static Ref<PetAttackAssets> Instance();  // none while its bundle is missing
  std::shared_ptr<AttackArrowConf> GetAttackConf(const std::string& petId) const;
  std::shared_ptr<SkillArrowConf> GetSkillConf(const std::string& skillId) const;
  DESCRIBED(PetAttackAssets)
};

}  // namespace QelPet
