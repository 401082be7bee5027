/*
 * Keeps a pointer to the current championship, so that other code reaches it through Current
 * without knowing its exact type. Around that pointer stand the base class's methods: lookups of
 * players and rules, events for the stages of a battle, and handlers for purchases and results.
 */
#include "modes/ChampionshipManager.h"

namespace Championship {

DESCRIBE(ChampionshipManager) {}

static Static<ChampionshipManager*> opened_;

// Gives back the pointer just as SetChampion stored it, so it is null after SetChampion was called
// with null.
ChampionshipManager* ChampionshipManager::Current() { return *opened_; }

// Replaces the earlier pointer, so there is one current championship at a time. It takes no
// ownership: whoever passes inst keeps it alive while it is set, and sets another or null before
// destroying it.
void ChampionshipManager::SetChampion(ChampionshipManager* inst) { *opened_ = inst; }

std::shared_ptr<PlayerPosition> ChampionshipManager::GetPlayerPosition(
    const std::string& /*pid*/) const {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PlayerInfo> ChampionshipManager::GetPlayerInfo(
    const std::string& /*uid*/) const {
  NOT_BUILT();
}

bool ChampionshipManager::CanShowReplay(const std::string& /*myid*/,
                                        const std::string& /*replay_uid*/) const {
  NOT_BUILT();
}

// The two overloads differ only in the type of the id, so the argument's type decides which one
// runs: a QELObjectID picks this one, a plain int the next.
std::shared_ptr<RuleConf> ChampionshipManager::GetIncludeConf(QELObjectID /*aid*/) const {
  NOT_BUILT();
}

std::shared_ptr<RuleConf> ChampionshipManager::GetIncludeConf(int /*iid*/) const { NOT_BUILT(); }

const SeasonInfo::RuleList& ChampionshipManager::GetMustConf() const { NOT_BUILT(); }

std::shared_ptr<RuleConf> ChampionshipManager::GetArmyConf(const std::string& /*ckey*/,
                                                           int /*iid*/) const {
  NOT_BUILT();
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleStartEvent(
    const std::shared_ptr<QelPet::PickupEmModePets>& /*bDt*/, const SnsDlg& /*dlg*/) {
  NOT_BUILT();
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleEnterEvent() { NOT_BUILT(); }

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleCmdEvent(int /*star*/,
                                                                    int /*attack_pet_dead*/,
                                                                    int /*defence_pet_dead*/) {
  NOT_BUILT();
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendChampionResult(const ResultDlg& /*dlg*/) {
  NOT_BUILT();
}

void ChampionshipManager::OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& /*dt*/) {
  NOT_BUILT();
}

void ChampionshipManager::OnChampionResultReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace Championship
