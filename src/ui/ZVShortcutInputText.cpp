/*
 * Describes a component without parts; AutoCreate takes a plain Node and returns a Ref.
 */
#include "ui/ZVShortcutInputText.h"

namespace ZVTools {

DESCRIBE(ZVShortcutInputText, Component) {}

Ref<ZVShortcutInputText> ZVShortcutInputText::AutoCreate(Node* /*object*/) { NOT_BUILT(); }

void ZVShortcutInputText::onFrame() { NOT_BUILT(); }

}  // namespace ZVTools
