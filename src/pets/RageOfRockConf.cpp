/*
 * Defines the rock-throwing skill in two halves. The configuration half holds the ranges and
 * target count, and has the calls for use checks, damage, target search and shooting. The command
 * half, RageOfRockSkill, is an APetSkillCmd with its own start hook and a call to face the target.
 */
#include "pets/RageOfRockConf.h"

namespace Conf {

// Only the three added fields are listed; the common skill fields are described by PetSkillConf.
DESCRIBE(RageOfRockConf, PetSkillConf) { FIELDS(forbidRange, PetVsPetForbidRange, tgtNum); }

bool RageOfRockConf::CanUseSkillEx(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void RageOfRockConf::OnSkillStart(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void RageOfRockConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

// Receives the damage command along with the pet, where OnSkillDamage gets the pet alone.
void RageOfRockConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

// Takes a PetItem rather than a PetData, so damage can be asked for without a pet in battle. Both
// the item and the row are const here.
int RageOfRockConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

// Shares its signature with CustomSkillDamage, so mixing up the two compiles without complaint.
int RageOfRockConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float RageOfRockConf::ForbidRangeSqr() const { NOT_BUILT(); }

bool RageOfRockConf::HasAttackTarget(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

RageOfRockConf::Objects RageOfRockConf::FindPossibleTargets(QelPet::PetData* /*pet*/) {
  NOT_BUILT();
}

Ref<QELObject> RageOfRockConf::GetFarthestTgt(QelPet::PetData* /*pet*/, int /*num*/) {
  NOT_BUILT();
}

void RageOfRockConf::SetFarthestObject(const Objects& /*candidates*/, Objects& /*kept*/,
                                       QelPet::PetData* /*pet*/, int /*num*/) {
  NOT_BUILT();
}

// Takes a single target, so several targets mean several calls.
void RageOfRockConf::Shoot(QelPet::PetData* /*pet*/, QELObject* /*target*/) { NOT_BUILT(); }

std::shared_ptr<QuvData::FallRockArrow> RageOfRockConf::AddFallRockArrow(QelPet::PetData* /*pet*/,
                                                                         QELObject* /*target*/) {
  NOT_BUILT();
}

}  // namespace Conf

namespace QelPet {

// Lives in QelPet with the skill commands, while the configuration it goes with is in Conf.
DESCRIBE(RageOfRockSkill, APetSkillCmd) {}

// Takes no pet argument, unlike the configuration's OnSkillStart.
void RageOfRockSkill::OnSkillStart() { NOT_BUILT(); }

void RageOfRockSkill::LookAtTarget() { NOT_BUILT(); }

}  // namespace QelPet
