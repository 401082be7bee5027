// Accounts of one store channel that go by the player's mobile number. Registration and a new
// password take a code, which the server sends to the phone when asked for it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QuvSP {

class SocialLoginEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    int code = 0;
    std::string device_id;  // the account's login identity
    std::string msg;
    DESCRIBED(ServerData)
  };

  void SetJsonData(const std::string& mobile, const std::string& password);
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "social.login";
  DESCRIBED(SocialLoginEvent)
};

class SocialRequestRegisterCodeEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& mobile);
  std::shared_ptr<SocialLoginEvent::ServerData> Data();

 private:
  static constexpr const char* api_name = "social.requestRegisterCode";
  DESCRIBED(SocialRequestRegisterCodeEvent)
};

class SocialRegisterEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& mobile, const std::string& password, const std::string& code,
               const std::string& referee);
  std::shared_ptr<SocialLoginEvent::ServerData> Data();

 private:
  static constexpr const char* api_name = "social.register";
  DESCRIBED(SocialRegisterEvent)
};

class SocialRequestResetCodeEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& mobile);
  std::shared_ptr<SocialLoginEvent::ServerData> Data();

 private:
  static constexpr const char* api_name = "social.requestResetCode";
  DESCRIBED(SocialRequestResetCodeEvent)
};

class SocialResetEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& mobile, const std::string& password, const std::string& code);
  std::shared_ptr<SocialLoginEvent::ServerData> Data();

 private:
  static constexpr const char* api_name = "social.reset";
  DESCRIBED(SocialResetEvent)
};

}  // namespace QuvSP
