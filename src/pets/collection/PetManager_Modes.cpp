// The pet dungeon, battles between the pets of players, and raids: what the backend tells of them.
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetRaidConf.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/battle/PetPvpStatusData.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle/PvpBattleResult.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/requests/GetParallelSpaceDataEvent.h"
#include "pets/requests/InvUsePetRaidGiftEvent.h"
#include "pets/requests/PetChallengeData.h"
#include "pets/requests/PetGetSingleChallengeDataEvent.h"
#include "pets/requests/PetRaidBattleBaseEvent.h"
#include "pets/requests/SendPetPvpResultEvent.h"
#include "pets/requests/SendStartPetPvpEvent.h"
#include "pets/requests/ServerPetRaidLeaderboardData.h"
#include "pets/requests/ServerPetRaidModel.h"

namespace QelPet {

// Gives 0 as long as no dungeon data has been loaded, the same as when none are left.
int PetManager::SingleRainNum() const { return mDungeonData ? mDungeonData->raid_num : 0; }

// Null both before the data is loaded and when the dungeon data yields nothing for the challenge.
std::shared_ptr<SinglePetDungeonData> PetManager::GetSingleData(
    const std::string& challengeId) const {
  return mDungeonData ? mDungeonData->GetDungeonData(challengeId) : nullptr;
}

// A challenge counts as cleared from one star upwards; a known one with 0 stars does not. An empty
// id is never looked up and is not cleared.
bool PetManager::CheckChallengeClear(const std::string& challengeId) const {
  const auto stage = challengeId.empty() ? nullptr : GetSingleData(challengeId);
  return stage && stage->star > 0;
}

// A row without a predecessor is open from the start. One with a predecessor stays locked until
// that has a star, and so also while the dungeon data is not loaded yet.
bool PetManager::CheckChallengeLocked(const Conf::PetDungeonConf& row) const {
  return !row.pre_challenge_id.empty() && !CheckChallengeClear(row.pre_challenge_id);
}

std::shared_ptr<PetSingleMapOpenStatus> PetManager::ParallelSpaceData() const {
  return mDungeonData ? mDungeonData->single_map_open_status : nullptr;
}

// Copies into the object at hand, so those who hold it see the new values. Before the first load
// there is nothing to update and the result is dropped.
void PetManager::SetPetDungeonDatas(const QelPet::SetSingleDungeonData& result) {
  if (mDungeonData) mDungeonData->CopyProperties(result);
}

// Each time: energy comes back by the hour, and sweeps with each day.
void PetManager::LoadSingleDungeonData(const Action& callback) {
  askBackendForAnyAnswer(this, std::make_shared<PetGetSingleChallengeDataEvent>(),
                         [this, callback](const auto& answered) {
                           const auto reply = answered->Data();
                           // The object is replaced here and not updated, so pointers fetched
                           // earlier go on showing the former state. A refusal leaves the last
                           // known data in place, and the callback runs all the same.
                           if (reply->code == 0) mDungeonData = reply->singleChallengeData;
                           tellRefusal(*answered);
                           callback();
                         });
}

// Reports the stars of a finished challenge in the background. The dungeon data is updated before
// the callback runs, so CheckChallengeClear can already answer by the new state.
void PetManager::SetChallengeData(const std::string& challengeId, int star,
                                  const ReplyDlg<PetChallengeData>& callback) {
  const auto request = std::make_shared<PetSetChallengeLevelDataEvent>();
  request->SetData(challengeId, star);
  askInBackground(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    // The star is taken from the request and put into the reply, since the callback is given the
    // reply alone.
    reply->star = answered->Star();
    AddChallengeItemsToBag(*reply);
    if (reply->code == 0) {
      // The overall data goes first and the map status last, so a status sent on its own has the
      // final word.
      if (reply->challenge_data) SetPetDungeonDatas(*reply->challenge_data);
      if (mDungeonData && reply->single_map_open_status) {
        mDungeonData->single_map_open_status = reply->single_map_open_status;
      }
    }
    callback(reply);
  });
}

// What was bought for the dungeon, and what it has cost. A refusal, too, may tell how things stand.
template <class Reply, class Told>
static void takeBought(const Reply& reply, const std::shared_ptr<PetDungeonData>& dungeon,
                       const std::shared_ptr<Told>& told) {
  // Copies into the shared dungeon object and does not swap it. Either side may be missing, before
  // the first load or when the reply tells nothing; the resources are synced regardless.
  if (dungeon && told) QELUtility::CloneSameProperties(*dungeon, *told);
  player().SyncCheckServerData(reply.res);
}

void PetManager::SendBuyRaidDungeonEvent(const std::string& challengeId,
                                         const RequestDlg& callback) {
  const auto request = std::make_shared<PetBuyRaidDungeonEvent>();
  request->SetData(challengeId);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    takeBought(*reply, mDungeonData, reply->challenge_data);
    callback(answered);
  });
}

// Follows the same path as buying sweeps, except that this reply carries the dungeon data in
// singleChallengeData.
void PetManager::SendBuyEnergyDungeonEvent(const RequestDlg& callback) {
  askBackendForAnyAnswer(this, std::make_shared<PetBuyEnergyEvent>(),
                         [this, callback](const auto& answered) {
                           const auto reply = answered->Data();
                           takeBought(*reply, mDungeonData, reply->singleChallengeData);
                           callback(answered);
                         });
}

// Asking for the map status and unlocking the map differ only in the request type, which the
// caller must name, as it cannot be deduced from the arguments.
template <class Request>
void PetManager::SendMapStatus(const ReplyDlg<PetSingleMapOpenStatus>& callback) {
  askBackendForAnyAnswer(this, std::make_shared<Request>(), [this, callback](const auto& answered) {
    const auto status = answered->Data();
    // From here on the dungeon data and the callback share one status object. The status itself
    // may be null and is passed on even so, so callbacks have to allow for that.
    if (mDungeonData && status && status->code == 0) mDungeonData->single_map_open_status = status;
    callback(status);
  });
}

void PetManager::SendGetParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& callback) {
  SendMapStatus<GetParallelSpaceDataEvent>(callback);
}

void PetManager::SendUnlockParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& callback) {
  SendMapStatus<UnlockParallelSpaceDataEvent>(callback);
}

// The conditional selects the field itself, so the assignment lands in one side and leaves the
// other alone. A null side clears it.
void PetManager::SetPlayerPetPvpData(const std::shared_ptr<PlayerPetPvpData>& side, bool isPlayer) {
  (isPlayer ? mPlayerPvpData : mOppoPvpData) = side;
}

// The answer is kept whatever its code, so it may lack the inner status. That is why the methods
// that update it later test both levels.
void PetManager::SendGetPetPvpStatus(const ReplyDlg<PetPvpStatusData>& callback) {
  askBackendForAnyAnswer(this, std::make_shared<SendGetPetPvpStatusEvent>(),
                         [this, callback](const auto& answered) {
                           mPvpStatus = answered->Data();
                           callback(mPvpStatus);
                         });
}

// The replay log is read at the moment of the call, so it must be complete by then and not yet
// reset for another battle.
void PetManager::SetPvpBattleResult(int star,
                                    const ReplyDlg<SendPetPvpResultEvent_ServerData>& callback) {
  const auto request = std::make_shared<SendPetPvpResultEvent>();
  request->SetData(star, PetReplayManager::Instance()->Logs());
  askInBackground(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    AddItemsToBag(reply->bag_souls);
    callback(reply);
  });
}

// The new ranks arrive in the battle result, apart from the two players. They are copied over so
// that the callback can read them from the players: attack belongs to the player, defence to the
// opponent. Nothing is kept in the manager.
void PetManager::SendPvpQueryResult(const ReplyDlg<SendQueryResultEvent_ServerData>& callback) {
  askInBackground(this, std::make_shared<SendQueryResultEvent>(), [callback](const auto& answered) {
    const auto reply = answered->Data();
    const auto& result = reply->battle_result;
    if (reply->code == 0 && result) {
      if (reply->player && result->attack) reply->player->rank = result->attack->new_rank;
      if (reply->oppo && result->defence) reply->oppo->rank = result->defence->new_rank;
    }
    callback(reply);
  });
}

void PetManager::SendBuyPvpEnergy(const ReplyDlg<SendBuyPvpEnergyEvent_ServerData>& callback) {
  askBackendForAnyAnswer(this, std::make_shared<SendBuyPvpEnergyEvent>(),
                         [this, callback](const auto& answered) {
                           const auto reply = answered->Data();
                           // Updates the held status in place when the reply brings one, without
                           // asking for the code. If no status was ever fetched, the callback
                           // alone learns of it.
                           if (reply->status && mPvpStatus && mPvpStatus->status) {
                             QELUtility::CloneSameProperties(*mPvpStatus->status, *reply->status);
                           }
                           callback(reply);
                         });
}

void PetManager::SendClearPvpCd(const ReplyDlg<SendClearPvpCdEvent_ServerData>& callback) {
  askBackendForAnyAnswer(this, std::make_shared<SendClearPvpCdEvent>(),
                         [this, callback](const auto& answered) {
                           const auto reply = answered->Data();
                           // Here a refusal changes neither resources nor status; unlike the
                           // purchase of energy, the status is taken only with code 0.
                           if (reply->code == 0) {
                             player().SyncCheckServerData(reply->res);
                             if (reply->status && mPvpStatus && mPvpStatus->status) {
                               QELUtility::CloneSameProperties(*mPvpStatus->status, *reply->status);
                             }
                           }
                           callback(reply);
                         });
}

// Every raid answer but the leaderboard and the gift passes through here. The first reply becomes
// the held data and later ones are copied into it, so the object stays the same for the whole life
// of the manager's pointer to it.
void PetManager::CheckPetRaidData(PetRaidBattleBaseEvent& request) {
  const auto reply = request.Data();
  if (mPetRaidData) {
    mPetRaidData->CopyNewProperties(*reply);
  } else {
    mPetRaidData = reply;
  }
  player().SyncCheckServerData(mPetRaidData->res);
  AddItemsToBag(mPetRaidData->pet_soul);
  // The message is shown from this reply and not from the merged data, as it belongs to this
  // answer alone.
  reply->ShowMessage();
}

void PetManager::SendGetPetRaidStatusEvent(const RaidDlg& callback) {
  askBackendForAnyAnswer(this, std::make_shared<GetPetRaidBattleStatusEvent>(callback),
                         [this](const auto& answered) {
                           CheckPetRaidData(*answered);
                           // The request holds the callback and is given the merged data, not the
                           // bare reply. CheckPetRaidData must come first, or the pointer could
                           // still be null.
                           answered->NotifyUi(mPetRaidData);
                         });
}

void PetManager::SendPetRaidReadyEvent(const RaidDlg& callback) {
  // Clears the mark of an earlier fight, which SendPetRaidEndEvent would otherwise report again
  // for this one.
  mIsRaidGiveup = false;
  const auto stage = mPetRaidData ? mPetRaidData->CurRaidConf() : nullptr;
  const auto request = std::make_shared<SendPetRaidBattleReadyEvent>(callback);
  // Level 0 is sent when no raid data is held or it yields no current stage.
  request->SetData(stage ? stage->level : 0);
  askBackendForAnyAnswer(this, request, [this](const auto& answered) {
    CheckPetRaidData(*answered);
    answered->NotifyUi(mPetRaidData);
  });
}

void PetManager::SendPetRaidEnterEvent(const RaidDlg& callback) {
  askInBackground(this, std::make_shared<SendPetRaidBattleEnterEvent>(callback),
                  [this](const auto& answered) {
                    CheckPetRaidData(*answered);
                    answered->NotifyUi(mPetRaidData);
                  });
}

// The whole alliance fights this boss: one that never came, or whose model failed to load, is as
// alive as the server said last.
int PetManager::BossHpLeft() const {
  // Must be asked first: a destroyed boss has 0 left, whatever its displayed pet or the last
  // answer may say.
  if (mRaidBoss && mRaidBoss->state == STATE_Destroy) return 0;
  if (mRaidBoss && mRaidBoss->UiPet()) return mRaidBoss->UiPet()->curHP();
  return mPetRaidData && mPetRaidData->union_ ? mPetRaidData->union_->remain_hp : 0;
}

// With neither a boss nor alliance data, BossHpLeft would return 0 and the report would describe a
// dead boss, so nothing is sent then.
void PetManager::SendPetRaidCmdCallsEvent() {
  if (!mRaidBoss && !(mPetRaidData && mPetRaidData->union_)) return;  // nobody knows its hit points
  const auto request = std::make_shared<SendPetRaidBattleCmdCallsEvent>();
  request->SetData(BossHpLeft());
  askInBackground(this, request, [this](const auto& answered) { CheckPetRaidData(*answered); });
}

void PetManager::SendPetRaidEndEvent(const RaidDlg& callback) {
  // A win needs a boss that was really there. With none on the field and a remaining 0 from the
  // server, left is 0 but the raid is not won; a boss whose pet is at 0 does count.
  const bool fought = mRaidBoss && (mRaidBoss->state == STATE_Destroy || mRaidBoss->UiPet());
  const int left = BossHpLeft();
  // Set before sending, so the outcome is known here without waiting for the answer.
  mIsRaidWin = fought && left < 1;
  const auto request = std::make_shared<SendPetRaidBattleEndEvent>(callback);
  request->SetData(left, mIsRaidGiveup);
  askInBackground(this, request, [this](const auto& answered) {
    CheckPetRaidData(*answered);
    answered->NotifyUi(mPetRaidData);
  });
}

void PetManager::SendPetRaidGetUnionLeaderboardEvent(
    const ReplyDlg<ServerPetRaidLeaderboardData>& callback) {
  // The namespace is needed because the method bears the same name as the request class and would
  // hide it here.
  askBackendForAnyAnswer(this, std::make_shared<QelPet::SendPetRaidGetUnionLeaderboardEvent>(),
                         [callback](const auto& answered) {
                           tellRefusal(*answered);
                           callback(answered->Data());
                         });
}

void PetManager::SendUsePetRaidGiftEvent(const std::shared_ptr<Inv::Item>& item,
                                         const ReplyDlg<ServerPetRaidGiftData>& callback) {
  const auto request = std::make_shared<InvUsePetRaidGiftEvent>();
  // The item must not be null, as its guid is read at once.
  request->SetData(item->item_guid);
  askBackendForAnyAnswer(this, request, [this, callback](const auto& answered) {
    const auto reply = answered->Data();
    // The used gift leaves the bag before the gains are worked out, and the gains are added only
    // afterwards. Adding them earlier would spoil the comparison.
    if (reply->item) ItemDataManager::Instance()->removeItemWithCheck(reply->item);
    reply->CalculateObtainItems();  // compares with what the player has before the gift
    AddItemsToBag(reply->gain_items);
    callback(reply);
  });
}

// Falls back to 10 until alliance data has arrived, so that a caller has a usable value from the
// start.
int PetManager::CmdCallsTime() const {
  return mPetRaidData && mPetRaidData->union_ ? mPetRaidData->cmdTime : 10;
}

float PetManager::CalculateBossHpStepVal(float fraction) const {
  // Rounds to whole steps. Were there 20 of them, 0.52 would give 10.4, then 10, and so 0.5; 0.01
  // would round to 0, be raised to 1 and give 0.05; 0.0005 would stay at 0.
  float step = num::round(PetRaidBossHpSteps * fraction);
  if (step <= 0 && fraction > 0.001f) step = 1;  // a living boss never shows an empty bar
  return step / PetRaidBossHpSteps;
}

}  // namespace QelPet
