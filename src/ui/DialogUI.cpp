/*
 * Describes DialogUI as a kind of QuvUIBase, with its parts and its handlers. Its opening calls
 * fall into three families, simple, complex and input, and the overloads in each differ by the
 * handler and the kind of text they take.
 */
#include "ui/DialogUI.h"

DESCRIBE(DialogUI, QuvUIBase) {
  PARTS(m_Title, m_Message, m_OK, m_Cancel, m_CancelButton, m_InputBox, btnRnd);
  // These names repeat those of the methods defined below, so rename both together.
  HANDLERS(OnOKClick, OnCancelClick, OnSubmit, OnRndNameClick);
}

void DialogUI::InitSimple(const std::string& /*message*/, const Caption& /*title*/,
                          const Caption& /*ok*/) {
  NOT_BUILT();
}

// The handler in front is what sets this overload apart from the one above.
void DialogUI::InitSimple(const deResult& /*handler*/, const std::string& /*message*/,
                          const Caption& /*title*/, const Caption& /*ok*/) {
  NOT_BUILT();
}

void DialogUI::InitComplex(const deResult& /*handler*/, const std::string& /*message*/,
                           const Caption& /*title*/, const Caption& /*ok*/) {
  NOT_BUILT();
}

// The texts are plain strings here, not Captions. Because cancel is optional, passing none can be
// told apart from passing an empty text.
void DialogUI::InitComplex(const deResult& /*handler*/, const std::string& /*message*/,
                           const std::string& /*title*/, const std::string& /*ok*/,
                           const std::optional<std::string>& /*cancel*/, bool /*bForce*/) {
  NOT_BUILT();
}

void DialogUI::InitInput(const deSubmit& /*handler*/, const Caption& /*title*/,
                         const std::string& /*defaultText*/) {
  NOT_BUILT();
}

// Takes a deSubmit where the complex form takes a deResult, with the same optional cancel text.
void DialogUI::InitInput(const deSubmit& /*handler*/, const std::string& /*title*/,
                         const std::string& /*defaultText*/, const std::string& /*ok*/,
                         const std::optional<std::string>& /*cancel*/, bool /*focus*/) {
  NOT_BUILT();
}

void DialogUI::CloseDialog() { NOT_BUILT(); }

void DialogUI::SetRandomName(bool /*brnd*/) { NOT_BUILT(); }

void DialogUI::OnOKClick() { NOT_BUILT(); }

void DialogUI::OnCancelClick() { NOT_BUILT(); }

void DialogUI::OnSubmit(const std::string& /*text*/) { NOT_BUILT(); }

void DialogUI::OnRndNameClick() { NOT_BUILT(); }

void DialogUI::onWake() { NOT_BUILT(); }

void DialogUI::Close(bool /*immediately*/) { NOT_BUILT(); }
