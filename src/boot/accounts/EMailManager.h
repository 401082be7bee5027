// Binds the game to an e-mail account, so that it can go on on another device. Where the account or
// the device has another game already, the player decides which one to keep.
#pragma once

#include "boot/accounts/BaseEmail.h"
#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

class ClickListener;
class GCLoginEvent;
class Label;
class Node;
class Routine;
class TextInput;

// One of the two panels, for an existing account and for a new one.
class UIUserData : public Component {
 public:
  Delegate<void(const std::string& email, const std::string& password,
                const std::string& password2)>
      evtOnEmailBinding;
  Action evtOnCancel;

  Ref<TextInput> txtEmail, txtPassword, txtPassword2;
  Ref<ClickListener> btnClose, btnCancel, btnConfirm;
  Ref<Label> txtInfo;  // may be missing

  void OnOpen();
  void OnClose();
  void refreshInfo();

  void onStart() override;
  void onDestroy() override;

 private:
  void OnClick(Node* sender);
  DESCRIBED(UIUserData)
};

class EMailManager : public BaseEmail {
 public:
  // The account server's answer.
  struct EmailData {
    int code = 0;
    std::string uid;
    std::string error_desc;
    DESCRIBED(EmailData)
  };

  static Ref<EMailManager> instance();

  Event<> evtBindingComplete;
  Ref<UIUserData> uiBinding, uiEnroll;

  void Open();
  void Close() override;
  void RequestBindingEmail(const std::string& email, const std::string& password,
                           const std::string& password2);
  void RequestEnrollEmail(const std::string& email, const std::string& password,
                          const std::string& password2);
  bool CheckEmailEx(const std::string& email, const std::string& password,
                    const std::string& password2);
  void onBindingComplete();
  void RebindDeviceID();
  void onOpenBinding();
  void onOpenEnroll();
  void detachEvents();

  // Answers of the dialogs; false does nothing.
  void OnClickCreateNewGame(bool ret);
  void OnClickUseNewSnsIDGame(bool ret);
  void OnClickUseNewSnsIDGameNotBind(bool ret);
  void OnClickLostData(bool ret);

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void Request(const std::string& email, const std::string& password, const std::string& password2,
               bool enroll);
  void OnSocialLogin(GCLoginEvent& evt);
  Routine PostAccount(std::string email, std::string password, bool enroll);
  void loginSocial(const EmailData& data);
  void SendBinding(const std::shared_ptr<ZVSnsEvent>& request);

  std::string mEnrollEmail;             // of the attempt under way; empty once it is given up
  std::string targetUID;                // the game to which the account belongs
  std::shared_ptr<EmailData> recvData;  // handled in the next frame
  DESCRIBED(EMailManager)
};

// Ties this device to another player's game.
class UpdateDTEvent : public ZVSnsEvent {
 public:
  std::string uid, device_token_id;

  void setData(const std::string& targetUID);

 private:
  static constexpr const char* api_name = "api.updateDeviceToken";
  DESCRIBED(UpdateDTEvent)
};

class UpdateEmailEvent : public ZVSnsEvent {
 public:
  std::string uid, device_token_id;

  void setData(const std::string& targetSnsId);

 private:
  static constexpr const char* api_name = "api.emailLogin";
  DESCRIBED(UpdateEmailEvent)
};
