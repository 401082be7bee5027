/*
 * Edits a text at a caret and shows it in a label. While the field is selected, onFrame() passes
 * the typed letters to type(), which has take() apply them one at a time and then reports the
 * change. The caret is kept as behind_, the number of letters after it, so typing in front of it
 * leaves that number alone. Edits go through text(std::string), which calls show(); that scrolls a
 * long line, places the caret and cuts off what does not fit.
 */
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
  // The caret may not lie before the start of a shorter text, or the unsigned size - behind_ would
  // wrap around.
  behind_ = std::min(behind_, text::characters(text_).size());
  show();
}

void TextInput::selected(bool on) {
  if (on != (UiCamera::selected() == &node())) UiCamera::select(on ? &node() : nullptr);
}

void TextInput::OnSelect(bool on) {
  selected_ = on && running();
  Input::typing(selected_);
  // No letters behind it puts the caret at the end of the text.
  behind_ = first_ = 0;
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
  type(Input::typedText());
  show();  // the mark blinks
}

void TextInput::type(std::string_view letters) {
  std::string before = text_;
  for (const char32_t letter : text::characters(letters)) {
    if (letter != '\n' || !oneLine) {
      take(letter);
      continue;
    }
    tellChange(before);
    const std::string told = text_;  // handlers may set another one
    submit.call(told);
    submitted(told);
    if (!selected_) return;
    // Text that a handler set is the new base: for "ab\nc" and a handler that clears the field,
    // the changes "ab" and "c" are told, but not the clearing.
    before = text_;
  }
  tellChange(before);
}

// Letters come and go where the player types.
void TextInput::take(char32_t letter) {
  const std::u32string all = text::characters(text_);
  // With "abcd" and behind_ 1 the place is 3: an x gives "abcxd", and behind_ stays 1.
  const std::size_t place = all.size() - behind_;
  switch (letter) {
    case TypedHome:
      behind_ = all.size();
      break;
    case TypedEnd:
      behind_ = 0;
      break;
    case TypedLeft:
      behind_ = std::min(behind_ + 1, all.size());
      break;
    case TypedRight:
      behind_ -= behind_ > 0;
      break;
    case TypedDelete:
      if (behind_ == 0) break;
      // The letter to be removed is one of those behind the caret.
      --behind_;
      text(text::fromCharacters(all.substr(0, place) + all.substr(place + 1)));
      break;
    default:
      // The limit is tested here on the whole text, since edited() gets just the part before the
      // caret. Backspace has to pass, or it could not shorten a full field.
      if (letter != '\b' && maxLength > 0 && all.size() >= std::size_t(maxLength)) break;
      text(edited(text::fromCharacters(all.substr(0, place)), letter) +
           text::fromCharacters(all.substr(place)));
  }
}

std::string TextInput::edited(std::string text, char32_t letter, int maxLength) {
  std::u32string letters = text::characters(text);
  if (letter == '\b') {
    if (!letters.empty()) letters.pop_back();
  } else if (maxLength <= 0 || letters.size() < static_cast<std::size_t>(maxLength)) {
    if ((letter >= ' ' && letter != TypedDelete) || letter == '\n') letters += letter;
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
  // A label that begins at x = -90 may reach to 90: 180 units, or 9 letter heights at letter size
  // 20.
  const float margins = begins ? -2 * label->node().localPosition().x : 0;
  return (label->lineWidth > 0 ? label->lineWidth : margins) / label->letterSize();
}

// A line that is longer than its field shows the part where the player types, else the beginning.
void TextInput::scroll(const std::u32string& letters) {
  const float room = oneLine ? lineRoom() : 0;
  if (!selected_ || room <= 0) {
    first_ = 0;
    return;
  }
  const Ref<Font> font = label->font ? label->font : Font::standard();
  const auto width = [&](std::size_t from, std::size_t to) {
    float sum = 0;
    for (; from < to; ++from) sum += font->advance(letters[from]);
    return sum;
  };
  const std::size_t place = letters.size() - behind_;
  // The start moves right until the caret fits, then back left as long as the whole rest of the
  // line fits, so that no room stays empty after letters are deleted.
  first_ = std::min(first_, place);
  while (width(first_, place) > room) ++first_;
  while (first_ > 0 && width(first_ - 1, letters.size()) <= room) --first_;
}

void TextInput::show() {
  if (!label) return;
  std::u32string letters = text::characters(text_);
  // The stars come before scroll(), so that widths are measured on what is shown.
  if (password) letters.assign(letters.size(), U'*');
  scroll(letters);
  const bool isMarked = selected_ && std::fmod(Clock::realNow(), 1) < 0.5;
  label->caret = isMarked ? int(letters.size() - behind_ - first_) : -1;
  letters.erase(0, first_);
  if (float room = oneLine ? lineRoom() : 0; room > 0) {
    const Ref<Font> font = label->font ? label->font : Font::standard();
    const auto fits = [&](char32_t letter) { return (room -= font->advance(letter)) >= 0; };
    letters.erase(std::ranges::find_if_not(letters, fits), letters.end());
  }
  const bool untouched = letters.empty() && !selected_;
  label->alpha(untouched ? 0.55f : 1);  // nobody takes it for something typed
  if (untouched) {
    label->key(defaultText);
  } else {
    label->text(text::fromCharacters(letters));
  }
}
