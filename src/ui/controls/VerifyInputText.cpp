/*
 * Two components that filter the text of an input as it changes and when it is submitted.
 * VerifyInputText passes it through the ban list, NameInputText through removeCharacter. Both look
 * up their input in onStart, and until then their handlers do nothing.
 */
#include "ui/controls/VerifyInputText.h"

#include "config/shop/BanConfManager.h"
#include "engine/widgets/TextInput.h"
#include "social/profile/BanString.h"

static std::string masked(const std::string& text) {
  return Conf::BanConfManager::Instance()->GetBanStringEx(text, false);
}

DESCRIBE(VerifyInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void VerifyInputText::OnInputChanged(const std::string& /*text*/) {
  // Filters what the input holds now, not the argument.
  if (txtInput) txtInput->text(masked(txtInput->text()));
}

void VerifyInputText::OnSubmit(const std::string& text) {
  if (txtInput) txtInput->text(masked(text));
}

void VerifyInputText::onStart() { txtInput = get<TextInput>(); }

DESCRIBE(NameInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void NameInputText::OnInputChanged(const std::string& /*text*/) {
  if (txtInput) txtInput->text(BanString::Instance()->removeCharacter(txtInput->text()));
}

// The argument goes unused here too: OnInputChanged reads the input itself.
void NameInputText::OnSubmit(const std::string& text) { OnInputChanged(text); }

void NameInputText::onStart() { txtInput = get<TextInput>(); }
