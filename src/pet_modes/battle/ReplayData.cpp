/*
 * Describes the fields of the replay commands and builds them. A command's own fields come on top
 * of the step, receiver and kind described for ReplayData.
 */
#include "pet_modes/battle/ReplayData.h"

#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"

namespace QelPet {

DESCRIBE_ENUM(RCmdSk) {
  MEMBERS(None, Init, MoveTo, StandbyToBattle, ChangeTarget, UseSkill, SkillStart, SkillDamage,
          SkillOver, Dead);
}

DESCRIBE(ReplayData) { FIELDS(releaseTime, recvUid, rType); }

// Construction sets the stamp: a command made at step 120 is released at step 120, so it has to be
// made in the step it belongs to.
ReplayData::ReplayData(RCmdSk kind)
    : releaseTime(PetReplayManager::Instance()->FixedUpdateCount()),
      rType(static_cast<int>(kind)) {}

DESCRIBE(RCmdInit, ReplayData) { FIELDS(emode); }

DESCRIBE(RCmdMoveTo, ReplayData) { FIELDS(tox, toz); }

DESCRIBE(RCmdStandbyToBattle, ReplayData) { FIELDS(eMode); }

DESCRIBE(RCmdChangeTarget, ReplayData) { FIELDS(tgtUid); }

DESCRIBE(RCmdUseSkill, ReplayData) { FIELDS(tgtUid, customUid); }

DESCRIBE(RCmdSkillStart, ReplayData) { FIELDS(position, tgtData); }

DESCRIBE(RCmdSkillDamage, ReplayData) { FIELDS(position, tgts); }

void RCmdSkillDamage::SetTargets(const std::vector<std::shared_ptr<PetSkillTargetData>>& targets) {
  // Appends, so a second call adds to the earlier targets.
  tgts.insert(tgts.end(), targets.begin(), targets.end());
}

DESCRIBE(RCmdSkillOver, ReplayData) { FIELDS(position, tgtUid, curState, lastState); }

std::shared_ptr<RCmdSkillOver> RCmdSkillOver::NewCmd(UIQelPet* pet) {
  const auto command = std::make_shared<RCmdSkillOver>();
  // A null pet still yields a usable command, with recvUid 0.
  if (!pet) return command;
  command->recvUid = pet->uID;
  command->curState = pet->State();
  command->lastState = pet->LastState();
  return command;
}

Ref<QELObject> RCmdSkillOver::Tgt() {
  // Looked up on first use and then kept; a failed search is tried again on the next call.
  if (!mTgt) mTgt = QELCamera::ActiveScene()->GetObjectFromID(tgtUid, false);
  return mTgt;
}

void RCmdSkillOver::SetTarget(QELObject* target) {
  mTgt = target;
  // Without a target the uid is -1, not the default 0.
  tgtUid = target ? target->uID : -1;
}

DESCRIBE(RCmdDead, ReplayData) {}

DESCRIBE(RCmdType) { FIELDS(rType); }

}  // namespace QelPet
