#include "channels/stores/JinyaoshiAccountView.h"

#include "channels/platform/ICustomAccount.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

namespace QuvSP {

DESCRIBE(JinyaoshiAccountView, Component) {
  PARTS(uiView, loginView, registerView, resetView, netView, MinCdTime);
  HANDLERS(OnCloseClick, OnLoginViewClick, OnLoginClick, OnRegisterClick, OnSendRegisterCodeClick,
           OnRegisterConfirmClick, OnResetClick, OnSendResetCodeClick, OnResetConfirmClick);
}

JinyaoshiAccountView* JinyaoshiAccountView::sInstance() { return *live<JinyaoshiAccountView>; }

void JinyaoshiAccountView::onWake() {
  *live<JinyaoshiAccountView> = this;
  node().survivesScenes = true;
}

void JinyaoshiAccountView::onStart() {
  if (auto* const atlases = get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
  if (!mAccountLister) uiView->active(false);
  netView->active(false);
  Show(loginView);
}

void JinyaoshiAccountView::Show(const CustomUserView& wanted) {
  for (const CustomUserView* screen :
       std::initializer_list<const CustomUserView*>{&loginView, &registerView, &resetView}) {
    screen->uiRoot->active(screen == &wanted);
  }
}

void JinyaoshiAccountView::SetAccountLister(ICustomAccount* lister,
                                            const std::shared_ptr<LocalUserData>& dt) {
  mAccountLister = lister;
  mData = dt;
  uiView->active(true);
  if (!dt) return;
  loginView.txtUser->text(dt->user);
  loginView.txtPass->text(dt->password);
  registerView.txtUser->text(dt->user);
  resetView.txtUser->text(dt->user);
  run(LoginLater());
}

Routine JinyaoshiAccountView::LoginLater() {
  co_await seconds(3);
  mAccountLister->OnLogin(mData->user, mData->password,
                          {this, &JinyaoshiAccountView::OnLoginReceived});
}

void JinyaoshiAccountView::OnCloseClick() { uiView->active(false); }

void JinyaoshiAccountView::OnLoginViewClick() { Show(loginView); }

void JinyaoshiAccountView::OnLoginClick() {
  stopRoutines();
  if (!mAccountLister) return;
  netView->active(true);
  mAccountLister->OnLogin(loginView.txtUser->text(), loginView.txtPass->text(),
                          {this, &JinyaoshiAccountView::OnLoginReceived});
}

void JinyaoshiAccountView::OnRegisterClick() {
  stopRoutines();
  Show(registerView);
}

void JinyaoshiAccountView::OnResetClick() {
  stopRoutines();
  Show(resetView);
}

bool JinyaoshiAccountView::StartCoolDown(const CustomUserView& screen) {
  auto* const pause = QuvUI::AutoRefreshCoolDown::AddCoolDown(screen.txtCd);
  if (pause->IsRunning()) return false;
  pause->SetPreText(Conf::LangMappingKeys::EWAR_REMAIN_TIME());
  pause->SetEndTime(serverNow() + MinCdTime);
  return true;
}

void JinyaoshiAccountView::OnSendRegisterCodeClick() {
  if (!StartCoolDown(registerView) || !mAccountLister) return;
  mAccountLister->OnSendRegisterCode(registerView.txtUser->text(),
                                     {this, &JinyaoshiAccountView::OnSendRegisterCodeReceived});
}

void JinyaoshiAccountView::OnRegisterConfirmClick() {
  if (!mAccountLister) return;
  netView->active(true);
  mAccountLister->OnRegister(registerView.txtUser->text(), registerView.txtPass->text(),
                             registerView.txtCode->text(), registerView.txtReferee->text(),
                             {this, &JinyaoshiAccountView::OnRegisterReceived});
}

void JinyaoshiAccountView::OnSendResetCodeClick() {
  if (!StartCoolDown(resetView) || !mAccountLister) return;
  mAccountLister->OnSendResetCode(resetView.txtUser->text(),
                                  {this, &JinyaoshiAccountView::OnSendResetCodeReceived});
}

void JinyaoshiAccountView::OnResetConfirmClick() {
  if (!mAccountLister) return;
  netView->active(true);
  mAccountLister->OnReset(resetView.txtUser->text(), resetView.txtPass->text(),
                          resetView.txtCode->text(),
                          {this, &JinyaoshiAccountView::OnResetReceived});
}

void JinyaoshiAccountView::OnLoginReceived(int code) {
  netView->active(false);
  if (code == 0) uiView->active(false);
}

void JinyaoshiAccountView::OnRegisterReceived(int code) {
  if (code == 0) Show(loginView);
  OnLoginReceived(code);
}

void JinyaoshiAccountView::OnResetReceived(int code) { OnRegisterReceived(code); }

void JinyaoshiAccountView::OnSendRegisterCodeReceived(int code) {
  if (code != 0) return;
  showTip(Conf::LangMappingKeys::IET_CODE_SENT_OK());
}

void JinyaoshiAccountView::OnSendResetCodeReceived(int code) { OnSendRegisterCodeReceived(code); }

DESCRIBE(JinyaoshiAccountView::CustomUserView) { FIELDS(uiRoot, txtUser, txtPass, txtCode, txtCd); }

DESCRIBE(JinyaoshiAccountView::CustomRegisterView, JinyaoshiAccountView::CustomUserView) {
  FIELDS(txtReferee);
}

}  // namespace QuvSP
