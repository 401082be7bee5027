// Asks before a horn is blown to provoke a player or an alliance.
#pragma once

#include "engine/object/Component.h"

class Label;

class NewProvokePopupUI : public Component {
 public:
  Ref<Node> m_BtnConfirm, m_BtnBuy, m_BtnClose;
  Ref<Label> Label_Title, Label_HornNumber;

  void Init(const std::string& name, bool isPerson);
  void OnConfirmClick();
  void OnBuyClick();
  void OnCloseClick();

 private:
  std::string Name;
  bool IsPerson = false;
  DESCRIBED(NewProvokePopupUI)
};
