#include "boot/UIOptionEMailBinding.h"

DESCRIBE(UIOptionEMailBinding, Component) {
  PARTS(txtEmail, txtBtn, btnBinding);
  HANDLERS(OnBindingClick);
}

void UIOptionEMailBinding::refreshEmail() { NOT_BUILT(); }

void UIOptionEMailBinding::OnBindingClick() { NOT_BUILT(); }

void UIOptionEMailBinding::bindingOver() { NOT_BUILT(); }

void UIOptionEMailBinding::onWake() { NOT_BUILT(); }

void UIOptionEMailBinding::onStart() { NOT_BUILT(); }

void UIOptionEMailBinding::onDestroy() { NOT_BUILT(); }
