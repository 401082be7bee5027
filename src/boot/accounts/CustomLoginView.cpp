#include "boot/accounts/CustomLoginView.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/store/Codecs.h"
#include "engine/store/SecretStore.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Widgets.h"
#include "game/QELUtility.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"

namespace ZVTools {

DESCRIBE(CustomLoginView, BaseEmail) {
  PARTS(rootView, txtEmail, txtPassword);
  HANDLERS(OnCloseClick, OnLoginClick);
}

Ref<CustomLoginView> CustomLoginView::Instance() { return *live<CustomLoginView>; }

void CustomLoginView::onWake() {
  *live<CustomLoginView> = this;
  rootView->active(false);
  node().survivesScenes = true;
  txtPassword->password = true;
}

void CustomLoginView::onDestroy() { *live<CustomLoginView> = nullptr; }

void CustomLoginView::Open() {
  rootView->active(true);
  LoadSettings();
}

void CustomLoginView::Close() { rootView->active(false); }

void CustomLoginView::OnCloseClick() { Close(); }

void CustomLoginView::OnLoginClick() { run(Login()); }

Routine CustomLoginView::Login() {
  const std::string email = txtEmail->text(), password = txtPassword->text();
  const std::string address = AssetsHelper::Instance()->SvConfig()->platformCf.social_url;
  if (email.empty() || password.empty() || !IsSafe(address)) co_return;
  const auto web = WebRequest::post(address, *GetBaseForm(email, password));
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  const auto data = web->failed() ? nullptr : QELUtility::ParseJsonObject<RecvData>(web->text());
  if (!data || (data->code == 0 && data->device_id.empty())) co_return;
  if (data->code != 0) {
    Tip(data->error_desc);
    co_return;
  }
  SnsGlobal::instance()->Get91PassPort(data->device_id);
  SaveUserSettings(email, password);
  Close();
}

void CustomLoginView::SaveUserSettings(const std::string& email, const std::string& password) {
  JsonMap login;
  login["email"] = email;
  login["password"] = password;
  SecretStore::write(cUserKey, ZVSnsProxy::jsonEncode(std::make_shared<JsonMap>(login)));
}

// Older clients kept the login readable in the settings: it moves to the protected place.
static std::string TakeOldLogin(const char* key) {
  const std::string kept = Settings::text(key);
  if (kept.empty()) return "";
  std::string login;
  guarded("reading a remembered login",
          [&] { login = ZVSnsProxy::DecompressBytes(codec::fromBase64(kept)); });
  if (login.empty() || SecretStore::write(key, login)) {
    Settings::remove(key);
    Settings::save();
  }
  return login;
}

void CustomLoginView::LoadSettings() {
  std::string remembered = SecretStore::read(cUserKey);
  if (remembered.empty()) remembered = TakeOldLogin(cUserKey);
  const JsonValue login = remembered.empty() ? JsonValue() : ZVSnsProxy::jsonDecode(remembered);
  if (!login.map()) return;
  const auto show = [&](TextInput& input, const char* key) {
    const JsonValue* const value = login.map()->find(key);
    if (value && !value->isNone()) input.text(value->text());
  };
  show(*txtEmail, "email");
  show(*txtPassword, "password");
}

DESCRIBE(CustomLoginView::RecvData) { FIELDS(code, device_id, error_desc); }

}  // namespace ZVTools
