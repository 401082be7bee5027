/*
 * Describes the SnsGlobal component and defines its accessor, its server, battle and replay
 * clocks, its notification methods and most of its lifecycle callbacks. Login channels, requests
 * and session handling are in sibling source files. The method bodies are NOT_BUILT() alone.
 */
#include "net/SnsGlobal.h"

#include "engine/time/Routine.h"

DESCRIBE(SnsGlobal, Component) {
  // isWorldBattle is also listed among SnsGameManager's parts. They are two separate members, so
  // setting one doesn't change the other.
  PARTS(dialogUI, popupTips, GlobalCover, btnSdkLoginRetry, btnBaiduLogin, btnLoginGP3, DebugPanel,
        buyResUpEmpireUI, activityInfoUI, InvitationCodeUi, popupAchievement, levelupAnimation,
        ChoosePayUi, feedBack, EditMode, txtTemplateName, isEditMode, HasChangedUT,
        isYiJieNeedBindEmail, SnsLoginSuccess, isWorldBattle, GUID91, orderId, mTreasure);
  // Statics belong to the class and not to an instance, so they outlive any single SnsGlobal
  // object.
  STATICS(isInResetMode, isLockReset, hasGetCachedConfigs, isQh360SwitchAccount,
          isPPSSwitchAccount);
  // The handlers are defined in three files: OnSetSnsSendTime here, the login and Yijie ones in
  // SnsGlobal_Channels.cpp, and OnQuitEscape in SnsGlobal_Session.cpp.
  HANDLERS(OnSetSnsSendTime, OnSdkLoginRetryClick, OnBaiduLoginClick, OnYijieInitSuccess,
           OnQuitEscape);
}

SnsGlobal* SnsGlobal::instance() { NOT_BUILT(); }

void SnsGlobal::SetServerTime(double /*time*/) { NOT_BUILT(); }

double SnsGlobal::GetServerTime() const { NOT_BUILT(); }

int SnsGlobal::GetIntServerTime() const { NOT_BUILT(); }

int SnsGlobal::GetIntServerTimeEx(bool /*isReplay*/) const { NOT_BUILT(); }

void SnsGlobal::GetLoginServerTime() { NOT_BUILT(); }

// Unlike SetServerTime, neither this nor SetReplayTime takes a time, so a caller can't choose the
// value.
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

void SnsGlobal::SendAllNotification() { NOT_BUILT(); }

void SnsGlobal::SendNotification(int /*seconds*/, const std::string& /*alertBody*/) { NOT_BUILT(); }

void SnsGlobal::ClearAllNotification() { NOT_BUILT(); }

void SnsGlobal::onWake() { NOT_BUILT(); }

void SnsGlobal::onStart() { NOT_BUILT(); }

void SnsGlobal::onDestroy() { NOT_BUILT(); }

void SnsGlobal::onPause(bool /*paused*/) { NOT_BUILT(); }
