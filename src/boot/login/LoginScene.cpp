/*
 * Provides the widgets and dialogs of a login scene, while the derived scene decides when they are
 * used. onStart prepares the screen, and ShowProgress swaps the server list for the bar. IsLetIn
 * turns the server's answer into either permission to go on or a dialog that leads to a restart or
 * to quitting. CountDown and MoveBar do one frame's work each and depend on being called from the
 * derived onFrame.
 */
#include "boot/login/LoginScene.h"

#include "boot/login/DTLoginEvent.h"
#include "boot/login/SelectServerUI.h"
#include "boot/start/AgreementManager.h"
#include "boot/start/ServerConfig.h"
#include "core/json/JsonDataReflector.h"
#include "engine/lang/Random.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"

using Conf::LangMappingKeys;

DESCRIBE(LoginScene, Component) {
  PARTS(barLogin, loadingTip, candidacyServerUIs, feedbackBtn, tipsLbl, txtVersion);
  HANDLERS(OnCompleteAttackWaitTime, OnClickVersionError, OnClickFeedback, OnClickAnimTest);
}

void LoginScene::onStart() {
  std::string& device = player().DT_ID;
  // device refers to the player's own field, so this fills in the id that later requests send.
  if (device.empty()) device = SnsGlobal::instance()->GetHardID();
  barLogin->node().active(false);
  feedbackBtn->active(false);
  tipsLbl->active(false);

  const int site = ServerConfig::IntSiteID();
  const bool isPortal = site >= 100 && site <= 102;
  // Sites 100 to 102 use the second list if the scene has one: site 101 with a single list still
  // gets index 0. At least one list must be bound.
  selectServerUI = candidacyServerUIs[isPortal && candidacyServerUIs.size() > 1 ? 1 : 0];
  selectServerUI->node().active(true);

  const bool inReview = QuvLua::QelCsProxy::Instance()->InReview();
  // The number is padded to two digits, so 3 asks for TUT_TIP_03.
  const std::string tip = fmt::format("TUT_TIP_{:02}", Random::between(1, 8));
  loadingTip->text(inReview ? "" : LangMappingKeys::GetString(tip));
}

void LoginScene::ShowProgress() {
  if (const AgreementManager* agreement = AgreementManager::sInstance();
      agreement && agreement->rootButtons) {
    agreement->rootButtons->active(false);
  }
  barLogin->node().active(true);
  barLogin->value(0);
  feedbackBtn->active(!QuvLua::QelCsProxy::Instance()->InReview() &&
                      SnsGlobal::instance()->feedBack);
  tipsLbl->active(true);
  selectServerUI->node().active(false);
}

bool LoginScene::IsFeedbackOpen() {
  const SnsGlobal* const global = SnsGlobal::instance();
  return global && global->feedBack && global->feedBack->active();
}

static void Tell(const DialogUI::deResult& next, const std::string& message) {
  tellPlayer(next, message);
}

void LoginScene::TellFailure() {
  Tell({SnsGlobal::instance().get(), &SnsGlobal::GameReset},
       LangMappingKeys::WM_LOGIN_SERVER_ERROR());
}

bool LoginScene::IsLetIn(DTLoginEvent& evt) {
  using Result = DTLoginEvent::DT_RET;
  const DialogUI::deResult quit{Owner::always(), &SnsGlobal::GameQuit};
  // getData applies the reply and may run only once, so the result is used here and ShowNotice
  // reads the raw data instead.
  switch (evt.getData()) {
    case Result::LOGION_SUCCESS:
      // Cleared only on success. After a refusal the flag stays set, and the next StartLoginFlow
      // offers the server list again.
      SnsGlobal::instance()->HasChangedUT = false;
      return true;
    case Result::UNDER_ATTACK:
      // From here CountDown rewrites the dialog's text in each frame and restarts the game when
      // the time is over.
      isUnderAttack = true;
      underAttackTime = evt.OnAttackLeftTime;
      Tell({this, &LoginScene::OnCompleteAttackWaitTime},
           text::format(LangMappingKeys::GetString("WM_LOGINWAIT"), {underAttackTime}));
      break;
    case Result::VERSION_ERROR:
      Tell({this, &LoginScene::OnClickVersionError}, LangMappingKeys::WM_VERSIONERROR());
      break;
    case Result::SERVER_ERROR:
      Tell(quit, LangMappingKeys::WM_LOGIN_SERVER_ERROR());
      break;
    case Result::Apilink_Error:
      Tell(quit, "Apilink not exist!");
      break;
    default:
      // Notice_Error, Other_Error and any value without a case of its own end here.
      ShowNotice(evt);
  }
  return false;
}

void LoginScene::ShowNotice(DTLoginEvent& evt) {
  const auto notice = VqJson::JsonDataReflector::Instance()
                          ->getCustomObjectFromJsonData<DTLoginEvent::ServerNoticeData>(evt.Data());
  if (!notice || notice->msg.empty()) return TellFailure();  // the server was not reached
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  const int now = global->GetIntServerTime();
  // The dialog has to be open before the countdown is attached, since that takes over its message
  // label.
  Tell({Owner::always(), &SnsGlobal::GameQuit}, notice->msg);
  if (notice->type != 1) return;
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(global->dialogUI->m_Message);
  countdown->SetFormatText(notice->msg);
  // The end is a moment in server time: with now at 1000 and 90 seconds left, it is 1090.
  countdown->SetEndTime(now + notice->left_time);
}

void LoginScene::OnCompleteAttackWaitTime(bool /*ret*/) {
  // Without this, CountDown would go on and restart the game again in the next frame.
  isUnderAttack = false;
  SnsGlobal::instance()->GameReset(false);
}

void LoginScene::OnClickVersionError(bool ret) {
  // Declining leaves the scene as it is, with the chain still paused.
  if (ret) SnsGlobal::instance()->GameReset(false);
}

void LoginScene::OnClickFeedback() {
  if (const Ref<Node> panel = SnsGlobal::instance()->feedBack) panel->active(true);
}

void LoginScene::OnClickAnimTest() { Scene::load("AnimTest"); }

void LoginScene::CountDown() {
  if (!isUnderAttack) return;
  underAttackTime -= Clock::frameTime();
  const Ref<DialogUI> dialog = SnsGlobal::instance()->dialogUI;
  // The rest is rounded for display, so 12.4 shows as 12. The dialog may show 0 for a moment,
  // because it closes only once the time falls below zero.
  dialog->m_Message->text(
      text::format(LangMappingKeys::GetString("WM_LOGINWAIT"), {num::round(underAttackTime)}));
  if (underAttackTime >= 0) return;
  dialog->CloseDialog();
  OnCompleteAttackWaitTime(true);
}

void LoginScene::MoveBar() {
  // Climbs by at most 4 points a call: with a limit of 50, 20 becomes 24 and 48 becomes 50. A jump
  // from 0 to 100 therefore takes 25 frames. If the limit drops, the bar drops with it at once.
  loginPercent = std::min(percentMax, loginPercent + 4);
  barLogin->value(static_cast<float>(loginPercent) / 100);
}
