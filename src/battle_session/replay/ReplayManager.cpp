#include "battle_session/replay/ReplayManager.h"

#include "engine/object/Scene.h"

DESCRIBE(ReplayManager, Component) {
  PARTS(isRecording, isReplay, hasRcEvents, hasSearchPos);
  HANDLERS(OnClickReplayReturn);
}

Ref<ReplayManager> ReplayManager::instance() {
  return Scene::first<ReplayManager>();
}

void ReplayManager::StartRecord() { NOT_BUILT(); }

void ReplayManager::EndRecord() { NOT_BUILT(); }

void ReplayManager::SetRecordData(const RecordData& /*data*/) { NOT_BUILT(); }

void ReplayManager::SetRecordEvent(const std::shared_ptr<RecordEvent>& /*evt*/) { NOT_BUILT(); }

void ReplayManager::SetRecordDeadEvent(QELObject* /*obj*/, int /*sender*/) { NOT_BUILT(); }

void ReplayManager::SetDeadData(QELObject* /*obj*/) { NOT_BUILT(); }

void ReplayManager::SetMoveToPosRecordEvent(int /*sender*/, int /*cell*/) { NOT_BUILT(); }

void ReplayManager::AddHeroSkillRecord(int /*sender*/, int /*tgtUid*/,
                                       const std::vector<int>& /*hits*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::RCmdUseSkill> ReplayManager::AddUseSkillRecord(QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::RCmdSkillDamage> ReplayManager::AddSkillDamageRecord(
    QelPet::UIQelPet* /*pet*/, const std::vector<Ref<QELObject>>& /*targets*/) {
  NOT_BUILT();
}

std::shared_ptr<QelPet::RCmdSkillOver> ReplayManager::AddSkillOverRecord(
    QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}

std::vector<std::shared_ptr<QelPet::ReplayData>>& ReplayManager::PetCmds() { NOT_BUILT(); }

void ReplayManager::SetBattleResult(int /*star*/, int /*damageRatio*/) { NOT_BUILT(); }

void ReplayManager::StartReplay() { NOT_BUILT(); }

void ReplayManager::EndReplay() { NOT_BUILT(); }

void ReplayManager::OnClickReplayReturn() { NOT_BUILT(); }

int ReplayManager::ReplayServerTime() const { NOT_BUILT(); }

int ReplayManager::NewReplayServerTime() const { NOT_BUILT(); }

std::string ReplayManager::CurReplayVer() const { NOT_BUILT(); }

void ReplayManager::ReplayPetUseSkill(const std::shared_ptr<QelPet::ReplayData>& /*cmd*/) {
  NOT_BUILT();
}

void ReplayManager::ReplayPetSkillDamage(const std::shared_ptr<QelPet::ReplayData>& /*cmd*/) {
  NOT_BUILT();
}

int ReplayManager::AddBlessingAttack(QELObject* /*obj*/, int /*attack*/) { NOT_BUILT(); }

int ReplayManager::AddBlessingHP(QELObject* /*obj*/, int /*hp*/) { NOT_BUILT(); }

int ReplayManager::AddBlessingAnti(QELObject* /*obj*/, int /*type*/, int /*targetId*/) {
  NOT_BUILT();
}

Value ReplayManager::DeserializeCustomRecordEvent(const Type& /*type*/, const JsonValue& /*json*/) {
  NOT_BUILT();
}

void ReplayManager::onWake() { NOT_BUILT(); }

void ReplayManager::onStep() { NOT_BUILT(); }

void ReplayManager::PlayStep() { NOT_BUILT(); }

void ReplayManager::CreateRecordedUnits() { NOT_BUILT(); }

void ReplayManager::PlayEvents() { NOT_BUILT(); }

void ReplayManager::PlayPetCmds() { NOT_BUILT(); }

DESCRIBE(ReplayManager::ReplayModeCmd) { FIELDS(replayEventNo); }

DESCRIBE(ReplayManager::PetMoveToPosCmd, ReplayManager::ReplayModeCmd) {}

void ReplayManager::PetMoveToPosCmd::Exe(int /*step*/, BattleData& /*battleData*/, int /*delay*/) {
  NOT_BUILT();
}

DESCRIBE(ReplayManager::HeroSkillCmd, ReplayManager::ReplayModeCmd) {}

void ReplayManager::HeroSkillCmd::Exe(int /*step*/, BattleData& /*battleData*/, int /*delay*/) {
  NOT_BUILT();
}
