// Throws a rock at one of the farthest targets.
#pragma once

#include "pets/skills/APetSkillCmd.h"
#include "pets/skills/PetSkillConf.h"

namespace QuvData {
struct FallRockArrow;
}

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct RageOfRockConf : PetSkillConf {
  using Objects = std::vector<Ref<QELObject>>;

  float forbidRange = 0;          // nearer ones are safe
  float PetVsPetForbidRange = 0;  // the same in pet boss mode
  int tgtNum = 1;                 // of so many farthest

  bool CanUseSkillEx(QelPet::PetData* pet) override;
  void OnSkillStart(QelPet::PetData* pet) override;
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float ForbidRangeSqr() const;
  bool HasAttackTarget(QelPet::PetData* pet);  // tells the player when there is none
  Objects FindPossibleTargets(QelPet::PetData* pet);
  Ref<QELObject> GetFarthestTgt(QelPet::PetData* pet, int num);
  // Keeps as many as num, farthest first.
  void SetFarthestObject(const Objects& candidates, Objects& kept, QelPet::PetData* pet, int num);
  void Shoot(QelPet::PetData* pet, QELObject* target);
  std::shared_ptr<QuvData::FallRockArrow> AddFallRockArrow(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(RageOfRockConf)
};

}  // namespace Conf

namespace QelPet {

struct RageOfRockSkill : APetSkillCmd {
  void OnSkillStart() override;
  void LookAtTarget();
  DESCRIBED(RageOfRockSkill)
};

}  // namespace QelPet
