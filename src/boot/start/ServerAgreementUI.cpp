/*
 * Shows the user agreement on the page built for announcements and handles the player's answer.
 * The text arrives either by download through Init or ready-made through InitWithData, and the
 * base class lays it out as cards. Accepting closes the page and then calls the stored handler,
 * while declining quits the game.
 */
#include "boot/start/ServerAgreementUI.h"

#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Widgets.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(ServerAgreementUI::AgreementData, ServerAnnounceLog_AnnounceData) { FIELDS(isNew); }

DESCRIBE(ServerAgreementUI, ServerAnnounceLog) {
  PARTS(txtTitle, uiRef);
  HANDLERS(OnAcceptClick, OnDeclineClick);
}

void ServerAgreementUI::Init() {
  Open();
  run(AsyncLoadAnnounce(AssetsHelper::Instance()->SvConfig()->agreementUrl));
}

// The handler and the buttons are set before the base class opens the page, so it never shows with
// the buttons of an earlier text.
void ServerAgreementUI::InitWithData(const std::shared_ptr<AgreementData>& data,
                                     const Delegate<void(int result)>& handler) {
  mCallback = handler;
  SettingButtons(*data);
  ServerAnnounceLog::InitWithData(data);
}

void ServerAgreementUI::SettingButtons(const AgreementData& data) { uiRef.SetNew(data.isNew); }

void ServerAgreementUI::OnAcceptClick() {
  OnClickClose();
  // Called after the page has closed, so listeners of EvtOnUiClosed hear first. Init stores no
  // handler, hence the test. The local copy stays valid if the handler replaces mCallback.
  if (const auto callback = mCallback) callback(1);
}

void ServerAgreementUI::OnDeclineClick() { SnsGlobal::GameQuit(true); }

DESCRIBE(ServerAgreementUI::UIBtnRef) { FIELDS(btnAccept, ckAccept, btnDecline, btnClose); }

static void TakeTouches(Component& widget, bool on) {
  for (BoxCollider* collider : widget.node().allBelow<BoxCollider>(true)) collider->enabled(on);
}

// A new text can only be answered: accept and decline are shown and the close button is hidden.
// For one already accepted it is the other way round, with the box ticked.
void ServerAgreementUI::UIBtnRef::SetNew(bool isNew) const {
  ckAccept->checked(!isNew);
  ckAccept->node().active(ServerConfig::ChannelId() == YiJieChannelId::Ysdk);
  btnClose->node().active(!isNew);
  for (const Ref<Button>& button : {btnAccept, btnDecline}) {
    button->node().active(isNew);
    TakeTouches(*button, isNew);
    for (Image* picture : button->node().allBelow<Image>(true)) picture->grey = isNew ? 0 : 1;
  }
}

// Stops touches only: the widgets stay visible, and the close button keeps working.
void ServerAgreementUI::UIBtnRef::SetInvalid() const {
  TakeTouches(*ckAccept, false);
  TakeTouches(*btnAccept, false);
  TakeTouches(*btnDecline, false);
}
