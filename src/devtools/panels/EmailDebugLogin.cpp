/*
 * Logs in with an e-mail address and password in two steps. A click on the e-mail button leads
 * through RequestBindingEmail, which tidies and checks the input, to AsyncBindingEmail, which
 * posts it to the account service. If that succeeds, the window closes and UpdateDeviceToken
 * passes the received uid to the backend. The e-mail button's enabled state acts as the lock
 * against a second request, so the failing paths turn it on again.
 */
#include "devtools/panels/EmailDebugLogin.h"

#include "boot/accounts/EMailManager.h"
#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Widgets.h"
#include "game/QELUtility.h"
#include "net/requests/AskBackend.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "strings/L.h"

using QUVLocalization::L;
using ZVTools::ZVGdb;

DESCRIBE(EmailDebugLogin, BaseEmail) {
  PARTS(btnClose, btnEmail, txtEmail, txtPassword);
  HANDLERS(OnButtonClick);
}

void EmailDebugLogin::onStart() {
  txtPassword->password = true;
  btnClose->click = btnEmail->click = {this, &EmailDebugLogin::OnButtonClick};
}

void EmailDebugLogin::onDestroy() {
  // The buttons may already be gone when the window is destroyed, so each is checked before its
  // handler is removed.
  if (btnClose) btnClose->click = nullptr;
  if (btnEmail) btnEmail->click = nullptr;
  // Asks first whether the proxy exists, so that closing down does not call for an instance that
  // was never made.
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->removeListener(Owner(this));
}

void EmailDebugLogin::Close() {
  BaseEmail::Close();
  node().active(false);
}

// The e-mail button is off while its request is under way.
void EmailDebugLogin::OnButtonClick(Node* button) {
  if (button == &btnClose->node()) {
    Close();
  } else if (btnEmail->enabled()) {
    btnEmail->enabled(false);
    // The window has one password field, so its text also serves as the repetition that the check
    // expects.
    RequestBindingEmail(txtEmail->text(), txtPassword->text(), txtPassword->text());
  }
}

void EmailDebugLogin::RequestBindingEmail(std::string email, std::string password,
                                          std::string password2) {
  // Goes through pointers so that the parameters themselves change, and the check and the request
  // see the same text.
  for (std::string* typed : {&email, &password, &password2})
    *typed = text::lower(text::trim(*typed));
  if (CheckEmail(email, password, password2)) {
    run(AsyncBindingEmail(email, password));
  } else {
    // OnButtonClick has turned the button off, and no request follows that could turn it on again.
    btnEmail->enabled(true);
  }
}

Routine EmailDebugLogin::AsyncBindingEmail(std::string email, std::string password) {
  const std::string address = AssetsHelper::Instance()->SvConfig()->platformCf.email_url;
  const auto web = WebRequest::post(address, *GetBaseForm(email, password));
  std::shared_ptr<EmailData> reply;
  // If IsSafe refuses the address, nothing is sent; the reply stays null and is handled below like
  // a failed transfer.
  if (IsSafe(address)) {
    web->send();
    co_await web->finished();
    if (!web->failed()) reply = QELUtility::ParseJsonObject<EmailData>(web->text());
  }
  if (reply) ZVGdb::L(fmt::format("code={},error_desc={}", reply->code, reply->error_desc));
  // Without a reply there is no code to read, so null is tested first. The service's own
  // description is added to the tip only if there is a reply.
  if (!reply || reply->code != 0) {
    Tip(L::ITEM_BindingFailed() + (reply ? "->" + reply->error_desc : ""));
    btnEmail->enabled(true);
    co_return;
  }
  Tip("邮箱登录成功！");
  Close();
  UpdateDeviceToken(reply->uid);
}

void EmailDebugLogin::UpdateDeviceToken(const std::string& uid) {
  // This second answer only chooses the tip; the window has been closed by then.
  askBackendForAnyAnswer(this, requestWith<UpdateEmailEvent>(uid), [](const auto& answered) {
    Tip(answered->CodeErr() == 0 ? "恭喜您，绑定邮箱成功！" : L::ITEM_BindingFailed());
  });
}

DESCRIBE(EmailDebugLogin::EmailData) { FIELDS(code, uid, error_desc); }
