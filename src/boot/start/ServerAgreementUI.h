// The page with the user agreement: a page of notices with buttons to accept and decline.
#pragma once

#include "boot/start/ServerAnnounceLog.h"

class Button;
class CheckBox;
class Label;

struct ServerAgreementUI_AgreementData : ServerAnnounceLog_AnnounceData {
  bool isNew = false;  // the player has not accepted this text yet
  DESCRIBED(ServerAgreementUI_AgreementData)
};

class ServerAgreementUI : public ServerAnnounceLog {
 public:
  using AgreementData = ServerAgreementUI_AgreementData;

  struct UIBtnRef {
    Ref<Button> btnAccept;
    Ref<CheckBox> ckAccept;
    Ref<Button> btnDecline, btnClose;

    void SetNew(bool isNew) const;
    void SetInvalid() const;
    DESCRIBED(UIBtnRef)
  };

  Ref<Label> txtTitle;
  UIBtnRef uiRef;

  void Init() override;
  void InitWithData(const std::shared_ptr<AgreementData>& data,
                    const Delegate<void(int result)>& handler);
  void SettingButtons(const AgreementData& data);
  void OnAcceptClick();
  void OnDeclineClick();

 private:
  Delegate<void(int result)> mCallback;
  DESCRIBED(ServerAgreementUI)
};
