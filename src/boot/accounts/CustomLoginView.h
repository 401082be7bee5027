// The login of channels without an account system of their own: an e-mail address or mobile number
// and a password. What the last successful login used is remembered, encrypted, on this device.
#pragma once

#include "boot/accounts/BaseEmail.h"

class Node;
class Routine;
class TextInput;

namespace ZVTools {

class CustomLoginView : public BaseEmail {
 public:
  struct RecvData {
    int code = 0;
    std::string device_id;  // the account's login identity
    std::string error_desc;
    DESCRIBED(RecvData)
  };

  static Ref<CustomLoginView> Instance();

  Ref<Node> rootView;
  Ref<TextInput> txtEmail, txtPassword;

  void Open();
  void Close() override;
  void OnCloseClick();
  void OnLoginClick();
  void SaveUserSettings(const std::string& email, const std::string& password);
  void LoadSettings();

  void onWake() override;
  void onDestroy() override;

 private:
  static constexpr const char* cUserKey = "UserId";

  Routine Login();
  DESCRIBED(CustomLoginView)
};

}  // namespace ZVTools
