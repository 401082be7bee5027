#include "heroes/crafting/UIArtifacts.h"

namespace QuvUI {

DESCRIBE(UIArtifacts, Component) {}

}  // namespace QuvUI
