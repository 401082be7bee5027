#include "social/broadcast/UIMsgPrompt.h"

DESCRIBE_ENUM(Prompt_Type) { MEMBERS(None, Blocked, Buy); }

DESCRIBE(UIInteractedSettings, AUiPop) { PARTS(btnInvitePlayer, btnVisiteEmpire); }

bool UIInteractedSettings::adjustPositon(MsgGlobal* /*widget*/) { NOT_BUILT(); }

DESCRIBE(UIMsgPrompt, AUiPop) { PARTS(txtPrompt, txtAction); }

void UIMsgPrompt::openBlockedPrompt(const std::string& /*name*/) { NOT_BUILT(); }

void UIMsgPrompt::openPurchasePrompt(const Action& /*callback*/) { NOT_BUILT(); }

void UIMsgPrompt::onConfirmClick() { NOT_BUILT(); }

void UIMsgPrompt::closeMsgPrompt() { NOT_BUILT(); }
