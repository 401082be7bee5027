/*
 * Fills one dialog with a title, a message and a button for each caption, then reports the answer.
 * The public openers call Open and then Show, which builds the buttons and replaces the handlers
 * of the last question. A click or CloseDialog closes the window and goes through Tell, which
 * hides the parts and calls the handler. A handler gets either the caption or the place of the
 * button.
 */
#include "ui/dialogs/CustomDialogUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "l10n/LangMappingKeys.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;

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

void CustomDialogUI::Choose(const ChoiceDlg& chosen, const std::string& title,
                            const std::string& message, const std::vector<std::string>& captions,
                            bool closeOthers) {
  Open(closeOthers);
  Show(nullptr, title, message, captions);
  // Set after Show, which clears it.
  mChoiceHandler = chosen;
}

void CustomDialogUI::AskYes(const std::string& message, const Action& yes) {
  const auto answer = [yes](int button) {
    // The first caption is the yes; the second button gives 1 and closing gives -1, and neither
    // calls anything.
    if (button == 0) yes();
  };
  Choose({this, answer}, LangMappingKeys::DC_Message(), message,
         {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()}, false);
  // Must follow Choose, because Show puts the old box back.
  SetBox(true);
}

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
  mChoiceHandler = nullptr;
  for (const Ref<DialogButton>& button : mButtons) {
    // Destroyed at once, so that the old buttons are gone from the row before the new ones are
    // laid out.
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
  // No captions, so no buttons: CloseDialog is the way out, and the empty handler has nothing to
  // hear.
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
  Tell(nullptr);
}

void CustomDialogUI::OnButtonClick(DialogButton* button) {
  Close(false);
  Tell(button);
}

void CustomDialogUI::Tell(const DialogButton* chosen) {
  // The place in mButtons follows the order of the captions: the second of three gives 1.
  const auto place = std::ranges::find(mButtons, chosen, [](const auto& one) { return one.get(); });
  const int button = chosen ? static_cast<int>(place - mButtons.begin()) : -1;
  // The caption is copied, because a handler that opens the dialog anew destroys this button.
  const std::optional<std::string> caption =
      chosen ? std::optional(chosen->Result()) : std::nullopt;
  rootUI->active(false);
  ckDialog->node().active(false);
  // The check box lasts for one question; SetCheckBox has to be called again for the next.
  mCkHandler = nullptr;
  // They may open the dialog anew.
  const ResultDlg told = std::exchange(mResultHandler, nullptr);
  // At most one of the two is set: Choose passes Show no result handler, and the others leave the
  // choice handler cleared.
  const ChoiceDlg choice = std::exchange(mChoiceHandler, nullptr);
  told(caption);
  choice(button);
}

void CustomDialogUI::onWake() {
  QuvUIBase::onWake();
  *live<CustomDialogUI> = this;
}

void CustomDialogUI::onStart() {
  if (!ckDialog) return;
  // Subscribed once. The lambda reads mCkHandler when it is called, so each later SetCheckBox
  // needs no subscription of its own.
  ckDialog->changed += {this, [this](bool on) { mCkHandler(on); }};
  if (UIState() != State::Unknown) return;  // opened before its first frame
  rootUI->active(false);
  ckDialog->node().active(false);
}

DESCRIBE(CustomDialogUI, QuvUIBase) {
  PARTS(m_Title, m_Message, rootUI, rootButtons, prefabBtn, ckDialog, txtCk, sprOldBox, sprNewBox);
  HANDLERS(OnButtonClick, CloseDialog);
}
