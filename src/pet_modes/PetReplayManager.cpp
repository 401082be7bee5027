/*
 * Defines the entry points for recording a pet battle and for replaying one. The recording calls
 * cover moves, targets, skills, hits, buffs and deaths; the others start, step and end a replay.
 * Each body is NOT_BUILT() alone, so no order of calls is enforced here.
 */
#include "pet_modes/PetReplayManager.h"

namespace QelPet {

DESCRIBE(PetReplayManager) {}

PetReplayManager* PetReplayManager::Instance() { NOT_BUILT(); }

std::string PetReplayManager::CurReplayVer() const { NOT_BUILT(); }

std::string PetReplayManager::BattleVsNames() const { NOT_BUILT(); }

void PetReplayManager::StartRecord(int /*totalBattleTime*/) { NOT_BUILT(); }

void PetReplayManager::SetBattlePets(const std::shared_ptr<PlayerPetPvpData>& /*atks*/,
                                     const std::shared_ptr<PlayerPetPvpData>& /*defs*/) {
  NOT_BUILT();
}

void PetReplayManager::AddReplayUid(PetData* /*pet*/) { NOT_BUILT(); }

void PetReplayManager::AddMoveToRecord(UIQelPet* /*pet*/, Vec3 /*position*/) { NOT_BUILT(); }

void PetReplayManager::AddStandbyToBattleRecord(UIQelPet* /*pet*/) { NOT_BUILT(); }

void PetReplayManager::AddChangeTargetRecord(UIQelPet* /*pet*/, QELObject* /*target*/) {
  NOT_BUILT();
}

// Hands a record back to the caller, as the calls for skill damage and the end of a skill do;
// those for moves, standby, targets and deaths return nothing.
std::shared_ptr<ReplayData> PetReplayManager::AddUseSkillRecord(UIQelPet* /*pet*/) { NOT_BUILT(); }

std::shared_ptr<RCmdSkillDamage> PetReplayManager::AddSkillDamageRecord(
    UIQelPet* /*pet*/, const std::vector<std::shared_ptr<PetSkillTargetData>>& /*targets*/) {
  NOT_BUILT();
}

std::shared_ptr<ReplayData> PetReplayManager::AddSkillOverRecord(UIQelPet* /*pet*/) { NOT_BUILT(); }

void PetReplayManager::AddDeadRecord(UIQelPet* /*pet*/) { NOT_BUILT(); }

void PetReplayManager::AddHurtData(const AttackMsg& /*hit*/) { NOT_BUILT(); }

// Names both sides by their uid, where the skill calls take the pet itself. AddEndBuff takes the
// same three values.
void PetReplayManager::AddStartBuff(int /*atkUid*/, int /*hurtUid*/,
                                    const std::string& /*buff_id*/) {
  NOT_BUILT();
}

void PetReplayManager::AddEndBuff(int /*atkUid*/, int /*hurtUid*/, const std::string& /*buff_id*/) {
  NOT_BUILT();
}

void PetReplayManager::EndRecord() { NOT_BUILT(); }

std::shared_ptr<JsonMap> PetReplayManager::Logs() { NOT_BUILT(); }

void PetReplayManager::RegisterCmdParser() { NOT_BUILT(); }

// Takes the replay as text and has a bool to answer with; the two starts below take nothing and
// return nothing.
bool PetReplayManager::StartJsonReplay(const std::string& /*text*/) { NOT_BUILT(); }

void PetReplayManager::StartLocalReplay() { NOT_BUILT(); }

void PetReplayManager::StartReplay() { NOT_BUILT(); }

void PetReplayManager::FixedUpdate() { NOT_BUILT(); }

void PetReplayManager::ReplayAgain() { NOT_BUILT(); }

void PetReplayManager::EndReplay() { NOT_BUILT(); }

}  // namespace QelPet
