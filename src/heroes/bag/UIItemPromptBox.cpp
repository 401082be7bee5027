#include "heroes/bag/UIItemPromptBox.h"

DESCRIBE(UIItemPromptBox, Component) {
  PARTS(goRootUI, txtInfo, txtGem);
  HANDLERS(OnCancel);
}

UIItemPromptBox* UIItemPromptBox::sInstance() { NOT_BUILT(); }

void UIItemPromptBox::Open(const Delegate<void(int)>& /*onResult*/, const std::string& /*text*/,
                           int /*gems*/) {
  NOT_BUILT();
}

void UIItemPromptBox::UseDiamond() { NOT_BUILT(); }

void UIItemPromptBox::OnCancel() { NOT_BUILT(); }

void UIItemPromptBox::onWake() { NOT_BUILT(); }

void UIItemPromptBox::onStart() { NOT_BUILT(); }

void UIItemPromptBox::onFrame() { NOT_BUILT(); }

void UIItemPromptBox::Close() { NOT_BUILT(); }
