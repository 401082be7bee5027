/*
 * Steps through a list of pictures and shows the one at mSelIndex. A click moves the index on and
 * calls onStateChanged; setSelected changes it silently.
 */
#include "ui/controls/UISwitchEx.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(UISwitchEx, UIHoverEx) {
  PARTS(selectedSprites);
  PROPERTIES(SelectedIndex);
  HANDLERS(OnClick, OnHover);
  FUNCTIONS(setSelected);
}

void UISwitchEx::setSelected(int index) {
  if (index == mSelIndex) return;
  mSelIndex = index;
  ShowState();
}

void UISwitchEx::OnClick() {
  // Goes round: with three sprites 0, 1, 2 and then 0 again. With none it stays at 0.
  mSelIndex = mSelIndex + 1 < static_cast<int>(selectedSprites.size()) ? mSelIndex + 1 : 0;
  ShowState();
  onStateChanged(this);
}

void UISwitchEx::OnHover(bool over) { ShowHover(over); }

void UISwitchEx::onWake() {
  UIHoverEx::onWake();
  if (selectedSprites.empty()) {
    for (Image* const sprite : node().allBelow<Image>(true)) selectedSprites.emplace_back(sprite);
  }
  ShowState();
}

void UISwitchEx::ShowState() {
  int state = 0;
  // An index outside the list matches no sprite and hides them all.
  for (const Ref<Image>& sprite : selectedSprites) sprite->node().active(state++ == mSelIndex);
}
