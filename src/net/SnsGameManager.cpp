#include "net/SnsGameManager.h"

#include "engine/time/Routine.h"

DESCRIBE_ENUM(SnsGameManager_BattleType) {
  MEMBERS(NormalBattle, AppointBattle, LocalBattle, WorldWar, EmpireWar, Challenge, NewUnionBattle,
          PetBattle, PetPvp, Championship);
}

DESCRIBE(SnsGameManager::SeaWaveConf) { FIELDS(has_sea_wave); }

DESCRIBE(SnsGameManager, Component) {
  PARTS(battleType, isWorldBattle, challenge, nChallengeCfg, nPetDungeonCfg,
        changeModeCompleteDelegate, searchOpponentComplete, realBattleStart, realBattleTimeEnd,
        onSendSoldierComplete, onGemCheckComplete, isLock, popUis, NeedNews, NeedFastBattleLog,
        HasCheckedAnnounce, HasCheckedFastLog, IsLoadDataComplete, NeedUploadBattleData,
        BuildSendInterval, BattleSendInterval, BattleViewTime, BattleTime, WaitStartTime,
        BattleStartTime, BattleViewMode, isBattleRealyStart, isBattleRealyEnd, MessageID);
  CONSTANTS(SearchQueueMax);
  HANDLERS(OnErrorGameStatus, OnNoOpponentFind);
}

SnsGameManager* SnsGameManager::instance() { NOT_BUILT(); }

bool SnsGameManager::CheckEmptyNameFormat(const std::string& /*name*/) { NOT_BUILT(); }

void SnsGameManager::StartSnsGameManager() { NOT_BUILT(); }

void SnsGameManager::ChangeGameMode(GameMode /*mode*/) { NOT_BUILT(); }

void SnsGameManager::GoToBuildMode() { NOT_BUILT(); }

void SnsGameManager::GoToFriendMode() { NOT_BUILT(); }

void SnsGameManager::VisitFriend() { NOT_BUILT(); }

void SnsGameManager::GoToWonderMode(const std::string& /*muid*/) { NOT_BUILT(); }

void SnsGameManager::VisitWonder() { NOT_BUILT(); }

void SnsGameManager::ReadyForWonder(const JsonMap& /*buildData*/, GameMode /*gmode*/) {
  NOT_BUILT();
}

void SnsGameManager::BindAllSendData() { NOT_BUILT(); }

void SnsGameManager::UseGemCheck() { NOT_BUILT(); }

void SnsGameManager::NeedSaveMapData() { NOT_BUILT(); }

void SnsGameManager::SendMissionData(const Action& /*dlg*/) { NOT_BUILT(); }

void SnsGameManager::SendMissionDataOnly() { NOT_BUILT(); }

void SnsGameManager::SaveMapDataImmediate(bool /*isPlayer*/) { NOT_BUILT(); }

void SnsGameManager::QuitSave(bool /*offline*/) { NOT_BUILT(); }

void SnsGameManager::GoToBattleMode() { NOT_BUILT(); }

void SnsGameManager::AutoMatchGame(bool /*isWorldBattle*/) { NOT_BUILT(); }

void SnsGameManager::GetOpponentOrNpcRoleData() { NOT_BUILT(); }

void SnsGameManager::GetOpponentMapData() { NOT_BUILT(); }

void SnsGameManager::ReadyForBattle(const JsonMap& /*buildData*/, GameMode /*gmode*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForChallenge(const JsonMap& /*buildData*/) { NOT_BUILT(); }

void SnsGameManager::ReadyForUnionBattle(const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForChampionshipBattle(
    const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::ReadyForEWarView(const std::vector<std::shared_ptr<ObjectData>>& /*blds*/) {
  NOT_BUILT();
}

void SnsGameManager::StartRealyBattle() { NOT_BUILT(); }

float SnsGameManager::GetWaitCountDownTime() const { NOT_BUILT(); }

float SnsGameManager::GetBattleCountDownTime() const { NOT_BUILT(); }

bool SnsGameManager::CheckUnPauseBattleNeedReset() const { NOT_BUILT(); }

void SnsGameManager::SaveBattleMap() { NOT_BUILT(); }

void SnsGameManager::SaveBattleDataImmediate() { NOT_BUILT(); }

void SnsGameManager::SearchNextOpponet() { NOT_BUILT(); }

void SnsGameManager::EndBattle(int /*star*/, int /*overallDamageRatio*/) { NOT_BUILT(); }

void SnsGameManager::EndBattle() { NOT_BUILT(); }

void SnsGameManager::GetBattleLog(const std::string& /*battleID*/) { NOT_BUILT(); }

void SnsGameManager::StartReplay() { NOT_BUILT(); }

void SnsGameManager::AttackPlayerWithID(const std::string& /*uid*/, const std::string& /*battleID*/,
                                        bool /*isWorldBattle*/) {
  NOT_BUILT();
}

void SnsGameManager::OnErrorGameStatus(bool /*ret*/) { NOT_BUILT(); }

void SnsGameManager::OnNoOpponentFind(bool /*ret*/) { NOT_BUILT(); }

void SnsGameManager::SendBattleDatas() { NOT_BUILT(); }

void SnsGameManager::GetNewsByLang() { NOT_BUILT(); }

void SnsGameManager::GetFastBattleLogs() { NOT_BUILT(); }

void SnsGameManager::GetBattleIds() { NOT_BUILT(); }

void SnsGameManager::GetBattleResult(const std::vector<std::string>& /*battleIDList*/) {
  NOT_BUILT();
}

void SnsGameManager::GetAllMails() { NOT_BUILT(); }

void SnsGameManager::UpdateAllMails() { NOT_BUILT(); }

void SnsGameManager::GetAllItems() { NOT_BUILT(); }

void SnsGameManager::GetNextAwardTime() { NOT_BUILT(); }

void SnsGameManager::NeedUpdateAwardTime() { NOT_BUILT(); }

void SnsGameManager::GetPlayerMapData() { NOT_BUILT(); }

void SnsGameManager::GetPlayerRoleData() { NOT_BUILT(); }

void SnsGameManager::GetOpppnentRoleData() { NOT_BUILT(); }

void SnsGameManager::GetGemData() { NOT_BUILT(); }

void SnsGameManager::GetArchDailyAward() { NOT_BUILT(); }

void SnsGameManager::GetDailyIronAward(const Delegate<void(int iron)>& /*delegateFuc*/) {
  NOT_BUILT();
}

void SnsGameManager::CheckWorldBattleReward(const Delegate<void(bool taken)>& /*delegateFuc*/) {
  NOT_BUILT();
}

void SnsGameManager::GetCurrentUnionStatus() { NOT_BUILT(); }

void SnsGameManager::SendRedPacketRequest(
    const SendUnionRedPacketEvent_RedPacketSendData& /*data*/) {
  NOT_BUILT();
}

void SnsGameManager::SendPersonalRedPacket(
    const SendUnionRedPacketEvent_RedPacketSendData& /*data*/) {
  NOT_BUILT();
}

void SnsGameManager::SendGetUnionRedPacketState(const std::string& /*redpack_id*/) { NOT_BUILT(); }

void SnsGameManager::SendGetUnionRedPacket(const std::string& /*redpack_id*/) { NOT_BUILT(); }

void SnsGameManager::SendSoldier(const std::string& /*targetID*/, int /*soldierID*/,
                                 const std::string& /*messageID*/) {
  NOT_BUILT();
}

bool SnsGameManager::OnClickInputNameOK(const std::string& /*input*/) { NOT_BUILT(); }

void SnsGameManager::SendNewNickName(const std::string& /*nname*/) { NOT_BUILT(); }

void SnsGameManager::FinishCheckNickName() { NOT_BUILT(); }

void SnsGameManager::SendExchangeResEvent(int /*type*/, int /*num*/,
                                          const ExchangeResDlg& /*dlg*/) {
  NOT_BUILT();
}

void SnsGameManager::SendNativePayNotify() { NOT_BUILT(); }

void SnsGameManager::SyncRes(const ServerResData& /*res*/) { NOT_BUILT(); }

void SnsGameManager::SyncItems(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

void SnsGameManager::SyncBuildData(const std::vector<std::shared_ptr<ObjectData>>& /*builds*/) {
  NOT_BUILT();
}

void SnsGameManager::SyncHeros(const std::vector<std::shared_ptr<HeroData>>& /*heros*/) {
  NOT_BUILT();
}

void SnsGameManager::SyncAcc(const std::shared_ptr<Conf::AccelerateData>& /*collector*/,
                             const std::shared_ptr<Conf::AccelerateData>& /*training*/) {
  NOT_BUILT();
}

std::vector<std::string> SnsGameManager::AppleShopIds() const { NOT_BUILT(); }

void SnsGameManager::onWake() { NOT_BUILT(); }

void SnsGameManager::onStart() { NOT_BUILT(); }

void SnsGameManager::onDestroy() { NOT_BUILT(); }

void SnsGameManager::onFrame() { NOT_BUILT(); }

bool SnsGameManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SnsGameManager::OnMissionReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SnsGameManager::OnCheckNameReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SnsGameManager::OnExchangeResReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SnsGameManager::OnNativePayReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SnsGameManager::UpdateBattleTime() { NOT_BUILT(); }

Routine SnsGameManager::SearchAgain(bool /*isWorldBattle*/) { NOT_BUILT(); }

DESCRIBE_ENUM(SnsGameManager::PopSk) { MEMBERS(News, FastLog, Arch); }
