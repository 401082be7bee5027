/*
 * Shows one item configuration as a quality frame and an icon, and passes clicks on to its owner.
 * The owner sets itemCf and the two callbacks, then calls refreshUI().
 */
#include "devtools/testers/UIConfigCellRef.h"

#include "config/items/CompoundsConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "heroes/bag/UIItemRef.h"

DESCRIBE(UIConfigCellRef, Component) {
  PARTS(spriteQuality, spriteIcon);
  FIELDS(itemCf);
  HANDLERS(OnClick, OnDoubleClick);
}

void UIConfigCellRef::refreshUI() {
  spriteQuality->node().active(itemCf != nullptr);
  spriteIcon->node().active(itemCf != nullptr);
  // An empty cell has both images hidden by now; the rest reads itemCf.
  if (!itemCf) return;
  spriteQuality->picture(UIItemRef::PreItemStr + enumText(itemCf->quality));
  spriteIcon->picture(itemCf->sprite);
  spriteIcon->grey = std::dynamic_pointer_cast<Conf::CompoundsConf>(itemCf) ? 1 : 0;
}

void UIConfigCellRef::OnClick() { evtOnCellClick(this); }

void UIConfigCellRef::OnDoubleClick() { evtOnDoubleClick(this); }
