/*
 * Describes UICell with its parts and its handlers for clicks and drops.
 */
#include "ui/UICell.h"

DESCRIBE(UICell, Component) {
  PARTS(mParts, customParts, position, sprLocked, sketchSprite);
  HANDLERS(OnClick, OnDrop);
}

void UICell::IsLocked(bool /*locked*/) { NOT_BUILT(); }

void UICell::SetCellSketch(int /*hid*/) { NOT_BUILT(); }

// Returns an int, and any non-zero one, even if negative, reads as true where a less-than
// predicate is expected.
int UICell::sortCell(const UICell& /*a*/, const UICell& /*b*/) { NOT_BUILT(); }

void UICell::OnClick() { NOT_BUILT(); }

void UICell::OnDrop(Node* /*dropped*/) { NOT_BUILT(); }

void UICell::onDestroy() { NOT_BUILT(); }
