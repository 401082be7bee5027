/*
 * Describes the replay commands as one family. ReplayData lists the three common fields, and each
 * command that names it as base adds only its own. RCmdType has no base and lists rType alone.
 */
#include "pet_modes/ReplayData.h"

namespace QelPet {

DESCRIBE_ENUM(RCmdSk) {
  MEMBERS(None, Init, MoveTo, StandbyToBattle, ChangeTarget, UseSkill, SkillStart, SkillDamage,
          SkillOver, Dead);
}

DESCRIBE(ReplayData) { FIELDS(releaseTime, recvUid, rType); }

ReplayData::ReplayData(RCmdSk /*kind*/) { NOT_BUILT(); }

DESCRIBE(RCmdInit, ReplayData) { FIELDS(emode); }

DESCRIBE(RCmdMoveTo, ReplayData) { FIELDS(tox, toz); }

// Spelled eMode here but emode in RCmdInit. C++ names are case-sensitive, so one can't stand in
// for the other.
DESCRIBE(RCmdStandbyToBattle, ReplayData) { FIELDS(eMode); }

DESCRIBE(RCmdChangeTarget, ReplayData) { FIELDS(tgtUid); }

DESCRIBE(RCmdUseSkill, ReplayData) { FIELDS(tgtUid, customUid); }

DESCRIBE(RCmdSkillStart, ReplayData) { FIELDS(position, tgtData); }

DESCRIBE(RCmdSkillDamage, ReplayData) { FIELDS(position, tgts); }

void RCmdSkillDamage::SetTargets(
    const std::vector<std::shared_ptr<PetSkillTargetData>>& /*targets*/) {
  NOT_BUILT();
}

DESCRIBE(RCmdSkillOver, ReplayData) { FIELDS(position, tgtUid, curState, lastState); }

std::shared_ptr<RCmdSkillOver> RCmdSkillOver::NewCmd(UIQelPet* /*pet*/) { NOT_BUILT(); }

Ref<QELObject> RCmdSkillOver::Tgt() { NOT_BUILT(); }

void RCmdSkillOver::SetTarget(QELObject* /*target*/) { NOT_BUILT(); }

// Adds nothing of its own, so its description offers just the fields of ReplayData.
DESCRIBE(RCmdDead, ReplayData) {}

DESCRIBE(RCmdType) { FIELDS(rType); }

}  // namespace QelPet
