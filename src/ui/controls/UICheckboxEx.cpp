/*
 * Keeps the state of a check box and shows it on its nodes. Clicks and outside calls go through
 * IsChecked to Set, which stores the state, refreshes the nodes and calls onStateChanged. A box
 * that becomes checked unchecks the others of its radio group, which ResetRadios gathers on
 * waking.
 */
#include "ui/controls/UICheckboxEx.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(UICheckboxEx, UIHoverEx) {
  PARTS(goDisplays, startsChecked, radioButtonRoot, backgroundSprite, checkSprite, showUIFirst);
  PROPERTIES(IsChecked);
  HANDLERS(OnClick, OnHover);
  FUNCTIONS(ResetRadios);
}

void UICheckboxEx::IsChecked(bool checked) {
  // A member of a group can't be unchecked from here; Refresh of another member does it by calling
  // Set directly.
  if (radioButtonRoot && !checked) return;
  startsChecked = checked;  // for a box that is set before its first frame
  Set(checked);
}

void UICheckboxEx::ResetRadios() {
  radioCks.clear();
  if (!radioButtonRoot) return;
  for (UICheckboxEx* const member : radioButtonRoot->allBelow<UICheckboxEx>(true)) {
    radioCks.emplace_back(member);
  }
}

void UICheckboxEx::OnClick() {
  if (running()) IsChecked(!mChecked);
}

void UICheckboxEx::OnHover(bool over) {
  // A checked box keeps its large scale, so pointing at it starts no tween.
  if (!mChecked) ShowHover(over);
}

void UICheckboxEx::onWake() {
  UIHoverEx::onWake();
  ResetRadios();
}

void UICheckboxEx::onStart() {
  // Shows the starting state without calling onStateChanged.
  mChecked = startsChecked;
  Refresh();
}

void UICheckboxEx::Set(bool checked) {
  mChecked = checked;
  if (showUIFirst) Refresh();
  onStateChanged(this);
  if (!showUIFirst) Refresh();
}

void UICheckboxEx::Refresh() {
  if (useScale) node().localScale(ScaleOf(mChecked));
  if (checkSprite) checkSprite->node().active(mChecked);
  if (mChecked) {
    const std::vector<Ref<UICheckboxEx>> group = radioCks;  // callbacks may change it
    for (const Ref<UICheckboxEx>& other : group) {
      if (!other || other == this) continue;
      // Cleared even for an unchecked member: if it has yet to start, onStart would otherwise
      // check it as a second one.
      other->startsChecked = false;
      if (other->mChecked) other->Set(false);
    }
  }
  for (const Ref<Node>& shown : goDisplays) {
    if (shown) shown->active(mChecked);
  }
}

DESCRIBE_ENUM(UICheckboxEx::Ck_Status) { MEMBERS(Normal, Checked); }
