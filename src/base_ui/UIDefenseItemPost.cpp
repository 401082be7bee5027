#include "base_ui/UIDefenseItemPost.h"

namespace QuvUI {

DESCRIBE(UIDefenseItemPost, Component) {}

}  // namespace QuvUI
