/*
 * Adds the soul picture and the hint to what UIItemRef draws; a layout may lack either part.
 */
#include "heroes/data/UIHeroSoulRef.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "inventory/items/Consumable.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulRef, UIItemRef) { PARTS(sprSoulIcon, goNewHint); }

void UIHeroSoulRef::refresh(int exNum) {
  UIItemRef::refresh(exNum);
  if (sprSoulIcon) sprSoulIcon->picture("Pet_jigsaw_01");
  const auto soul = std::dynamic_pointer_cast<Inv::HeroSoul>(itRef);
  // The hint goes off for an empty itRef and for items of another type.
  if (goNewHint) goNewHint->active(soul && !soul->IsSample() && soul->HasHint());
}

}  // namespace QuvUI
