/*
 * Defines the decoy skill's hooks: two for damage events, then a pair each for damage and
 * duration, where the Up variant sits beside the plain one.
 */
#include "pets/MirrorOfDummyConf.h"

namespace Conf {

// Lists no fields, so the row adds none of its own.
DESCRIBE(MirrorOfDummyConf, PetSkillConf) {}

void MirrorOfDummyConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void MirrorOfDummyConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                             QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int MirrorOfDummyConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int MirrorOfDummyConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

// Returns float where the damage pair returns int, so a duration may have a fraction.
float MirrorOfDummyConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float MirrorOfDummyConf::CustomUpSkillDuration(const QelPet::PetItem& /*pet*/) const {
  NOT_BUILT();
}

int MirrorOfDummyConf::GetDirPosition(const Node& /*model*/) const { NOT_BUILT(); }

Ref<QelPet::UIQelPet> MirrorOfDummyConf::NewBattlePet(
    const std::shared_ptr<QelPet::PetData>& /*decoy*/) {
  NOT_BUILT();
}

}  // namespace Conf
