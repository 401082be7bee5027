#include "social/alliance_social/InvitationCodeUI.h"

DESCRIBE(InvitationCodeUI, QuvUIBase) {
  PARTS(m_InputBox);
  HANDLERS(OnOKClick, OnSubmit, OnCancelClick);
}

void InvitationCodeUI::Init() { NOT_BUILT(); }

void InvitationCodeUI::OnOKClick() { NOT_BUILT(); }

void InvitationCodeUI::OnSubmit(const std::string& /*text*/) { NOT_BUILT(); }

void InvitationCodeUI::OnCancelClick() { NOT_BUILT(); }

void InvitationCodeUI::CloseDialog() { NOT_BUILT(); }
