/*
 * Adds copy and paste to a text input while it is selected. AutoCreate attaches it to a node from
 * outside; a component placed by hand finds its input in onStart.
 */
#include "ui/controls/ZVShortcutInputText.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/widgets/TextInput.h"

namespace ZVTools {

DESCRIBE(ZVShortcutInputText, Component) { FUNCTIONS(AutoCreate); }

Ref<ZVShortcutInputText> ZVShortcutInputText::AutoCreate(Node* object) {
  TextInput* const input = object ? object->get<TextInput>() : nullptr;
  if (!input) return nullptr;
  // A second call for the same node gives back the component it has already.
  auto* const shortcuts = object->getOrAdd<ZVShortcutInputText>();
  shortcuts->mInput = input;
  return shortcuts;
}

void ZVShortcutInputText::onStart() {
  if (!mInput) mInput = get<TextInput>();
}

void ZVShortcutInputText::onFrame() {
  if (!mInput || !mInput->selected()) return;
  if (Input::releasedWithControl(Key::V)) {
    const std::string pasted = Input::clipboard();  // a line break in it submits nothing
    // TypedEnd goes ahead of the pasted text. In a one-line input each line break becomes a space.
    mInput->type(char(TypedEnd) + (mInput->oneLine ? text::replace(pasted, "\n", " ") : pasted));
  }
  // The text of a password input is never put on the clipboard.
  if (Input::releasedWithControl(Key::C) && !mInput->password) Input::clipboard(mInput->text());
}

}  // namespace ZVTools
