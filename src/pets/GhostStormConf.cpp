#include "pets/GhostStormConf.h"

namespace Conf {

DESCRIBE(GhostStormConf, PetSkillConf) { FIELDS(buff_id, skill_hp_rate, range, boss_range); }

void GhostStormConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void GhostStormConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                          QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int GhostStormConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int GhostStormConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float GhostStormConf::GhostRange() const { NOT_BUILT(); }

void GhostStormConf::AddGhostStreamToTarget(QelPet::PetData* /*pet*/, QELObject* /*target*/) {
  NOT_BUILT();
}

DESCRIBE(GhostStormSecConf, PetSkillConf) { FIELDS(buff_id, skill_hp_rate, range, boss_range); }

void GhostStormSecConf::OnSkillDamage(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void GhostStormSecConf::OnSkillDamageTargets(QelPet::PetData* /*pet*/,
                                             QelPet::RCmdSkillDamage* /*cmd*/) {
  NOT_BUILT();
}

int GhostStormSecConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

int GhostStormSecConf::CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { NOT_BUILT(); }

float GhostStormSecConf::GhostRange() const { NOT_BUILT(); }

void GhostStormSecConf::AddGhostStreamToTarget(QelPet::PetData* /*pet*/, QELObject* /*target*/) {
  NOT_BUILT();
}

}  // namespace Conf
