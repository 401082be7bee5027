/*
 * Declares ZVShortcutInputText as a described Component in ZVTools.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVShortcutInputText : public Component {
 public:
  DESCRIBED(ZVShortcutInputText)
};

}  // namespace ZVTools
