#include "boot/UIBindingData.h"

DESCRIBE(UIBindingData, Component) { HANDLERS(OnOpen, OnClose); }

void UIBindingData::OnOpen() { NOT_BUILT(); }

void UIBindingData::OnClose() { NOT_BUILT(); }

void UIBindingData::onDestroy() { NOT_BUILT(); }

DESCRIBE(UILgoinData, UIBindingData) {
  PARTS(txtUser, txtPassword, btnRegister, btnConfirm);
  HANDLERS(OnConfirm, OnRegister);
}

void UILgoinData::OnConfirm() { NOT_BUILT(); }

void UILgoinData::OnRegister() { NOT_BUILT(); }

void UILgoinData::cleanPassWord() { NOT_BUILT(); }

void UILgoinData::btnEnable() { NOT_BUILT(); }

void UILgoinData::btnDisalble() { NOT_BUILT(); }

void UILgoinData::onStart() { NOT_BUILT(); }

DESCRIBE(UIRegisterData, UIBindingData) {
  PARTS(txtUser, txtPassword, txtPassword2, txtInfo, btnCancel, btnConfirm);
  HANDLERS(OnConfirm, OnCancel);
}

void UIRegisterData::OnConfirm() { NOT_BUILT(); }

void UIRegisterData::OnCancel() { NOT_BUILT(); }

void UIRegisterData::cleanInfo() { NOT_BUILT(); }

void UIRegisterData::btnEnable() { NOT_BUILT(); }

void UIRegisterData::btnDisalble() { NOT_BUILT(); }

DESCRIBE(UIEmailData, UIBindingData) {
  PARTS(txtEmail, txtEmail2, btnCancel, btnConfirm);
  HANDLERS(OnConfirm, OnCancel);
}

void UIEmailData::OnConfirm() { NOT_BUILT(); }

void UIEmailData::OnCancel() { NOT_BUILT(); }

void UIEmailData::cleanText() { NOT_BUILT(); }

void UIEmailData::btnEnable() { NOT_BUILT(); }

void UIEmailData::btnDisalble() { NOT_BUILT(); }
