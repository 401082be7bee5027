// Accounts with a user name and a password, to which an e-mail address or mobile number can be
// bound. Names and passwords are kept in memory only.
#pragma once

#include "boot/accounts/BaseEmail.h"
#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

class UIEmailData;
class UILgoinData;
class UIRegisterData;

class PlayerBindingManager : public Component {
 public:
  static constexpr const char* UPattern = R"(^[a-zA-Z][\w\.\@\-]{3,20}$)";
  static constexpr const char* PhonePattern = R"(^[1]+[3,5,8]+\d{9})";
  static constexpr const char* EPattern = BaseEmail::EPattern;

  static Ref<PlayerBindingManager> instance();

  Action bindingOver;  // a login or binding has succeeded
  Ref<UILgoinData> uiLogin;
  Ref<UIRegisterData> uiRegister;
  Ref<UIEmailData> uiEmail;

  void OpenLogin();
  void CloseLogin();
  void OpenEmail();
  void CloseEmail();
  void Close();
  void onOpenLogin();
  void onOpenRegister();
  void onOpenEmail();

  bool IsValidUser(const std::string& text) const;
  bool IsValidEmailOrPhone(const std::string& text) const;
  void requestLogin(const std::string& user, const std::string& password);
  void requestRegister(const std::string& user, const std::string& password,
                       const std::string& password2);
  void requestEmail(const std::string& email, const std::string& email2);

  void onWake() override;
  void onStart() override;

 private:
  bool IsDestroied = false;  // a second copy, which removed itself
  DESCRIBED(PlayerBindingManager)
};

class PlayerRegisterEvent : public ZVSnsEvent {
 public:
  std::string UserName, Password;
  int Code = 0;

  void setData(const std::string& user, const std::string& password);
  void getData();
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  bool registerSucceed() const { return Code == 0; }

 private:
  static constexpr const char* api_name = "api.playerRegister";
  DESCRIBED(PlayerRegisterEvent)
};

class PlayerLoginEvent : public ZVSnsEvent {
 public:
  int Code = 0;
  std::string UserName, Password;

  void setData(const std::string& user, const std::string& password);
  void getData();
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  bool loginSucceed() const { return Code == 0; }

 private:
  static constexpr const char* api_name = "api.playerLogin";
  DESCRIBED(PlayerLoginEvent)
};

class PlayerEmailEvent : public ZVSnsEvent {
 public:
  int Code = 0;
  std::string email;

  void setData(const std::string& address);
  void getData();
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  bool emailSucceed() const { return Code == 0; }

 private:
  static constexpr const char* api_name = "api.playerEmail";
  DESCRIBED(PlayerEmailEvent)
};

// The account to which this device is bound.
class CheckBindingEvent : public ZVSnsEvent {
 public:
  void setData();
  void getData();
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "api.checkBinding";
  DESCRIBED(CheckBindingEvent)
};
