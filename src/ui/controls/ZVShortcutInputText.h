// Copy and paste for an input: Control with C and V.
#pragma once

#include "engine/object/Component.h"

class Node;
class TextInput;

namespace ZVTools {

class ZVShortcutInputText : public Component {
 public:
  static Ref<ZVShortcutInputText> AutoCreate(Node* object);  // none without an input
  void onStart() override;
  void onFrame() override;

 private:
  Ref<TextInput> mInput;
  DESCRIBED(ZVShortcutInputText)
};

}  // namespace ZVTools
