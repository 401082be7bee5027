#include "devtools/panels/EmailDebugLogin.h"

#include "engine/time/Routine.h"

DESCRIBE(EmailDebugLogin, BaseEmail) {
  PARTS(btnClose, btnEmail, txtEmail, txtPassword);
  HANDLERS(OnButtonClick);
}

void EmailDebugLogin::onStart() { NOT_BUILT(); }

void EmailDebugLogin::onDestroy() { NOT_BUILT(); }

void EmailDebugLogin::Close() { NOT_BUILT(); }

void EmailDebugLogin::OnButtonClick(Node* /*button*/) { NOT_BUILT(); }

void EmailDebugLogin::RequestBindingEmail(std::string /*email*/, std::string /*password*/,
                                          std::string /*password2*/) {
  NOT_BUILT();
}

bool EmailDebugLogin::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

Routine EmailDebugLogin::AsyncBindingEmail(std::string /*email*/, std::string /*password*/) {
  NOT_BUILT();
}

void EmailDebugLogin::UpdateDeviceToken(const std::string& /*uid*/) { NOT_BUILT(); }

DESCRIBE(EmailDebugLogin::EmailData) { FIELDS(code, uid, error_desc); }
