/*
 * Declares CollectGemAnim, a Component that has its own type description.
 */
#pragma once

#include "engine/object/Component.h"

class CollectGemAnim : public Component {
 public:
  DESCRIBED(CollectGemAnim)
};
