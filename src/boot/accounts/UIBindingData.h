// The panels of PlayerBindingManager: login, registration, binding of an e-mail address.
#pragma once

#include "engine/object/Component.h"

class Button;
class Label;
class TextInput;

class UIBindingData : public Component {
 public:
  Action evtOnCancel;

  void OnOpen();
  void OnClose();

  void onDestroy() override;
  DESCRIBED(UIBindingData)
};

class UILgoinData : public UIBindingData {
 public:
  Delegate<void(const std::string& user, const std::string& password)> evtOnPlayerBinding;

  Ref<TextInput> txtUser, txtPassword;
  Ref<Button> btnRegister, btnConfirm;

  void OnConfirm();
  void OnRegister();
  void cleanPassWord();
  void btnEnable();
  void btnDisalble();

  void onStart() override;
  DESCRIBED(UILgoinData)
};

class UIRegisterData : public UIBindingData {
 public:
  Delegate<void(const std::string& user, const std::string& password, const std::string& password2)>
      evtOnPlayerBinding;

  Ref<TextInput> txtUser, txtPassword, txtPassword2;
  Ref<Label> txtInfo;
  Ref<Button> btnCancel, btnConfirm;

  void OnConfirm();
  void OnCancel();
  void cleanInfo();
  void btnEnable();
  void btnDisalble();

  void onStart() override;
  DESCRIBED(UIRegisterData)
};

class UIEmailData : public UIBindingData {
 public:
  Delegate<void(const std::string& email, const std::string& email2)> evtOnPlayerBinding;

  Ref<TextInput> txtEmail, txtEmail2;
  Ref<Button> btnCancel, btnConfirm;

  void OnConfirm();
  void OnCancel();
  void cleanText();
  void btnEnable();
  void btnDisalble();
  DESCRIBED(UIEmailData)
};
