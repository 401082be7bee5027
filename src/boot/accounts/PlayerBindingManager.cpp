#include "boot/accounts/PlayerBindingManager.h"

#include "boot/accounts/UIBindingData.h"
#include "core/logs/ZVGdb.h"
#include "engine/lang/Regex.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"

using Conf::LangMappingKeys;
using ZVTools::ZVGdb;

DESCRIBE(PlayerBindingManager, Component) { PARTS(uiLogin, uiRegister, uiEmail); }

Ref<PlayerBindingManager> PlayerBindingManager::instance() {
  if (!*live<PlayerBindingManager>) {
    ZVGdb::L("PlayerBindingManager is singleton, please add the script to a gameobject.");
  }
  return *live<PlayerBindingManager>;
}

void PlayerBindingManager::onWake() {
  if (*live<PlayerBindingManager>) {
    ZVGdb::L("PlayerBindingManager is exit, Destory the new one");
    IsDestroied = true;
    node().destroy();
    return;
  }
  *live<PlayerBindingManager> = this;
}

void PlayerBindingManager::onStart() {
  if (!IsDestroied) Close();
}

void PlayerBindingManager::OpenLogin() {
  onOpenLogin();
  uiLogin->evtOnCancel = {this, &PlayerBindingManager::onOpenRegister};
  uiLogin->evtOnPlayerBinding = {this, &PlayerBindingManager::requestLogin};
  uiRegister->evtOnCancel = {this, &PlayerBindingManager::onOpenLogin};
  uiRegister->evtOnPlayerBinding = {this, &PlayerBindingManager::requestRegister};
}

void PlayerBindingManager::CloseLogin() {
  Close();
  uiLogin->evtOnCancel = uiRegister->evtOnCancel = nullptr;
  uiLogin->evtOnPlayerBinding = nullptr;
  uiRegister->evtOnPlayerBinding = nullptr;
  bindingOver = nullptr;
  player().PASSWORD("");
}

void PlayerBindingManager::OpenEmail() {
  onOpenEmail();
  uiEmail->evtOnCancel = {this, &PlayerBindingManager::CloseEmail};
  uiEmail->evtOnPlayerBinding = {this, &PlayerBindingManager::requestEmail};
}

void PlayerBindingManager::CloseEmail() {
  Close();
  uiEmail->evtOnCancel = nullptr;
  uiEmail->evtOnPlayerBinding = nullptr;
  bindingOver = nullptr;
}

void PlayerBindingManager::Close() {
  uiLogin->OnClose();
  uiRegister->OnClose();
  uiEmail->OnClose();
}

void PlayerBindingManager::onOpenLogin() {
  Close();
  uiLogin->OnOpen();
}

void PlayerBindingManager::onOpenRegister() {
  Close();
  uiRegister->OnOpen();
}

void PlayerBindingManager::onOpenEmail() { uiEmail->OnOpen(); }

bool PlayerBindingManager::IsValidUser(const std::string& text) const {
  return matches(text, UPattern);
}

bool PlayerBindingManager::IsValidEmailOrPhone(const std::string& text) const {
  return matches(text, EPattern) || matches(text, PhonePattern);
}

// Its buttons are off until the answer comes, or none will come.
template <class Panel, class Request>
static void askFrom(const Ref<Panel>& panel, const std::shared_ptr<Request>& request,
                    const std::function<void(Request& answered)>& read) {
  panel->btnDisalble();
  request->WhenRefused({panel.get(), &Panel::btnEnable});
  askBackendForAnyAnswer(panel.get(), request, [panel, read](const auto& answered) {
    panel->btnEnable();
    answered->getData();
    read(*answered);
  });
}

void PlayerBindingManager::requestLogin(const std::string& user, const std::string& password) {
  if (!IsValidUser(user)) return BaseEmail::Tip(LangMappingKeys::IET_ACCOUNT_ERROR());
  if (password.empty()) return BaseEmail::Tip(LangMappingKeys::IET_PASS_WORD_EMPTY());
  askFrom<UILgoinData, PlayerLoginEvent>(
      uiLogin, requestWith<PlayerLoginEvent>(user, password), [this](const auto& login) {
        if (!login.loginSucceed()) {
          uiLogin->cleanPassWord();
          return BaseEmail::Tip(LangMappingKeys::IET_LOGIN_FAILD());
        }
        if (const Action over = bindingOver) over();
        CloseLogin();
      });
}

void PlayerBindingManager::requestRegister(const std::string& user, const std::string& password,
                                           const std::string& password2) {
  if (password != password2) return BaseEmail::Tip(LangMappingKeys::IET_PASS_WORD_DIFFERENT());
  if (!IsValidUser(user)) return BaseEmail::Tip(LangMappingKeys::IET_ACCOUNT_ERROR());
  if (password.empty()) return BaseEmail::Tip(LangMappingKeys::IET_PASS_WORD_EMPTY());
  askFrom<UIRegisterData, PlayerRegisterEvent>(
      uiRegister, requestWith<PlayerRegisterEvent>(user, password), [this](const auto& answered) {
        const bool done = answered.registerSucceed();
        done ? onOpenLogin() : uiRegister->cleanInfo();
        BaseEmail::Tip(done ? LangMappingKeys::IET_REGISTER_SUCCESS()
                            : LangMappingKeys::IET_REGISTER_FAILD());
      });
}

void PlayerBindingManager::requestEmail(const std::string& email, const std::string& email2) {
  if (email != email2) return BaseEmail::Tip(LangMappingKeys::IET_EMAIL_DIFFERENT());
  if (!IsValidEmailOrPhone(email)) return BaseEmail::Tip(LangMappingKeys::IET_EMAIL_ERROR());
  askFrom<UIEmailData, PlayerEmailEvent>(uiEmail, requestWith<PlayerEmailEvent>(email),
                                         [this](const auto& answered) {
                                           if (!answered.emailSucceed()) {
                                             return uiEmail->cleanText();
                                           }
                                           if (const Action over = bindingOver) over();
                                           CloseEmail();
                                         });
}

// A text of a reply; what is missing reads as empty.
static std::string TextOf(const std::shared_ptr<JsonMap>& reply, const char* key) {
  const JsonValue* const value = reply ? reply->find(key) : nullptr;
  return value ? ZVSnsEvent::jsEmptyToString(*value) : "";
}

DESCRIBE(PlayerRegisterEvent, ZVSnsEvent) {
  FIELDS(UserName, Password, Code);
  CONSTANTS(api_name);
}

void PlayerRegisterEvent::setData(const std::string& user, const std::string& password) {
  const PlayerData& player = ::player();
  UserName = user;
  Password = password;
  addJsonData("username", user);
  addJsonData("password", password);
  addJsonData("site_id", player.SITE_ID);
  addJsonData("device_id", player.DT_ID);
}

void PlayerRegisterEvent::getData() {
  const std::string user = std::exchange(UserName, ""), password = std::exchange(Password, "");
  Code = CodeErr();
  if (Code != 0) return;
  PlayerData& player = ::player();
  player.USER_NAME = user;
  player.PASSWORD(password);
}

DESCRIBE(PlayerLoginEvent, ZVSnsEvent) {
  FIELDS(Code, UserName, Password);
  CONSTANTS(api_name);
}

void PlayerLoginEvent::setData(const std::string& user, const std::string& password) {
  UserName = user;
  Password = password;
  addJsonData("username", user);
  addJsonData("password", password);
  addJsonData("site_id", player().SITE_ID);
}

void PlayerLoginEvent::getData() {
  const std::string user = std::exchange(UserName, ""), password = std::exchange(Password, "");
  const std::string device = TextOf(Data(), "device_id");
  Code = CodeErr() == 0 && device.empty() ? -1 : CodeErr();  // nobody's city would be a new one
  if (Code != 0) return;
  PlayerData& player = ::player();
  player.DT_ID = device;
  player.B_Email = TextOf(Data(), "Email_url");
  player.USER_NAME = user;
  player.PASSWORD(password);
}

DESCRIBE(PlayerEmailEvent, ZVSnsEvent) {
  FIELDS(Code, email);
  CONSTANTS(api_name);
}

void PlayerEmailEvent::setData(const std::string& address) {
  email = address;
  addJsonData("Email_url", address);
  addJsonData("device_id", player().DT_ID);
}

void PlayerEmailEvent::getData() {
  const std::string address = std::exchange(email, "");
  Code = CodeErr();
  if (Code == 0) player().B_Email = address;
}

DESCRIBE(CheckBindingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void CheckBindingEvent::setData() {
  const PlayerData& player = ::player();
  addJsonData("site_id", player.SITE_ID);
  addJsonData("device_id", player.DT_ID);
}

void CheckBindingEvent::getData() {
  if (CodeErr() != 0) return;
  PlayerData& player = ::player();
  player.USER_NAME = TextOf(Data(), "username");
  player.PASSWORD(BaseEmail::getMd5Hash(TextOf(Data(), "password")));
}
