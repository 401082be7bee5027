// The notice of the chat: somebody was blocked, an action is not allowed, an invitation was sent.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;

class NewConfirmPopupUI : public Component {
 public:
  Ref<Node> m_BtnConfirm;
  Ref<Label> Label_Sheild, Label_Prohibit, Label_Invitation;

  void showSheild(const std::string& name);
  void showProhibit();
  void showInvitation(const std::string& name);
  void OnConfirmClick();

 private:
  void show(const Label* label);  // and hide the others
  DESCRIBED(NewConfirmPopupUI)
};
