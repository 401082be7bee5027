/*
 * Registers the component's two sprite parts, its one field and its two click handlers with the
 * engine.
 */
#include "heroes/bag/UIConfigCellRef.h"

DESCRIBE(UIConfigCellRef, Component) {
  PARTS(spriteQuality, spriteIcon);
  FIELDS(itemCf);
  HANDLERS(OnClick, OnDoubleClick);
}

void UIConfigCellRef::refreshUI() { NOT_BUILT(); }

void UIConfigCellRef::OnClick() { NOT_BUILT(); }

void UIConfigCellRef::OnDoubleClick() { NOT_BUILT(); }
