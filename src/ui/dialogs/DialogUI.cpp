/*
 * Shows either a message or a line of input in one window and passes the answer to the handler
 * given with it. The short Init forms fill in the usual captions and end in the longest
 * InitComplex or InitInput. OK and Cancel meet in Answer, but OK first offers typed text to the
 * submit handler, which may refuse it. mIsDlgOpen marks a shown message and decides whether the
 * next one is dropped.
 */
#include "ui/dialogs/DialogUI.h"

#include "config/core/GameplayConfManager.h"
#include "config/shop/RndNameConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "l10n/LangMappingKeys.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/grids/UICustomGrid.h"

DESCRIBE(DialogUI, QuvUIBase) {
  PARTS(m_Title, m_Message, m_OK, m_Cancel, m_CancelButton, m_InputBox, btnRnd);
  HANDLERS(OnOKClick, OnCancelClick, OnSubmit, OnRndNameClick);
}

using Conf::LangMappingKeys;

void DialogUI::InitSimple(const std::string& message, const Caption& title, const Caption& ok) {
  InitSimple(deResult(), message, title, ok);
}

void DialogUI::InitSimple(const deResult& handler, const std::string& message, const Caption& title,
                          const Caption& ok) {
  InitComplex(handler, message, title.value_or(LangMappingKeys::DC_Message()),
              ok.value_or(LangMappingKeys::DC_OK()), std::nullopt, false);
}

void DialogUI::InitComplex(const deResult& handler, const std::string& message,
                           const Caption& title, const Caption& ok) {
  InitComplex(handler, message, title.value_or(LangMappingKeys::DC_Message()),
              ok.value_or(LangMappingKeys::DC_OK()), LangMappingKeys::DC_CANCEL(), false);
}

void DialogUI::InitComplex(const deResult& handler, const std::string& message,
                           const std::string& title, const std::string& ok,
                           const std::optional<std::string>& cancel, bool bForce) {
  if (mIsDlgOpen && !bForce) return;
  // A forced message is put below the present one: "A" and then "B" show as two lines. Title,
  // buttons and handler are those of the newer call.
  const std::string shown = mIsDlgOpen ? m_Message->text() + "\n" + message : message;
  Open(true);
  ShowButtons(title, ok, cancel);
  m_Message->text(shown);
  mResultHandler = handler;
  // Each kind of dialog clears the other's handler, since OnOKClick tells them apart by
  // mSubmitHandler.
  mSubmitHandler = nullptr;
  m_InputBox->active(false);
  m_Message->node().active(true);
  mIsDlgOpen = true;
}

void DialogUI::InitInput(const deSubmit& handler, const Caption& title,
                         const std::string& defaultText) {
  InitInput(handler, title.value_or(LangMappingKeys::DC_TITLE()), defaultText,
            LangMappingKeys::DC_OK(), std::nullopt, false);
}

void DialogUI::InitInput(const deSubmit& handler, const std::string& title,
                         const std::string& defaultText, const std::string& ok,
                         const std::optional<std::string>& cancel, bool focus) {
  Open(true);
  ShowButtons(title, ok, cancel);
  mResultHandler = nullptr;
  // mIsDlgOpen isn't raised for an input, so an input alone doesn't cause later messages to be
  // dropped.
  mSubmitHandler = handler;
  m_InputBox->active(true);
  if (TextInput* const input = m_InputBox->get<TextInput>()) {
    input->text(defaultText);
    input->selected(focus);
  }
  m_Message->node().active(false);
}

void DialogUI::ShowButtons(const std::string& title, const std::string& ok,
                           const std::optional<std::string>& cancel) {
  m_CancelButton->active(cancel.has_value());
  m_Title->text(title);
  m_OK->text(ok);
  m_Cancel->text(cancel.value_or(""));
  // The cancel button may have come or gone, so the buttons need a new layout. A dialog may have
  // either kind of grid, or none.
  if (auto* const grid = get<QuvUI::UICustomGrid>()) grid->repositionNow = true;
  if (auto* const row = node().firstBelow<UICenterGrid>()) row->Reposition();
}

void DialogUI::CloseDialog() { Close(false); }

void DialogUI::Withdraw(const deResult& handler) {
  // Only the one whose handler is still in place can withdraw; a message that has since come from
  // another stays.
  if (mIsDlgOpen && mResultHandler == handler) CloseDialog();
}

void DialogUI::SetRandomName(bool brnd) {
  auto* const settings = Conf::GameplayConfManager::Instance();
  // A setting below 1 leaves the button as it was, and no name is made up.
  if (settings->GetConfField(settings->cHasRandomNameKey) < 1) return;
  mRndName = brnd;
  ShowRandomButton();
  if (settings->GetConfField(settings->cAutoRandomNameKey) > 0) OnRndNameClick();
}

void DialogUI::ShowRandomButton() {
  if (!btnRnd) btnRnd = node().find("Panel/btnRnd");
  if (btnRnd) btnRnd->active(mRndName);
}

void DialogUI::OnOKClick() {
  // Lowered before the handler runs, so that a raised flag afterwards means it has opened a
  // message.
  mIsDlgOpen = false;
  if (mSubmitHandler) {
    TextInput* const input = m_InputBox->get<TextInput>();
    // The handler may open the dialog anew, with another one in its place.
    const deSubmit submit = std::exchange(mSubmitHandler, nullptr);
    if (!submit(input ? input->text() : "")) {
      // The text was refused: the handler goes back for the next try, unless a new input has
      // brought its own.
      if (!mSubmitHandler) mSubmitHandler = submit;
      if (input) input->selected(false);
      return;
    }
    // The text was accepted, but the handler has opened the dialog again; answering now would
    // close the new one.
    if (mSubmitHandler || mIsDlgOpen) return;
  }
  Answer(true);
}

void DialogUI::OnCancelClick() { Answer(false); }

void DialogUI::Answer(bool ok) {
  // Closed before the handler is called, and the handler is taken out first, so it can open the
  // next dialog without that one being closed or losing its handler.
  Close(false);
  std::exchange(mResultHandler, nullptr)(ok);
}

void DialogUI::OnSubmit(const std::string& /*text*/) { OnOKClick(); }

void DialogUI::OnRndNameClick() {
  if (TextInput* const input = m_InputBox->get<TextInput>()) {
    input->text(Conf::RndNameConfManager::Instance()->GetRndName());
  }
}

void DialogUI::onWake() {
  QuvUIBase::onWake();
  auto* const input = m_InputBox ? m_InputBox->get<TextInput>() : nullptr;
  // Submitting the line in the input counts as a click on OK.
  if (input) input->submitted += {this, &DialogUI::OnSubmit};
  ShowRandomButton();
}

void DialogUI::Close(bool immediately) {
  // However it closes, the next message is shown.
  mIsDlgOpen = false;
  QuvUIBase::Close(immediately);
  // The random button is for one dialog only; SetRandomName has to be called again after the next
  // opening.
  mRndName = false;
  ShowRandomButton();
}
