// Throws a rock at the farthest targets that are not too near.
#pragma once

#include "pets/APetSkillCmd.h"
#include "pets/PetSkillConf.h"

// Declared at global scope; inside Conf or QelPet the name would introduce another type.
class QELObject;

namespace QelPet {
// Incomplete types are enough for these pointer and reference parameters, which keeps the pet
// headers out of this one.
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

// Extends the common pet skill row with two forbidden ranges and a target count, and overrides the
// skill hooks of PetSkillConf.
struct RageOfRockConf : PetSkillConf {
  float forbidRange = 0;
  // A separate range from forbidRange; setting one does not set the other.
  float PetVsPetForbidRange = 0;
  // Defaults to 1, so a row that leaves it unset asks for a single target.
  int tgtNum = 1;

  bool CanUseSkillEx(QelPet::PetData* pet) override;
  void OnSkillStart(QelPet::PetData* pet) override;
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  // The const is part of the overridden signature; dropping it would make override fail to
  // compile.
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float ForbidRangeSqr() const;
  bool HasAttackTarget(QelPet::PetData* pet, bool showTip);
  // Returns a new vector by value, so the caller may sort or trim it freely.
  std::vector<Ref<QELObject>> FindPossibleTargets(QelPet::PetData* pet);
  Ref<QELObject> GetFarthestTgt(QelPet::PetData* pet, const std::vector<Ref<QELObject>>& targets);
  // The target is a raw pointer, so the object has to stay alive for the duration of the call.
  void Shoot(QelPet::PetData* pet, QELObject* target);
  void AddFallRockArrow(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(RageOfRockConf)
};

}  // namespace Conf

namespace QelPet {

// The command side of the skill: it overrides the start hook of APetSkillCmd and adds
// LookAtTarget, which is not marked as an override.
struct RageOfRockSkill : APetSkillCmd {
  void OnSkillStart() override;
  void LookAtTarget();
  DESCRIBED(RageOfRockSkill)
};

}  // namespace QelPet
