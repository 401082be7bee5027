/*
 * Declares the prompt component with its nested award row type.
 */
#pragma once

#include "engine/object/Component.h"

namespace Tessaro {

class TessaroPromptBox : public Component {
 public:
  struct ResRef {
    DESCRIBED(ResRef)
  };
  DESCRIBED(TessaroPromptBox)
};

}  // namespace Tessaro
