#include "heroes/crafting/UIArtifacts.h"

namespace QuvUI {

DESCRIBE(UIArtifacts, Component) {}

const std::vector<Ref<UICell>>& UIArtifacts::Cells() { NOT_BUILT(); }

void UIArtifacts::SetCellSketches(int /*heroId*/) { NOT_BUILT(); }

}  // namespace QuvUI
