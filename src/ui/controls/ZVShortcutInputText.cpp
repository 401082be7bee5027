#include "ui/controls/ZVShortcutInputText.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/widgets/TextInput.h"

namespace ZVTools {

DESCRIBE(ZVShortcutInputText, Component) { FUNCTIONS(AutoCreate); }

Ref<ZVShortcutInputText> ZVShortcutInputText::AutoCreate(Node* object) {
  TextInput* const input = object ? object->get<TextInput>() : nullptr;
  if (!input) return nullptr;
  auto* const shortcuts = object->getOrAdd<ZVShortcutInputText>();
  shortcuts->mInput = input;
  return shortcuts;
}

void ZVShortcutInputText::onFrame() {
  if (!mInput || !mInput->selected() || !Input::keyHeld(Key::Control)) return;
  if (Input::keyReleased(Key::V)) mInput->text(mInput->text() + Input::clipboard());
  if (Input::keyReleased(Key::C)) Input::clipboard(mInput->text());
}

}  // namespace ZVTools
