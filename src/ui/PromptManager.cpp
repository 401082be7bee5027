#include "ui/PromptManager.h"

namespace QuvUI {

DESCRIBE(PromptData) {}

DESCRIBE(PromptManager, Component) {}

}  // namespace QuvUI
