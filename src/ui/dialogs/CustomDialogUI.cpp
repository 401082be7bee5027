#include "ui/dialogs/CustomDialogUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "ui/grids/UICenterGrid.h"

DESCRIBE(DialogButton, Component) {
  PARTS(txtResult);
  HANDLERS(OnClick);
}

void DialogButton::Result(const std::string& caption) {
  mTxt = caption;
  txtResult->text(caption);
}

void DialogButton::OnClick() { evtButtonClick(this); }

CustomDialogUI* CustomDialogUI::sInstance() { return *live<CustomDialogUI>; }

void CustomDialogUI::InitComplex(const ResultDlg& resultHandler, const std::string& title,
                                 const std::string& message,
                                 const std::vector<std::string>& btnTxts) {
  Open(true);
  Show(resultHandler, title, message, btnTxts);
}

void CustomDialogUI::InitComplexOverlap(const ResultDlg& resultHandler, const std::string& title,
                                        const std::string& message,
                                        const std::vector<std::string>& btnTxts) {
  Open(false);
  Show(resultHandler, title, message, btnTxts);
}

void CustomDialogUI::Show(const ResultDlg& resultHandler, const std::string& title,
                          const std::string& message, const std::vector<std::string>& btnTxts) {
  SetBox(false);
  rootUI->active(true);
  m_Title->text(title);
  m_Message->text(message);
  mResultHandler = resultHandler;
  for (const Ref<DialogButton>& button : mButtons) {
    if (button) button->node().destroyNow();
  }
  mButtons.clear();
  for (const std::string& caption : btnTxts) {
    DialogButton* const button = Node::instantiate(prefabBtn.get(), &rootButtons->node());
    button->node().localPosition({});
    button->node().localScale(Vec3::one());
    button->node().active(true);
    button->Result(caption);
    button->evtButtonClick = {this, &CustomDialogUI::OnButtonClick};
    mButtons.push_back(button);
  }
  rootButtons->Reposition();
}

void CustomDialogUI::InitSimple(const std::string& title, const std::string& message) {
  InitComplex({}, title, message, {});
}

void CustomDialogUI::SetCheckBox(const CheckDlg& ckHandler, bool cked, const std::string& ckDesc) {
  mCkHandler = nullptr;  // it hears of the player's changes only
  txtCk->text(ckDesc);
  ckDialog->node().active(true);
  ckDialog->checked(cked);
  mCkHandler = ckHandler;
}

void CustomDialogUI::SetBox(bool bNew) {
  sprNewBox->active(bNew);
  sprOldBox->active(!bNew);
}

void CustomDialogUI::CloseDialog() {
  Close(true);
  SetBox(false);
  Tell({});
}

void CustomDialogUI::OnButtonClick(DialogButton* button) {
  Close(false);
  Tell(button->Result());
}

void CustomDialogUI::Tell(const std::optional<std::string>& caption) {
  rootUI->active(false);
  ckDialog->node().active(false);
  mCkHandler = nullptr;
  std::exchange(mResultHandler, nullptr)(caption);  // it may open the dialog anew
}

void CustomDialogUI::onWake() {
  QuvUIBase::onWake();
  *live<CustomDialogUI> = this;
}

void CustomDialogUI::onStart() {
  if (!ckDialog) return;
  ckDialog->changed += {this, [this](bool on) { mCkHandler(on); }};
  if (UIState() != State::Unknown) return;  // opened before its first frame
  rootUI->active(false);
  ckDialog->node().active(false);
}

void CustomDialogUI::onDestroy() {
  QuvUIBase::onDestroy();
  if (*live<CustomDialogUI> == this) *live<CustomDialogUI> = nullptr;
}

DESCRIBE(CustomDialogUI, QuvUIBase) {
  PARTS(m_Title, m_Message, rootUI, rootButtons, prefabBtn, ckDialog, txtCk, sprOldBox, sprNewBox);
  HANDLERS(OnButtonClick, CloseDialog);
}
