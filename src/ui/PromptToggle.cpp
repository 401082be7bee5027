#include "ui/PromptToggle.h"

namespace QuvUI {

DESCRIBE(PromptToggle, Component) {}

DESCRIBE(FeedbackPrompt, PromptToggle) {}

}  // namespace QuvUI
