/*
 * Answers questions about the current championship and sends the requests of its pet battles. The
 * derived managers fill the board and the season from replies; until then the lookups here give
 * null or an empty list. Requests come from the New...Event hooks that a kind overrides, so the
 * same code sends for the different kinds, and returns null where the hook does.
 */
#include "modes/championship/ChampionshipManager.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "pets/requests/SendPetChampionStartEvent.h"

namespace Championship {

DESCRIBE(ChampionshipManager) {}

// A plain pointer without ownership: the managers live in statics of their own Open methods.
static Static<ChampionshipManager*> opened_;

ChampionshipManager* ChampionshipManager::Current() { return *opened_; }

void ChampionshipManager::SetChampion(ChampionshipManager* inst) { *opened_ = inst; }

std::shared_ptr<PlayerPosition> ChampionshipManager::GetPlayerPosition(
    const std::string& pid) const {
  if (!mBoardData) return nullptr;
  // A player can have several positions, one for each round; the first in the list is returned.
  const auto found = std::ranges::find(mBoardData->positionList, pid,
                                       [](const auto& position) { return position->id; });
  return found == mBoardData->positionList.end() ? nullptr : *found;
}

std::shared_ptr<QelPet::PlayerInfo> ChampionshipManager::GetPlayerInfo(
    const std::string& uid) const {
  if (!mBoardData) return nullptr;
  const auto found = std::ranges::find(mBoardData->playerList, uid,
                                       [](const auto& player) { return player->uid; });
  return found == mBoardData->playerList.end() ? nullptr : *found;
}

// A battle can be seen once its round has left the preparation.
bool ChampionshipManager::CanShowReplay(const std::string& /*myid*/,
                                        const std::string& replay_uid) const {
  const auto position = GetPlayerPosition(replay_uid);
  if (!position || !mCfg) return false;
  // With the season in round 3, a position of round 2 can be seen at once, while one of round 3
  // has to wait until the status is no longer Prepare.
  return position->round < mCfg->round || mCfg->status != static_cast<int>(SeasonStatusSk::Prepare);
}

std::shared_ptr<RuleConf> ChampionshipManager::GetIncludeConf(QELObjectID aid) const {
  return GetIncludeConf(static_cast<int>(aid));
}

// Compares the data field alone, so the list passed in must already be narrowed to one sort of
// rule.
static std::shared_ptr<RuleConf> ruleAbout(const SeasonInfo::RuleList& rules, int troop) {
  const auto found = std::ranges::find(rules, troop, [](const auto& rule) { return rule->data; });
  return found == rules.end() ? nullptr : *found;
}

std::shared_ptr<RuleConf> ChampionshipManager::GetIncludeConf(int iid) const {
  return mCfg ? ruleAbout(mCfg->IncludeConf(), iid) : nullptr;
}

const SeasonInfo::RuleList& ChampionshipManager::GetMustConf() const {
  // Static, since a reference is returned: a local list would be gone by then.
  static const SeasonInfo::RuleList none;
  return mCfg ? mCfg->MustConf() : none;
}

std::shared_ptr<RuleConf> ChampionshipManager::GetArmyConf(const std::string& ckey, int iid) const {
  if (!mCfg) return nullptr;
  for (const auto& rule : mCfg->rules) {
    if (rule->key == ckey && rule->data == iid) return rule;
  }
  return nullptr;
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleStartEvent(
    const std::shared_ptr<QelPet::PickupEmModePets>& bDt, const SnsDlg& dlg) {
  const auto evt = NewStartEvent();
  if (!evt) return nullptr;
  // bDt and its pets must be set, as both are dereferenced here.
  evt->SetData(*bDt->pets);
  askBackendForAnyAnswer(evt, dlg);
  return evt;
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleEnterEvent() {
  // Comes before the check, so the mark is cleared even where the kind has no enter request.
  IsGiveup(false);
  const auto evt = NewEnterEvent();
  if (!evt) return nullptr;
  evt->SetData();
  askInBackground(evt);
  return evt;
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendBattleCmdEvent(int star, int attack_pet_dead,
                                                                    int defence_pet_dead) {
  const auto evt = NewCmdEvent();
  if (!evt) return nullptr;
  evt->SetLog(star, attack_pet_dead, defence_pet_dead,
              QelPet::PetReplayManager::Instance()->Logs());
  askInBackground(evt);
  return evt;
}

std::shared_ptr<ZVSnsEvent> ChampionshipManager::SendChampionResult(const ResultDlg& dlg) {
  const auto evt = NewResultEvent();
  if (!evt) return nullptr;
  // Stored once a request exists; where the hook gives null, dlg is neither kept nor called.
  mResultDlg = dlg;
  const QelPet::PetManager& pets = *QelPet::PetManager::Instance();
  evt->SetData(pets.Star(), pets.AttackDeadNum(), pets.DefenseDeadNum());
  askBackendFor(evt, {this, &ChampionshipManager::OnChampionResultReceived});
  return evt;
}

void ChampionshipManager::OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& dt) {
  // Taken over before the callback, so that it finds the player's data up to date.
  if (dt->code == 0 && dt->res) player().SyncCheckServerData(*dt->res);
  // Emptied before the call: the callback may buy again, and the callback stored by that must not
  // be wiped.
  std::exchange(mBuyDlg, nullptr)(dt);
}

void ChampionshipManager::OnChampionResultReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // Fits the cross-server result too, whose class derives from this one.
  const auto reply = std::dynamic_pointer_cast<QelPet::SendPetChampionResultEvent>(evt);
  const auto result = reply ? reply->Data() : nullptr;
  if (!result) return;
  PlayerData& player = ::player();
  // The server sends what was won: 120 coins and 30 won make 150.
  player.InitPetCoin(player.pet_coin + result->obtain_pet_coin);
  std::exchange(mResultDlg, nullptr)(result);
}

}  // namespace Championship
