/*
 * Describes the LoginMode component: its parts, its handlers and the steps of LoginStatus. The
 * method bodies consist of NOT_BUILT() alone. LoginModeEx lists the same six parts and four
 * handlers among its own, but works through a queue of tasks instead of a status enum.
 */
#include "boot/LoginMode.h"

DESCRIBE(LoginMode, Component) {
  PARTS(barLogin, loadingTip, txtVersion, candidacyServerUIs, feedbackBtn, tipsLbl);
  HANDLERS(OnClickFeedback, OnClickAnimTest, OnCompleteAttackWaitTime, OnClickVersionError);
}

void LoginMode::CheckUser() { NOT_BUILT(); }

void LoginMode::LoginOver() { NOT_BUILT(); }

void LoginMode::SelectServer() { NOT_BUILT(); }

void LoginMode::StartLogin() { NOT_BUILT(); }

void LoginMode::checkBinding() { NOT_BUILT(); }

void LoginMode::setVersion(bool /*checked*/) { NOT_BUILT(); }

void LoginMode::OnClickFeedback() { NOT_BUILT(); }

void LoginMode::OnClickAnimTest() { NOT_BUILT(); }

void LoginMode::OnCompleteAttackWaitTime(bool /*ret*/) { NOT_BUILT(); }

void LoginMode::OnClickVersionError(bool /*ret*/) { NOT_BUILT(); }

bool LoginMode::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void LoginMode::onLoadItemComplete(int /*result*/) { NOT_BUILT(); }

void LoginMode::LoadAccelerateItems(int /*result*/) { NOT_BUILT(); }

void LoginMode::onStart() { NOT_BUILT(); }

void LoginMode::onFrame() { NOT_BUILT(); }

void LoginMode::onDestroy() { NOT_BUILT(); }

void LoginMode::RunState() { NOT_BUILT(); }

void LoginMode::OnDeviceLogin(DTLoginEvent& /*evt*/) { NOT_BUILT(); }

// Each LoginGet member is directly followed by its wait member, for example LoginGetMapData by
// LoginWaitGetMapData. The wait names are not uniform: some keep the Get, as in LoginWaitGetItems,
// and others drop it, as in LoginWaitMissionData, so search for both forms.
DESCRIBE_ENUM(LoginMode::LoginStatus) {
  MEMBERS(LoginNone, LoginSelectServer, LoginInit, LoginWaitGD, LoginWaiting, LoginWaitSocket,
          LoginGetItems, LoginWaitGetItems, LoginGetUserData, LoginWaitGetUserData,
          LoginGetAccelerateItems, LoginWaitAccelerateItems, LoginGetUpwardsConfig,
          LoginWaitGetUpwardsConfig, LoginGetMapData, LoginWaitGetMapData, LoginGetMissionData,
          LoginWaitMissionData, LoginGetNewerMissionData, LoginWaitNewerMissionData,
          LoginGetSinglePlayData, LoginWaitSinglePlayData, LoginComplete, LoginError);
}
