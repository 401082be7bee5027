#include "boot/accounts/EMailManager.h"

#include "boot/accounts/GCLoginEvent.h"
#include "boot/accounts/SnsLoginManager.h"
#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "strings/L.h"
#include "ui/dialogs/DialogUI.h"

using QUVLocalization::L;

DESCRIBE(UIUserData, Component) {
  PARTS(txtEmail, txtPassword, txtPassword2, btnClose, btnCancel, btnConfirm, txtInfo);
  HANDLERS(OnOpen, OnClose);
}

void UIUserData::OnOpen() { node().active(true); }

void UIUserData::OnClose() { node().active(false); }

void UIUserData::refreshInfo() {
  if (!txtInfo) return;
  const std::string& platform = AssetsHelper::Instance()->SvConfig()->platformCf.platform_code;
  txtInfo->text(platform.empty() ? "" : text::format(L::ITEM_BindingInfo(), {platform}));
}

void UIUserData::onStart() {
  txtPassword->password = txtPassword2->password = true;
  for (const auto& button : {btnClose, btnCancel, btnConfirm}) {
    button->click = {this, &UIUserData::OnClick};
  }
}

void UIUserData::onDestroy() { OnClose(); }

void UIUserData::OnClick(Node* sender) {
  if (sender == &btnClose->node()) {
    OnClose();
  } else if (sender == &btnCancel->node()) {
    if (evtOnCancel) evtOnCancel();
  } else if (evtOnEmailBinding) {
    evtOnEmailBinding(txtEmail->text(), txtPassword->text(), txtPassword2->text());
  }
}

DESCRIBE(EMailManager, BaseEmail) {
  PARTS(uiBinding, uiEnroll);
  HANDLERS(OnClickCreateNewGame, OnClickUseNewSnsIDGame, OnClickUseNewSnsIDGameNotBind,
           OnClickLostData);
}

Ref<EMailManager> EMailManager::instance() { return *live<EMailManager>; }

void EMailManager::onWake() { *live<EMailManager> = this; }

void EMailManager::onStart() {
  Close();
  uiBinding->evtOnCancel = {this, &EMailManager::onOpenEnroll};
  uiBinding->evtOnEmailBinding = {this, &EMailManager::RequestBindingEmail};
  uiEnroll->evtOnCancel = {this, &EMailManager::onOpenBinding};
  uiEnroll->evtOnEmailBinding = {this, &EMailManager::RequestEnrollEmail};
}

void EMailManager::detachEvents() {
  for (const Ref<UIUserData>& panel : {uiBinding, uiEnroll}) {
    panel->evtOnCancel = nullptr;
    panel->evtOnEmailBinding = nullptr;
  }
}

void EMailManager::Open() { onOpenBinding(); }

void EMailManager::Close() {
  uiBinding->OnClose();
  uiEnroll->OnClose();
}

void EMailManager::onOpenBinding() {
  Close();
  uiBinding->OnOpen();
  uiBinding->refreshInfo();
}

void EMailManager::onOpenEnroll() {
  Close();
  uiEnroll->OnOpen();
}

void EMailManager::RequestBindingEmail(const std::string& email, const std::string& password,
                                       const std::string& password2) {
  Request(email, password, password2, false);
}

void EMailManager::RequestEnrollEmail(const std::string& email, const std::string& password,
                                      const std::string& password2) {
  Request(email, password, password2, true);
}

// Neither blanks around it nor the case of letters tell two accounts apart.
void EMailManager::Request(const std::string& email, const std::string& password,
                           const std::string& password2, bool enroll) {
  const auto normal = [](const std::string& typed) { return text::lower(text::trim(typed)); };
  if (!CheckEmailEx(normal(email), normal(password), normal(password2))) return;
  Close();
  run(PostAccount(normal(email), normal(password), enroll));
}

bool EMailManager::CheckEmailEx(const std::string& email, const std::string& password,
                                const std::string& password2) {
  const bool ok = CheckEmail(email, password, password2);
  if (ok) mEnrollEmail = email;
  return ok;
}

Routine EMailManager::PostAccount(std::string email, std::string password, bool enroll) {
  const std::string address = AssetsHelper::Instance()->SvConfig()->platformCf.email_url;
  if (!IsSafe(address)) co_return;
  const auto form = GetBaseForm(email, password);
  if (enroll) form->add("register", 1);
  const auto web = WebRequest::post(address, *form);
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  if (!web->failed()) recvData = QELUtility::ParseJsonObject<EmailData>(web->text());
}

void EMailManager::onFrame() {
  if (const auto data = std::exchange(recvData, nullptr)) loginSocial(*data);
}

void EMailManager::loginSocial(const EmailData& data) {
  if (data.code != 0)
    return Tip(L::ITEM_BindingFailed() + "->" +
               Conf::LangMappingKeys::GetStringEx(data.error_desc));
  player().SNS_ID = data.uid;
  askBackend(this, requestWith<GCLoginEvent>(),
             [this](const auto& answered) { OnSocialLogin(*answered); });
}

// The restart is up to SnsLoginManager, which sends such requests, too, and tells of refusals.
void EMailManager::SendBinding(const std::shared_ptr<ZVSnsEvent>& request) {
  askBackendForAnyAnswer(this, request, [this](const auto& answered) {
    if (answered->CodeErr() == 0) onBindingComplete();
  });
}

void EMailManager::OnSocialLogin(GCLoginEvent& evt) {
  const auto ask = [](const DialogUI::deResult& answer, const std::string& message) {
    askPlayer(answer, message, L::SBM_WARNING());
  };
  evt.getData();
  const int status = evt.GetSnsIdStatus();
  if (status >= 4) targetUID = evt.sns_bind_uid;
  switch (status) {
    case 1:
    case 2:
      Tip(status == 1 ? L::SBM_SNSBINDSUCCESS() : L::SBM_SNSLOGINSUCCESS(), Color{0, 1, 0});
      onBindingComplete();
      break;
    case 3:
      ask({this, &EMailManager::OnClickCreateNewGame}, L::SBM_NEWGAME());
      break;
    case 4:
      ask({this, &EMailManager::OnClickUseNewSnsIDGame}, L::SBM_LOADBINDGAME());
      break;
    case 5:
      ask({this, &EMailManager::OnClickUseNewSnsIDGameNotBind}, L::SBM_LOADBINDGAME());
      break;
    default:
      break;
  }
}

void EMailManager::onBindingComplete() {
  Settings::set(EnrollKey, std::exchange(mEnrollEmail, ""));
  Settings::save();
  evtBindingComplete();
}

void EMailManager::RebindDeviceID() {
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  global->HasChangedUT = true;
  global->GameReset(false);
}

void EMailManager::OnClickCreateNewGame(bool ret) {
  if (!ret) return mEnrollEmail.clear();
  SnsLoginManager::SaveBase();
  SendBinding(requestWith<CreateNewGameEvent>());
}

void EMailManager::OnClickUseNewSnsIDGame(bool ret) { OnClickLostData(ret); }

void EMailManager::OnClickUseNewSnsIDGameNotBind(bool ret) {
  if (!ret) return mEnrollEmail.clear();
  askPlayer({this, &EMailManager::OnClickLostData}, L::SBM_LOSTDATA(), L::SBM_WARNING());
}

void EMailManager::OnClickLostData(bool ret) {
  if (!ret) return mEnrollEmail.clear();
  SnsLoginManager::SaveBase();
  SendBinding(requestWith<UpdateDTEvent>(targetUID));
}

DESCRIBE(EMailManager::EmailData) { FIELDS(code, uid, error_desc); }

DESCRIBE(UpdateDTEvent, ZVSnsEvent) {
  FIELDS(uid, device_token_id);
  CONSTANTS(api_name);
}

void UpdateDTEvent::setData(const std::string& targetUID) {
  const PlayerData& player = ::player();
  uid = targetUID;
  device_token_id = player.DT_ID;
  addJsonData("uid", uid);
  addJsonData("device_id", device_token_id);
  addJsonData("site_id", player.SITE_ID);
}

DESCRIBE(UpdateEmailEvent, ZVSnsEvent) {
  FIELDS(uid, device_token_id);
  CONSTANTS(api_name);
}

void UpdateEmailEvent::setData(const std::string& targetSnsId) {
  const PlayerData& player = ::player();
  uid = targetSnsId;
  device_token_id = player.DT_ID;
  addJsonData("sns_uid", uid);
  addJsonData("device_id", device_token_id);
  addJsonData("site_id", player.SITE_ID);
}
