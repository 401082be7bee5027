#include "boot/accounts/UIBindingData.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"

// Both buttons of a panel are off while its request is under way.
static void Enable(const Ref<Button>& one, const Ref<Button>& other, bool on) {
  one->enabled(on);
  other->enabled(on);
}

DESCRIBE(UIBindingData, Component) { HANDLERS(OnOpen, OnClose); }

void UIBindingData::OnOpen() { node().active(true); }

void UIBindingData::OnClose() { node().active(false); }

void UIBindingData::onDestroy() { OnClose(); }

DESCRIBE(UILgoinData, UIBindingData) {
  PARTS(txtUser, txtPassword, btnRegister, btnConfirm);
  HANDLERS(OnConfirm, OnRegister);
}

void UILgoinData::onStart() {
  const PlayerData& player = ::player();
  txtPassword->password = true;
  txtUser->text(player.USER_NAME);
  txtPassword->text(player.PASSWORD());
}

void UILgoinData::OnConfirm() {
  if (evtOnPlayerBinding) evtOnPlayerBinding(txtUser->text(), txtPassword->text());
}

void UILgoinData::OnRegister() {
  txtUser->text("");
  cleanPassWord();
  if (evtOnCancel) evtOnCancel();
}

void UILgoinData::cleanPassWord() { txtPassword->text(""); }

void UILgoinData::btnEnable() { Enable(btnRegister, btnConfirm, true); }

void UILgoinData::btnDisalble() { Enable(btnRegister, btnConfirm, false); }

DESCRIBE(UIRegisterData, UIBindingData) {
  PARTS(txtUser, txtPassword, txtPassword2, txtInfo, btnCancel, btnConfirm);
  HANDLERS(OnConfirm, OnCancel);
}

void UIRegisterData::onStart() { txtPassword->password = txtPassword2->password = true; }

void UIRegisterData::OnConfirm() {
  if (!evtOnPlayerBinding) return;
  evtOnPlayerBinding(txtUser->text(), txtPassword->text(), txtPassword2->text());
}

void UIRegisterData::OnCancel() {
  cleanInfo();
  if (evtOnCancel) evtOnCancel();
}

void UIRegisterData::cleanInfo() {
  for (const auto& input : {txtUser, txtPassword, txtPassword2}) input->text("");
}

void UIRegisterData::btnEnable() { Enable(btnCancel, btnConfirm, true); }

void UIRegisterData::btnDisalble() { Enable(btnCancel, btnConfirm, false); }

DESCRIBE(UIEmailData, UIBindingData) {
  PARTS(txtEmail, txtEmail2, btnCancel, btnConfirm);
  HANDLERS(OnConfirm, OnCancel);
}

void UIEmailData::OnConfirm() {
  if (evtOnPlayerBinding) evtOnPlayerBinding(txtEmail->text(), txtEmail2->text());
}

void UIEmailData::OnCancel() {
  cleanText();
  if (evtOnCancel) evtOnCancel();
}

void UIEmailData::cleanText() {
  txtEmail->text("");
  txtEmail2->text("");
}

void UIEmailData::btnEnable() { Enable(btnCancel, btnConfirm, true); }

void UIEmailData::btnDisalble() { Enable(btnCancel, btnConfirm, false); }
