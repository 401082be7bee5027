#include "social/profile/MenuAvatarPanel.h"

DESCRIBE(MenuAvatarPanel, NewBaseUI) {
  PARTS(ChangeAvatarPanel, ChangeFramePanel, ChangeTitlePanel, ChangeNamePanel, BtnGrid, TextGrid,
        PlayerAvatarPanel, TxtName, TxtPlayerTitle, TxtLevel, TxtVipLevel, btnGotoWonder,
        Btn_ChangeName);
  HANDLERS(OnClickChangeName, OnClickChangeAvatar, OnClickChangeFrame, OnClickChangeTitle,
           OnClickClose, OnClickWonder);
}

void MenuAvatarPanel::onStart() { NOT_BUILT(); }

void MenuAvatarPanel::onDestroy() { NOT_BUILT(); }

void MenuAvatarPanel::Close() { NOT_BUILT(); }

void MenuAvatarPanel::changePlayerTitle() { NOT_BUILT(); }

void MenuAvatarPanel::initConfig() { NOT_BUILT(); }

void MenuAvatarPanel::InitWonderSetting() { NOT_BUILT(); }

void MenuAvatarPanel::SetBtnChangeName() { NOT_BUILT(); }

bool MenuAvatarPanel::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void MenuAvatarPanel::OnClickChangeName() { NOT_BUILT(); }

void MenuAvatarPanel::OnClickChangeAvatar() { NOT_BUILT(); }

void MenuAvatarPanel::OnClickChangeFrame() { NOT_BUILT(); }

void MenuAvatarPanel::OnClickChangeTitle() { NOT_BUILT(); }

void MenuAvatarPanel::OnClickClose() { NOT_BUILT(); }

void MenuAvatarPanel::OnClickWonder() { NOT_BUILT(); }

void MenuAvatarPanel::onChangeAvatarHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void MenuAvatarPanel::onChangeFrameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void MenuAvatarPanel::onChangeTitleHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void MenuAvatarPanel::onChangeNameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}
