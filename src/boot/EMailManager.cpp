/*
 * Describes two components, EMailManager and UIUserData, and two sns events, UpdateDTEvent and
 * UpdateEmailEvent. The method bodies consist of NOT_BUILT() alone, so the content lies in the
 * lists of parts, handlers, fields and constants. These names have to match the members of the
 * types, since each list refers to them directly.
 */
#include "boot/EMailManager.h"

#include "engine/time/Routine.h"

// txtEmail, txtPassword and txtPassword2 correspond to the three strings that CheckEmailEx() and
// both Request methods of EMailManager take.
DESCRIBE(UIUserData, Component) {
  PARTS(txtEmail, txtPassword, txtPassword2, btnClose, btnCancel, btnConfirm, txtInfo);
  HANDLERS(OnOpen, OnClose);
}

void UIUserData::OnOpen() { NOT_BUILT(); }

void UIUserData::OnClose() { NOT_BUILT(); }

void UIUserData::refreshInfo() { NOT_BUILT(); }

void UIUserData::onStart() { NOT_BUILT(); }

void UIUserData::onDestroy() { NOT_BUILT(); }

void UIUserData::OnClick(Node* /*sender*/) { NOT_BUILT(); }

DESCRIBE(EMailManager, BaseEmail) {
  PARTS(uiBinding, uiEnroll);
  // The four handlers share the signature void(bool), the same shape as the callback that
  // LoginModeEx passes to dialogUI->InitSimple().
  HANDLERS(OnClickCreateNewGame, OnClickUseNewSnsIDGame, OnClickUseNewSnsIDGameNotBind,
           OnClickLostData);
}

Ref<EMailManager> EMailManager::instance() { NOT_BUILT(); }

void EMailManager::Open() { NOT_BUILT(); }

void EMailManager::Close() { NOT_BUILT(); }

void EMailManager::RequestBindingEmail(const std::string& /*email*/,
                                       const std::string& /*password*/,
                                       const std::string& /*password2*/) {
  NOT_BUILT();
}

void EMailManager::RequestEnrollEmail(const std::string& /*email*/, const std::string& /*password*/,
                                      const std::string& /*password2*/) {
  NOT_BUILT();
}

bool EMailManager::CheckEmailEx(const std::string& /*email*/, const std::string& /*password*/,
                                const std::string& /*password2*/) {
  NOT_BUILT();
}

bool EMailManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void EMailManager::onBindingComplete() { NOT_BUILT(); }

void EMailManager::RebindDeviceID() { NOT_BUILT(); }

void EMailManager::onOpenBinding() { NOT_BUILT(); }

void EMailManager::onOpenEnroll() { NOT_BUILT(); }

void EMailManager::detachEvents() { NOT_BUILT(); }

void EMailManager::OnClickCreateNewGame(bool /*ret*/) { NOT_BUILT(); }

void EMailManager::OnClickUseNewSnsIDGame(bool /*ret*/) { NOT_BUILT(); }

void EMailManager::OnClickUseNewSnsIDGameNotBind(bool /*ret*/) { NOT_BUILT(); }

void EMailManager::OnClickLostData(bool /*ret*/) { NOT_BUILT(); }

void EMailManager::onWake() { NOT_BUILT(); }

void EMailManager::onStart() { NOT_BUILT(); }

void EMailManager::onFrame() { NOT_BUILT(); }

void EMailManager::onDestroy() { NOT_BUILT(); }

// The strings are taken by value because a routine can go on after its caller has returned;
// references to the caller's strings could then dangle.
Routine EMailManager::PostAccount(std::string /*email*/, std::string /*password*/,
                                  bool /*enroll*/) {
  NOT_BUILT();
}

void EMailManager::loginSocial(const EmailData& /*data*/) { NOT_BUILT(); }

// Has code and error_desc in common with CustomLoginView::RecvData, with a uid in place of the
// device_id.
DESCRIBE(EMailManager::EmailData) { FIELDS(code, uid, error_desc); }

DESCRIBE(UpdateDTEvent, ZVSnsEvent) {
  FIELDS(uid, device_token_id);
  CONSTANTS(api_name);
}

void UpdateDTEvent::setData(const std::string& /*targetUID*/) { NOT_BUILT(); }

// Lists the same two fields as UpdateDTEvent; the two remain separate types, each with an api_name
// of its own.
DESCRIBE(UpdateEmailEvent, ZVSnsEvent) {
  FIELDS(uid, device_token_id);
  CONSTANTS(api_name);
}

void UpdateEmailEvent::setData(const std::string& /*targetSnsId*/) { NOT_BUILT(); }
