/*
 * Declares the prompt record and its manager, of which only the manager is a component.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

struct PromptData {
  DESCRIBED(PromptData)
};

class PromptManager : public Component {
 public:
  DESCRIBED(PromptManager)
};

}  // namespace QuvUI
