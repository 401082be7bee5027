#include "boot/accounts/BaseEmail.h"

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "engine/lang/Regex.h"
#include "engine/store/Codecs.h"
#include "engine/store/Settings.h"
#include "engine/web/Browser.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "strings/L.h"
#include "ui/dialogs/PopupTips.h"

using QUVLocalization::L;

DESCRIBE(BaseEmail, Component) {}

// A login tells an empty address when the city no longer belongs to an account.
bool BaseEmail::IsEnroll() { return !EnrollEmail().empty(); }

std::string BaseEmail::EnrollEmail() { return Settings::text(EnrollKey); }

void BaseEmail::Tip(const std::string& text) {
  if (const auto global = SnsGlobal::instance()) showTip(text);
}

void BaseEmail::Tip(const std::string& text, Color color) {
  if (const auto global = SnsGlobal::instance()) global->popupTips->PushTip(text, color);
}

bool BaseEmail::CheckEmail(const std::string& email, const std::string& password,
                           const std::string& password2) {
  const auto text = [](const char* key) { return Conf::LangMappingKeys::GetStringEx(key); };
  std::string wrong;
  if (email.find(' ') != std::string::npos) {
    wrong = text("IET_EMailWithEmptyChars");
  } else if (password.find(' ') != std::string::npos) {
    wrong = text("IET_PasswordWithEmptyChars");
  } else if (password != password2) {
    wrong = L::ITEM_DifferentPassword();
  } else if (email.empty() || password.empty()) {
    wrong = L::ITEM_EmailOrPasswordIsEmpty();
  } else if (IsValidEmail(email)) {
    return true;
  } else {
    wrong = L::ITEM_InvalidEmail();
  }
  Tip(wrong);
  return false;
}

bool BaseEmail::IsValidEmail(const std::string& text) const {
  return matches(text, EPattern) || matches(text, PhonePattern);
}

std::shared_ptr<Form> BaseEmail::GetBaseForm(const std::string& email,
                                             const std::string& password) const {
  const auto form = std::make_shared<Form>();
  form->add("platform", AssetsHelper::Instance()->SvConfig()->platformCf.platform_code)
      .add("email", email)
      .add("password", getMd5Hash(email + password))
      .add("device_id", ZVTools::LocalStorageUtility::Instance()->InstalledDeviceID())
      .add("site_id", ServerConfig::IntSiteID());
  return form;
}

std::string BaseEmail::getMd5Hash(const std::string& text) { return codec::md5Text(text); }

bool BaseEmail::IsSafe(const std::string& address) {
  if (Browser::isSafeAddress(address)) return true;
  Log::error("\"{}\" takes no logins: use an https address", address);
  return false;
}
