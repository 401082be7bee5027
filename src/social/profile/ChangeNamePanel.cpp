#include "social/profile/ChangeNamePanel.h"

DESCRIBE(ChangeNamePanel, NewEventDispatcher) {
  PARTS(TxtInput);
  HANDLERS(OnRndNameClick, OnClickOK, OnClickOKOld, OnClickCancel);
}

void ChangeNamePanel::AutoSetDefaultName() { NOT_BUILT(); }

void ChangeNamePanel::OnRndNameClick() { NOT_BUILT(); }

void ChangeNamePanel::OnClickOK() { NOT_BUILT(); }

void ChangeNamePanel::SendNewName2Server(const std::string& /*name*/) { NOT_BUILT(); }

void ChangeNamePanel::OnClickOKOld() { NOT_BUILT(); }

void ChangeNamePanel::sendChangeName() { NOT_BUILT(); }

void ChangeNamePanel::closePop() { NOT_BUILT(); }

void ChangeNamePanel::Clear() { NOT_BUILT(); }

void ChangeNamePanel::OnClickCancel() { NOT_BUILT(); }

std::string ChangeNamePanel::ChangedName() const { NOT_BUILT(); }
