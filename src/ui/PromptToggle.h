/*
 * Declares PromptToggle and its subclass FeedbackPrompt, which is thereby a component too.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class PromptToggle : public Component {
 public:
  DESCRIBED(PromptToggle)
};

class FeedbackPrompt : public PromptToggle {
 public:
  DESCRIBED(FeedbackPrompt)
};

}  // namespace QuvUI
