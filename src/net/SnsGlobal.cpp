#include "net/SnsGlobal.h"

#include "engine/time/Routine.h"

DESCRIBE(SnsGlobal, Component) {
  PARTS(dialogUI, popupTips, GlobalCover, btnSdkLoginRetry, btnBaiduLogin, btnLoginGP3, DebugPanel,
        buyResUpEmpireUI, activityInfoUI, InvitationCodeUi, popupAchievement, levelupAnimation,
        ChoosePayUi, feedBack, EditMode, txtTemplateName, isEditMode, HasChangedUT,
        isYiJieNeedBindEmail, SnsLoginSuccess, isWorldBattle, GUID91, orderId, mTreasure);
  STATICS(isInResetMode, isLockReset, hasGetCachedConfigs, isQh360SwitchAccount,
          isPPSSwitchAccount);
  HANDLERS(OnSetSnsSendTime, OnSdkLoginRetryClick, OnBaiduLoginClick, OnYijieInitSuccess,
           OnQuitEscape);
}

SnsGlobal* SnsGlobal::instance() { NOT_BUILT(); }

void SnsGlobal::SetServerTime(double /*time*/) { NOT_BUILT(); }

double SnsGlobal::GetServerTime() const { NOT_BUILT(); }

int SnsGlobal::GetIntServerTime() const { NOT_BUILT(); }

int SnsGlobal::GetIntServerTimeEx(bool /*isReplay*/) const { NOT_BUILT(); }

void SnsGlobal::GetLoginServerTime() { NOT_BUILT(); }

void SnsGlobal::SetBattleTime() { NOT_BUILT(); }

double SnsGlobal::GetBattleTime() const { NOT_BUILT(); }

void SnsGlobal::SetReplayTime() { NOT_BUILT(); }

double SnsGlobal::GetReplayTime() const { NOT_BUILT(); }

std::string SnsGlobal::GetHardID() { NOT_BUILT(); }

void SnsGlobal::SetGlobalWaitCover(bool /*enabled*/) { NOT_BUILT(); }

void SnsGlobal::SetSnsDataMessage() { NOT_BUILT(); }

void SnsGlobal::ClearSnsDataMessage() { NOT_BUILT(); }

void SnsGlobal::OnServerDataMessageReceived(int /*code*/, const std::string& /*msg*/) {
  NOT_BUILT();
}

void SnsGlobal::OnSetSnsSendTime(const std::shared_ptr<JsonMap>& /*dt*/) { NOT_BUILT(); }

void SnsGlobal::SetPlatformButtons() { NOT_BUILT(); }

void SnsGlobal::SetSdkLoginRetryButton(bool /*bShow*/) { NOT_BUILT(); }

void SnsGlobal::setLoginBtnEnable(bool /*b*/) { NOT_BUILT(); }

void SnsGlobal::OnSdkLoginRetryClick() { NOT_BUILT(); }

void SnsGlobal::OnBaiduLoginClick() { NOT_BUILT(); }

void SnsGlobal::OnYijieInitSuccess() { NOT_BUILT(); }

void SnsGlobal::Set91Login() { NOT_BUILT(); }

void SnsGlobal::InitUcSdkLogin() { NOT_BUILT(); }

void SnsGlobal::InitJPushSdk() { NOT_BUILT(); }

void SnsGlobal::LoginGP3() { NOT_BUILT(); }

void SnsGlobal::CancelLogin(const std::string& /*info*/) { NOT_BUILT(); }

void SnsGlobal::Get91PassPort(std::string /*info*/) { NOT_BUILT(); }

void SnsGlobal::SendAllNotification() { NOT_BUILT(); }

void SnsGlobal::SendNotification(int /*seconds*/, const std::string& /*alertBody*/) { NOT_BUILT(); }

void SnsGlobal::ClearAllNotification() { NOT_BUILT(); }

bool SnsGlobal::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*obj*/) { NOT_BUILT(); }

void SnsGlobal::MessageNeedReset(int /*code*/, int /*errCode*/, const std::string& /*msgStr*/) {
  NOT_BUILT();
}

std::string SnsGlobal::GetErrorMessage(int /*code*/, int /*errCode*/) const { NOT_BUILT(); }

void SnsGlobal::PopupUnkowError(int /*code*/) { NOT_BUILT(); }

void SnsGlobal::SendNetErrorLog(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SnsGlobal::SendOfflineMessage() { NOT_BUILT(); }

void SnsGlobal::GameReset(bool /*ret*/) { NOT_BUILT(); }

void SnsGlobal::ReinitPlayerData() { NOT_BUILT(); }

void SnsGlobal::GameQuit(bool /*isQuit*/) { NOT_BUILT(); }

void SnsGlobal::QuitWarning() { NOT_BUILT(); }

void SnsGlobal::OnQuitEscape(bool /*ret*/) { NOT_BUILT(); }

void SnsGlobal::AntiAddiction(const std::string& /*msg*/) { NOT_BUILT(); }

void SnsGlobal::CreateRequestSocket() { NOT_BUILT(); }

void SnsGlobal::CloseSocket() { NOT_BUILT(); }

void SnsGlobal::JoinChatGuild() { NOT_BUILT(); }

void SnsGlobal::SendWorldChat() { NOT_BUILT(); }

void SnsGlobal::LogLevelUp(int /*oldLevel*/, int /*newLevel*/) { NOT_BUILT(); }

void SnsGlobal::RequestArmy(int /*current*/, int /*max*/) { NOT_BUILT(); }

void SnsGlobal::UpdateSoldierVal(int /*curVol*/, int /*totalVol*/) { NOT_BUILT(); }

void SnsGlobal::BuildingDeal(int /*buildingId*/, int /*level*/, int /*resourceType*/,
                             int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::SoldierDeal(int /*soldierId*/, int /*level*/, int /*resourceType*/,
                            int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::ResearchDeal(int /*researchId*/, int /*level*/, int /*resourceType*/,
                             int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::BattleLoot(int /*curGold*/, int /*curFood*/) { NOT_BUILT(); }

void SnsGlobal::ShopGot(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }

void SnsGlobal::NoviceTaskGot(int /*achiId*/, int /*resourceType*/, int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::FindOpponentCost(int /*townLevel*/, int /*costGold*/) { NOT_BUILT(); }

void SnsGlobal::DailyLoginReward(int /*day*/, int /*gold*/, int /*food*/) { NOT_BUILT(); }

void SnsGlobal::ResourceCollect(int /*buildingId*/, int /*level*/, int /*resourceType*/,
                                int /*resourceNum*/) {
  NOT_BUILT();
}

void SnsGlobal::RewardInMailGot(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }

void SnsGlobal::CreateEmpireCost(int /*resourceType*/, int /*resourceNum*/) { NOT_BUILT(); }

void SnsGlobal::SetPlayerOfflineStatus() { NOT_BUILT(); }

void SnsGlobal::SetOpponentBattleEndStatus() { NOT_BUILT(); }

void SnsGlobal::SetOpponentShield(int /*time*/) { NOT_BUILT(); }

void SnsGlobal::SetPlayerShield(int /*time*/) { NOT_BUILT(); }

void SnsGlobal::ClearPlayerShield() { NOT_BUILT(); }

void SnsGlobal::SetOpponentRoleVar() { NOT_BUILT(); }

void SnsGlobal::UpdataMissionStatus() { NOT_BUILT(); }

void SnsGlobal::UpdataNewerMissionStatus() { NOT_BUILT(); }

void SnsGlobal::UpdateItemStatus() { NOT_BUILT(); }

void SnsGlobal::InitFeedBack() { NOT_BUILT(); }

void SnsGlobal::GetReports() { NOT_BUILT(); }

void SnsGlobal::SendReport(int /*type*/, const std::string& /*feedback*/,
                           const std::string& /*deviceID*/, const std::string& /*nickName*/) {
  NOT_BUILT();
}

int SnsGlobal::GetUnreadReportNum() const { NOT_BUILT(); }

bool SnsGlobal::ContainsBanString(const std::string& /*input*/) const { NOT_BUILT(); }

std::string SnsGlobal::CheckBanString(const std::string& /*input*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalBuildFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalBattleResultFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalBattleLogFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

JsonMap SnsGlobal::ToLocalPlayerRankFormat(const JsonMap& /*serverFormat*/) const { NOT_BUILT(); }

bool SnsGlobal::CheckSnsRetData(const JsonMap& /*hs*/) { NOT_BUILT(); }

void SnsGlobal::onWake() { NOT_BUILT(); }

void SnsGlobal::onStart() { NOT_BUILT(); }

void SnsGlobal::onDestroy() { NOT_BUILT(); }

void SnsGlobal::onFrame() { NOT_BUILT(); }

void SnsGlobal::onPause(bool /*paused*/) { NOT_BUILT(); }

void SnsGlobal::onQuit() { NOT_BUILT(); }

void SnsGlobal::AutoLoginYouXiBi(QuvSP::YijieAdapter* /*proxy*/) { NOT_BUILT(); }

Routine SnsGlobal::reset(float /*time*/) { NOT_BUILT(); }
