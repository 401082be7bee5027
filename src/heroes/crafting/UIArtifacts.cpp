/*
 * Gathers the cells below its node on first use, keeps them, and passes a hero's id to each for
 * its sketch.
 */
#include "heroes/crafting/UIArtifacts.h"

#include "engine/object/Node.h"
#include "ui/grids/UICell.h"

namespace QuvUI {

DESCRIBE(UIArtifacts, Component) {}

const std::vector<Ref<UICell>>& UIArtifacts::Cells() {
  // While no cell has been found, each call searches again.
  if (mCells.empty()) {
    for (UICell* const cell : node().allBelow<UICell>(true)) mCells.push_back(cell);
  }
  return mCells;
}

void UIArtifacts::SetCellSketches(int heroId) {
  for (const Ref<UICell>& cell : Cells()) cell->SetCellSketch(heroId);
}

}  // namespace QuvUI
