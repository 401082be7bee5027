// The panel in which players log in, register and set a new password. It knows the channel only as
// an ICustomAccount, which opens it. A remembered account logs in by itself after three seconds.
#pragma once

#include "engine/object/Component.h"

class Label;
class TextInput;

namespace QuvSP {

struct ICustomAccount;
struct LocalUserData;

class JinyaoshiAccountView : public Component {
 public:
  struct CustomUserView {
    Ref<Node> uiRoot;
    Ref<TextInput> txtUser, txtPass, txtCode;
    Ref<Label> txtCd;  // seconds until another code can be sent
    DESCRIBED(CustomUserView)
  };
  struct CustomRegisterView : CustomUserView {
    Ref<TextInput> txtReferee;  // who invited the player
    DESCRIBED(CustomRegisterView)
  };

  Ref<Node> uiView;
  CustomUserView loginView;
  CustomRegisterView registerView;
  CustomUserView resetView;
  Ref<Node> netView;   // while a request runs
  int MinCdTime = 60;  // seconds between two codes

  static JinyaoshiAccountView* sInstance();

  void SetAccountLister(ICustomAccount* lister, const std::shared_ptr<LocalUserData>& dt);

  void OnCloseClick();
  void OnLoginViewClick();
  void OnLoginClick();
  void OnRegisterClick();
  void OnSendRegisterCodeClick();
  void OnRegisterConfirmClick();
  void OnResetClick();
  void OnSendResetCodeClick();
  void OnResetConfirmClick();

  void onWake() override;
  void onStart() override;

 private:
  void Show(const CustomUserView& wanted);
  Routine LoginLater();
  bool StartCoolDown(const CustomUserView& screen);  // false while it runs
  void OnLoginReceived(int code);
  void OnSendRegisterCodeReceived(int code);
  void OnRegisterReceived(int code);
  void OnSendResetCodeReceived(int code);
  void OnResetReceived(int code);

  Ref<ICustomAccount> mAccountLister;
  std::shared_ptr<LocalUserData> mData;
  DESCRIBED(JinyaoshiAccountView)
};

}  // namespace QuvSP
