/*
 * Describes the dialog that invites a player to join an alliance. Its buttons are set up from a
 * list of cBtnConf entries, each pairing a path with a bool.
 */
#include "alliance/QelJoinInviteDialogUI.h"

namespace QelTut {

DESCRIBE(QelJoinInviteDialogUI::cBtnConf) { FIELDS(path, bVal); }

DESCRIBE(QelJoinInviteDialogUI, QuvUI::ICustomDialog) {}

Ref<QelJoinInviteDialogUI> QelJoinInviteDialogUI::Instance() { NOT_BUILT(); }

void QelJoinInviteDialogUI::Init(Node* /*root*/) { NOT_BUILT(); }

void QelJoinInviteDialogUI::Open() { NOT_BUILT(); }

void QelJoinInviteDialogUI::Close() { NOT_BUILT(); }

void QelJoinInviteDialogUI::SetCheckOnce() { NOT_BUILT(); }

// One callback is passed for the whole list, so it has to tell the buttons apart itself.
void QelJoinInviteDialogUI::SetButtons(const std::vector<cBtnConf>& /*configs*/,
                                       const ClickDlg& /*callback*/) {
  NOT_BUILT();
}

void QelJoinInviteDialogUI::OnButtonClick(Node* /*go*/) { NOT_BUILT(); }

void QelJoinInviteDialogUI::SetUnionFlag(int /*flag*/) { NOT_BUILT(); }

void QelJoinInviteDialogUI::SetUnionDesc(
    const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& /*msg*/) {
  NOT_BUILT();
}

// Takes the pieces of the invitation one by one, where the other overload takes the whole server
// message. The two strings are adjacent: the operator's name comes first, then the alliance's.
void QelJoinInviteDialogUI::SetUnionDesc(int /*flag*/, const std::string& /*op_name*/,
                                         const std::string& /*union_name*/, int /*op_exp*/) {
  NOT_BUILT();
}

void QelJoinInviteDialogUI::SetupUIs() { NOT_BUILT(); }

}  // namespace QelTut
