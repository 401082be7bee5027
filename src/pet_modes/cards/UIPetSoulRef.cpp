/*
 * Draws the icon of a pet soul on top of the base item icon, with a badge taken from the soul's
 * row, and can copy itself for another soul.
 */
#include "pet_modes/cards/UIPetSoulRef.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "inventory/items/Item.h"
#include "pets/collection/PetItemConf.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetSoulRef, UIItemRef) { PARTS(sprSoulIcon); }

void UIPetSoulRef::refresh(int exNum) {
  UIItemRef::refresh(exNum);
  if (!itRef) return;
  // A sample is left where it is; other souls return to their last position when dragging is on.
  if (useDrag && !itRef->IsSample()) node().localPosition(mLastPos);
  if (!sprSoulIcon) return;
  const auto row = std::dynamic_pointer_cast<PetSoulConf>(itRef->ItCf());
  const bool marked = row && !row->soul_sprite.empty();
  // Switched off as well as on, since the icon may have shown a soul with a badge before.
  sprSoulIcon->node().active(marked);
  if (!marked) return;
  sprSoulIcon->picture(row->soul_sprite);
  // Follows picture, because the natural size is that of the picture now set.
  sprSoulIcon->naturalSize();
}

void UIPetSoulRef::SetToPosition(Node* parent, Vec3 position) {
  UIItemRef::SetToPosition(parent, position);
  if (node().parent() != parent) node().parent(parent);
  node().localPosition(position);
}

Ref<UIPetSoulRef> UIPetSoulRef::ClonePetSoulRef(const std::shared_ptr<Inv::Item>& soul) {
  const Ref<UIPetSoulRef> copy = QuvUIUtility::CreateInstance(this, node().parent());
  // Set before refresh, which stops early without an item.
  copy->itRef = soul;
  copy->refresh();
  copy->node().active(true);
  return copy;
}

}  // namespace QelPet
