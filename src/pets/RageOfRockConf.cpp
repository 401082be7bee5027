#include "pets/RageOfRockConf.h"

namespace Conf {

DESCRIBE(RageOfRockConf, PetSkillConf) { FIELDS(forbidRange, PetVsPetForbidRange, tgtNum); }

bool RageOfRockConf::CanUseSkillEx(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void RageOfRockConf::OnSkillStart(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void RageOfRockConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void RageOfRockConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int RageOfRockConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int RageOfRockConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float RageOfRockConf::ForbidRangeSqr() const { NOT_BUILT(); }

bool RageOfRockConf::HasAttackTarget(QelPet::PetData* /*pet*/, bool /*showTip*/) { NOT_BUILT(); }

std::vector<Ref<QELObject>> RageOfRockConf::FindPossibleTargets(QelPet::PetData* /*pet*/) {
  NOT_BUILT();
}

Ref<QELObject> RageOfRockConf::GetFarthestTgt(QelPet::PetData* /*pet*/,
                                              const std::vector<Ref<QELObject>>& /*targets*/) {
  NOT_BUILT();
}

void RageOfRockConf::Shoot(QelPet::PetData* /*pet*/, QELObject* /*target*/) { NOT_BUILT(); }

void RageOfRockConf::AddFallRockArrow(QelPet::PetData* /*pet*/, QELObject* /*target*/) {
  NOT_BUILT();
}

}  // namespace Conf

namespace QelPet {

DESCRIBE(RageOfRockSkill, APetSkillCmd) {}

void RageOfRockSkill::OnSkillStart() { NOT_BUILT(); }

void RageOfRockSkill::LookAtTarget() { NOT_BUILT(); }

}  // namespace QelPet
