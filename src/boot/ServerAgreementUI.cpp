/*
 * Describes an announcement window with accept and decline handlers. Its data adds an isNew field
 * to the base announcement data, and its buttons are grouped in UIBtnRef.
 */
#include "boot/ServerAgreementUI.h"

DESCRIBE(ServerAgreementUI::AgreementData, ServerAnnounceLog_AnnounceData) { FIELDS(isNew); }

DESCRIBE(ServerAgreementUI, ServerAnnounceLog) {
  PARTS(txtTitle, uiRef);
  HANDLERS(OnAcceptClick, OnDeclineClick);
}

void ServerAgreementUI::Init() { NOT_BUILT(); }

// This two-argument form hides the base's one-argument InitWithData for calls made through
// ServerAgreementUI. The handler is passed an int, not a bool.
void ServerAgreementUI::InitWithData(const std::shared_ptr<AgreementData>& /*data*/,
                                     const Delegate<void(int result)>& /*handler*/) {
  NOT_BUILT();
}

void ServerAgreementUI::SettingButtons(const AgreementData& /*data*/) { NOT_BUILT(); }

void ServerAgreementUI::OnAcceptClick() { NOT_BUILT(); }

void ServerAgreementUI::OnDeclineClick() { NOT_BUILT(); }

DESCRIBE(ServerAgreementUI::UIBtnRef) { FIELDS(btnAccept, ckAccept, btnDecline, btnClose); }

// Const, as is SetInvalid, so neither can replace the four button fields themselves.
void ServerAgreementUI::UIBtnRef::SetNew(bool /*isNew*/) const { NOT_BUILT(); }

void ServerAgreementUI::UIBtnRef::SetInvalid() const { NOT_BUILT(); }
