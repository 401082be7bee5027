#include "boot/LoginModeEx.h"

#include "engine/time/Routine.h"

DESCRIBE(LoginModeEx, Component) {
  PARTS(barLogin, loadingTip, candidacyServerUIs, feedbackBtn, tipsLbl, txtVersion, btnEmail,
        uiPopEmail);
  STATICS(isReset, sIsConfLoaded);
  HANDLERS(OnTaskFinish, OnAllTasksFinish, OnSelectServer, OnSelectServerWithResume,
           OnCompleteAttackWaitTime, OnClickVersionError, OnClickFeedback, OnClickAnimTest,
           OpenPopEmail);
}

LoginModeEx* LoginModeEx::sInstance() { NOT_BUILT(); }

void LoginModeEx::SetVersion(bool /*bChecked*/) { NOT_BUILT(); }

void LoginModeEx::LoadDynamicFontPlugins() { NOT_BUILT(); }

void LoginModeEx::StartLoginFlow() { NOT_BUILT(); }

void LoginModeEx::OnTaskFinish(const std::shared_ptr<LoginTask>& /*loginTask*/) { NOT_BUILT(); }

void LoginModeEx::OnAllTasksFinish() { NOT_BUILT(); }

void LoginModeEx::OnSelectServer() { NOT_BUILT(); }

void LoginModeEx::OnSelectServerWithResume(bool /*bResume*/) { NOT_BUILT(); }

void LoginModeEx::OnCompleteAttackWaitTime(bool /*ret*/) { NOT_BUILT(); }

void LoginModeEx::OnClickVersionError(bool /*ret*/) { NOT_BUILT(); }

void LoginModeEx::OnClickFeedback() { NOT_BUILT(); }

void LoginModeEx::OpenPopEmail() { NOT_BUILT(); }

void LoginModeEx::OnClickAnimTest() { NOT_BUILT(); }

void LoginModeEx::EnterGame() { NOT_BUILT(); }

Routine LoginModeEx::CheckSelectServer() { NOT_BUILT(); }

void LoginModeEx::onWake() { NOT_BUILT(); }

void LoginModeEx::onStart() { NOT_BUILT(); }

void LoginModeEx::onFrame() { NOT_BUILT(); }

void LoginModeEx::OnDeviceLogin(DTLoginEvent& /*evt*/) { NOT_BUILT(); }

void LoginModeEx::ShowNotice(DTLoginEvent& /*evt*/) { NOT_BUILT(); }
