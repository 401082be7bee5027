#include "ui/controls/VerifyInputText.h"

#include "config/shop/BanConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/TextInput.h"
#include "social/profile/BanString.h"

static std::string masked(const std::string& text) {
  return Conf::BanConfManager::Instance()->GetBanStringEx(text, false);
}

DESCRIBE(VerifyInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void VerifyInputText::OnInputChanged(const std::string& /*text*/) {
  if (txtInput) txtInput->text(masked(txtInput->text()));
}

void VerifyInputText::OnSubmit(const std::string& text) {
  if (txtInput) txtInput->text(masked(text));
}

void VerifyInputText::onStart() { txtInput = get<TextInput>(); }

DESCRIBE(VerifyInputText2, Component) {}

void VerifyInputText2::onStart() { txtInput = get<Label>(); }

void VerifyInputText2::onFrame() {
  timeCount += Clock::stepTime();
  if (timeCount < 1) return;
  timeCount -= 1;
  txtInput->text(masked(txtInput->text()));
}

DESCRIBE(NameInputText, Component) { HANDLERS(OnInputChanged, OnSubmit); }

void NameInputText::OnInputChanged(const std::string& /*text*/) {
  if (txtInput) txtInput->text(BanString::Instance()->removeCharacter(txtInput->text()));
}

void NameInputText::OnSubmit(const std::string& text) { OnInputChanged(text); }

void NameInputText::onStart() { txtInput = get<TextInput>(); }
