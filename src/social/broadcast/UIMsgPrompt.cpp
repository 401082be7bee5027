/*
 * Drives two popups: the menu beside a clicked broadcast, and a prompt with one action button. The
 * menu remembers its widget until it is closed, which is how a second click on the same broadcast
 * is told from a click on another. In the prompt the mode set at opening decides whether
 * confirming runs the stored callback or merely closes.
 */
#include "social/broadcast/UIMsgPrompt.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd10000.h"
#include "social/broadcast/GlobalMessageAsset.h"
#include "social/legacy_chat/MsgGlobal.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(Prompt_Type) { MEMBERS(None, Blocked, Buy); }

DESCRIBE(UIInteractedSettings, AUiPop) { PARTS(btnInvitePlayer, btnVisiteEmpire); }

Ref<UIInteractedSettings> UIInteractedSettings::Instance() { return *live<UIInteractedSettings>; }

void UIInteractedSettings::onWake() {
  *live<UIInteractedSettings> = this;
  setVisible(false);
}

bool UIInteractedSettings::adjustPositon(MsgGlobal* widget) {
  if (mSelMsg == widget) return true;
  mSelMsg = widget;
  // toLocal measures from where rootGo stands, so it goes back to the origin first; otherwise its
  // old offset would enter the new height. Only y follows the widget.
  rootGo->localPosition({});
  rootGo->localPosition({0, rootGo->toLocal(widget->node().position()).y, 0});
  const bool hasAlliance = widget->HasAlliance();
  // The two buttons exclude each other: invite a sender without an alliance, visit the empire of
  // one who has it.
  btnInvitePlayer->node().active(!hasAlliance);
  btnVisiteEmpire->node().active(hasAlliance);
  return false;
}

void UIInteractedSettings::close() {
  // Without this the next click on the same broadcast would find the menu still assigned to it and
  // close it instead of opening it.
  mSelMsg = nullptr;
  AUiPop::close();
}

DESCRIBE(UIMsgPrompt, AUiPop) {
  PARTS(txtPrompt, txtAction);
  HANDLERS(onConfirmClick, closeMsgPrompt);
}

Ref<UIMsgPrompt> UIMsgPrompt::Instance() { return *live<UIMsgPrompt>; }

void UIMsgPrompt::onWake() { *live<UIMsgPrompt> = this; }

void UIMsgPrompt::openBlockedPrompt(const std::string& name) {
  mType = Prompt_Type::Blocked;
  txtPrompt->text(
      text::format(LangMappingKeys::PMT_BLOCKED_MESSAGE(),
                   {name, GlobalMessageHelper::Instance()->GlobalMessageDefs()->maxBlockedTime}));
  txtAction->text(LangMappingKeys::DC_OK());
  open();
}

void UIMsgPrompt::openPurchasePrompt(const Action& callback) {
  evtConfirmClick = callback;
  mType = Prompt_Type::Buy;
  txtPrompt->text(LangMappingKeys::PMT_BUY_BUGLES());
  txtAction->text(LangMappingKeys::IET_BUY_BUGLES());
  open();
}

void UIMsgPrompt::onConfirmClick() {
  // The callback stays stored after a purchase prompt, so the mode has to keep a later blocked
  // prompt from running it.
  if (mType == Prompt_Type::Buy) evtConfirmClick();
  close();
}

void UIMsgPrompt::closeMsgPrompt() { close(); }
