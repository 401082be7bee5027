// Binds an e-mail address to the device's account.
#pragma once

#include "boot/accounts/BaseEmail.h"

class ClickListener;
class TextInput;
class ZVSnsEvent;

// The second password reaches RequestBindingEmail but has no place in AsyncBindingEmail, so the
// two can only be compared before the routine starts.
class EmailDebugLogin : public BaseEmail {
 public:
  struct EmailData {
    int code = 0;  // 0 is accepted
    std::string uid, error_desc;
    DESCRIBED(EmailData)
  };

  Ref<ClickListener> btnClose, btnEmail;
  Ref<TextInput> txtEmail, txtPassword;

  void onStart() override;
  void onDestroy() override;
  void Close() override;
  void OnButtonClick(Node* button);
  void RequestBindingEmail(std::string email, std::string password, std::string password2);

 private:
  // Takes its texts by value, because a routine can outlive the call that started it and
  // references would then dangle.
  Routine AsyncBindingEmail(std::string email, std::string password);
  void UpdateDeviceToken(const std::string& uid);
  DESCRIBED(EmailDebugLogin)
};
