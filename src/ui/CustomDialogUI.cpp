/*
 * Describes a dialog and the button component that works with it. OnButtonClick of the dialog
 * takes a DialogButton, so one handler can serve any number of buttons. Captions come as a vector
 * of strings, and results go to a handler passed in by the caller.
 */
#include "ui/CustomDialogUI.h"

DESCRIBE(DialogButton, Component) {
  PARTS(txtResult);
  HANDLERS(OnClick);
}

void DialogButton::Result(const std::string& /*caption*/) { NOT_BUILT(); }

void DialogButton::OnClick() { NOT_BUILT(); }

DESCRIBE(CustomDialogUI, QuvUIBase) {
  PARTS(m_Title, m_Message, rootUI, rootButtons, prefabBtn, ckDialog, txtCk, sprOldBox, sprNewBox);
  HANDLERS(OnButtonClick);
}

CustomDialogUI* CustomDialogUI::sInstance() { NOT_BUILT(); }

// Takes exactly the same arguments as InitComplexOverlap, so a mix-up of the two isn't caught by
// the compiler.
void CustomDialogUI::InitComplex(const ResultDlg& /*resultHandler*/, const std::string& /*title*/,
                                 const std::string& /*message*/,
                                 const std::vector<std::string>& /*btnTxts*/) {
  NOT_BUILT();
}

void CustomDialogUI::InitComplexOverlap(const ResultDlg& /*resultHandler*/,
                                        const std::string& /*title*/,
                                        const std::string& /*message*/,
                                        const std::vector<std::string>& /*btnTxts*/) {
  NOT_BUILT();
}

// Has neither a result handler nor captions, so the caller can't learn from it how the dialog was
// answered.
void CustomDialogUI::InitSimple(const std::string& /*title*/, const std::string& /*message*/) {
  NOT_BUILT();
}

// The check box has a handler type of its own, CheckDlg, separate from the ResultDlg that the
// InitComplex methods take.
void CustomDialogUI::SetCheckBox(const CheckDlg& /*ckHandler*/, bool /*cked*/,
                                 const std::string& /*ckDesc*/) {
  NOT_BUILT();
}

void CustomDialogUI::SetBox(bool /*bNew*/) { NOT_BUILT(); }

void CustomDialogUI::CloseDialog() { NOT_BUILT(); }

void CustomDialogUI::OnButtonClick(DialogButton* /*button*/) { NOT_BUILT(); }

void CustomDialogUI::onWake() { NOT_BUILT(); }

void CustomDialogUI::onStart() { NOT_BUILT(); }

void CustomDialogUI::onDestroy() { NOT_BUILT(); }
