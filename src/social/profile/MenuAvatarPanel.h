// The player's profile: portrait, frame, title and name, which all can be changed.
#pragma once

#include "ui/windows/NewBaseUI.h"

class ChangeAvatarPanel;
class ChangeFramePanel;
class ChangeNamePanel;
class ChangeTitlePanel;
class Grid;
class Label;
class NewEventDispatcher;
class PlayerAvatar;
struct NewBaseEvent;

// Holds the widgets and sub panels that the handlers work on. The choice itself lives in the sub
// panels, and the handlers fetch it from there, since they ignore the event they are given.
class MenuAvatarPanel : public NewBaseUI {
 public:
  // The member bears the name of its type and hides it inside the class, so the type has to be
  // written with a leading :: here.
  Ref<::ChangeAvatarPanel> ChangeAvatarPanel;
  Ref<::ChangeFramePanel> ChangeFramePanel;
  Ref<::ChangeTitlePanel> ChangeTitlePanel;
  Ref<::ChangeNamePanel> ChangeNamePanel;
  Ref<Grid> BtnGrid, TextGrid;
  Ref<Node> PlayerAvatarPanel;
  Ref<Label> TxtName, TxtPlayerTitle, TxtLevel, TxtVipLevel;
  Ref<Node> btnGotoWonder, Btn_ChangeName;

  void onStart() override;
  void onDestroy() override;
  void Close() override;
  void changePlayerTitle();
  void initConfig();
  void InitWonderSetting();
  void SetBtnChangeName();
  void OnClickChangeName();
  void OnClickChangeAvatar();
  void OnClickChangeFrame();
  void OnClickChangeTitle();
  void OnClickClose();
  void OnClickWonder();

 private:
  // Gives onStart and Close the same list to walk; entries can be null.
  std::array<NewEventDispatcher*, 4> subPanels() const;
  void onChangeAvatarHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onChangeFrameHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onChangeTitleHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onChangeNameHandler(const std::shared_ptr<NewBaseEvent>& evt);
  void onRenamed();

  // Empty until onStart, and after it if no prefab was loaded.
  Ref<PlayerAvatar> avatar;
  DESCRIBED(MenuAvatarPanel)
};
