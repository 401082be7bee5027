/*
 * Describes one pet skill's configuration and defines the calls made on it: chance and duration
 * tables, target lists, range and validity checks, and interrupt buffs. The acting pet is passed
 * in as an argument to the targeting and buff calls. Both tables are RangeDataConf objects, and
 * their entries are looked up by object id as RangeIdConf.
 */
#include "pets/PetSkillConf.h"

namespace Conf {

DESCRIBE(PetSkillConf, ISerialConf) {
  // Field names mix spelling styles, such as recoveryCd beside skill_interval, so copy them
  // exactly. Near twins are separate fields: interval and skill_interval, or attackValue,
  // skill_atk and aoe_skill_atk.
  FIELDS(name, is_boss, skill_id, cls_type, boss_interrupt_cd, desc, oppo_tgt_rates,
         crit_tgt_durations, interval, recoveryCd, delay, duration, ui_atk_val, first_duration,
         attackValue, skill_atk, aoe_skill_atk, skill_interval, skill_times, interrupt_skills);
}

// The result is a reference to a shared pointer, so that pointer must outlive the call; a local
// one could not be returned.
const std::shared_ptr<RangeDataConf>& PetSkillConf::OppoTgtRates() { NOT_BUILT(); }

const std::shared_ptr<RangeDataConf>& PetSkillConf::CritTgtDurations() { NOT_BUILT(); }

// The table is an argument here, while GetOppoRateConf and GetCritDurationConf take only the id.
std::shared_ptr<RangeIdConf> PetSkillConf::GetIdConf(const RangeDataConf* /*table*/,
                                                     QELObjectID /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<RangeIdConf> PetSkillConf::GetOppoRateConf(QELObjectID /*id*/) { NOT_BUILT(); }

std::shared_ptr<RangeIdConf> PetSkillConf::GetCritDurationConf(QELObjectID /*id*/) { NOT_BUILT(); }

// Takes one object where GetListBySkillTargets takes a vector; the roll flag and the Targets
// result are the same in both.
PetSkillConf::Targets PetSkillConf::GetListBySkillTarget(QelPet::PetData* /*pet*/,
                                                         QELObject* /*object*/, bool /*roll*/) {
  NOT_BUILT();
}

PetSkillConf::Targets PetSkillConf::GetListBySkillTargets(
    QelPet::PetData* /*pet*/, const std::vector<Ref<QELObject>>& /*objects*/, bool /*roll*/) {
  NOT_BUILT();
}

std::vector<Ref<QELObject>> PetSkillConf::AttackTargets(QelPet::PetData* /*pet*/, float /*range*/) {
  NOT_BUILT();
}

// The signature matches AttackTargets exactly, so calling the wrong one of the two still compiles.
std::vector<Ref<QELObject>> PetSkillConf::AttackTargetsByTarget(QelPet::PetData* /*pet*/,
                                                                float /*range*/) {
  NOT_BUILT();
}

// The list is a non-const reference and nothing is returned, so a filtered list can reach the
// caller only through objects itself. Pass a copy if the full list is still needed.
void PetSkillConf::RemovedOppos(std::vector<Ref<QELObject>>& /*objects*/,
                                QelPet::PetData* /*pet*/) {
  NOT_BUILT();
}

bool PetSkillConf::IsInSkillRange(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

bool PetSkillConf::IsValidTarget(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

void PetSkillConf::AddInterruptBuff(QELObject* /*object*/, QelPet::PetData* /*pet*/) {
  NOT_BUILT();
}

// Takes no target object, unlike AddInterruptBuff; the pet is the only input.
void PetSkillConf::AddInterruptBuffToRaidBoss(QelPet::PetData* /*pet*/) { NOT_BUILT(); }

}  // namespace Conf
