#include "social/chat/NewProvokePopupUI.h"

DESCRIBE(NewProvokePopupUI, Component) {
  PARTS(m_BtnConfirm, m_BtnBuy, m_BtnClose, Label_Title, Label_HornNumber);
  HANDLERS(OnConfirmClick, OnBuyClick, OnCloseClick);
}

void NewProvokePopupUI::Init(const std::string& /*name*/, bool /*isPerson*/) { NOT_BUILT(); }

void NewProvokePopupUI::OnConfirmClick() { NOT_BUILT(); }

void NewProvokePopupUI::OnBuyClick() { NOT_BUILT(); }

void NewProvokePopupUI::OnCloseClick() { NOT_BUILT(); }
