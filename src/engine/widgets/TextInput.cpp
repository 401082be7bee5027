#include "engine/widgets/TextInput.h"

#include "engine/camera/Collider.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"

DESCRIBE(TextInput, Component) {
  PARTS(label, defaultText, maxLength, oneLine, password, change, submit, text_);
  PROPERTIES(text, selected);
  HANDLERS(OnSelect);
}

void TextInput::onStart() {
  if (label) label->markup = false;  // the player sees what was typed
  show();
}

void TextInput::text(std::string text) {
  text_ = std::move(text);
  show();
}

void TextInput::selected(bool on) {
  if (on != (UiCamera::selected() == &node())) UiCamera::select(on ? &node() : nullptr);
}

void TextInput::OnSelect(bool on) {
  selected_ = on && running();
  Input::typing(selected_);
  if (label) label->caret = selected_;
  show();
}

void TextInput::onDisable() {
  if (selected_) OnSelect(false);
  selected(false);
}

void TextInput::onFrame() {
  if (!selected_) return;
  const auto* collider = get<BoxCollider>();
  if (collider && !collider->enabled()) {
    selected(false);
    return;
  }
  if (label) label->caret = std::fmod(Clock::realNow(), 1) < 0.5;
  std::string before = text_;
  for (const char32_t letter : text::characters(Input::typedText())) {
    if (letter != '\n' || !oneLine) {
      text(edited(text_, letter, maxLength));
      continue;
    }
    tellChange(before);
    const std::string told = text_;  // handlers may set another one
    submit.call(told);
    submitted(told);
    if (!selected_) return;
    before = text_;
  }
  tellChange(before);
}

std::string TextInput::edited(std::string text, char32_t letter, int maxLength) {
  std::u32string letters = text::characters(text);
  if (letter == '\b') {
    if (!letters.empty()) letters.pop_back();
  } else if (maxLength <= 0 || letters.size() < static_cast<std::size_t>(maxLength)) {
    if (letter >= ' ' || letter == '\n') letters += letter;
  }
  return text::fromCharacters(letters);
}

void TextInput::tellChange(const std::string& before) {
  if (text_ == before) return;
  const std::string told = text_;
  change.call(told);
  changed(told);
}

// In letter heights; 0 has no limit. The text ends as far from the field's edge as it begins.
float TextInput::lineRoom() const {
  const bool begins = label->pivot == Pivot::Left && label->node().parent() == &node();
  const float margins = begins ? -2 * label->node().localPosition().x : 0;
  return (label->lineWidth > 0 ? label->lineWidth : margins) / label->letterSize();
}

void TextInput::show() {
  if (!label) return;
  std::u32string letters = text::characters(text_);
  if (password) letters.assign(letters.size(), U'*');
  // A line that is longer than its field shows the end while the player types, else the beginning.
  if (float room = oneLine ? lineRoom() : 0; room > 0) {
    const Ref<Font> font = label->font ? label->font : Font::standard();
    const auto fits = [&](char32_t letter) { return (room -= font->advance(letter)) >= 0; };
    if (selected_) {
      letters.erase(letters.begin(),
                    std::find_if_not(letters.rbegin(), letters.rend(), fits).base());
    } else {
      letters.erase(std::ranges::find_if_not(letters, fits), letters.end());
    }
  }
  if (letters.empty() && !selected_) {
    label->key(defaultText);
  } else {
    label->text(text::fromCharacters(letters));
  }
}
