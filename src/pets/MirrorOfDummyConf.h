// Makes a decoy that enemies attack.
#pragma once

#include "pets/PetSkillConf.h"

namespace QelPet {
// Named here only, as pointers, references and shared_ptr need no full type.
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct MirrorOfDummyConf : PetSkillConf {
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  // The interval times the count, so 0.5 and 6 give 3. The cast keeps the product in float, and a
  // zero count gives 0.
  float SurvivalTime() const { return skill_interval * float(skill_times); }
  Vec3 GetDirPosition(QelPet::PetData* pet);
  std::shared_ptr<QelPet::PetData> NewBattlePet(QelPet::PetData* pet);
  DESCRIBED(MirrorOfDummyConf)
};

}  // namespace Conf
