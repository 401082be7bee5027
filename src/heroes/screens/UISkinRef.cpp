/*
 * Extends the ordinary item icon with a mark that is switched by the skin's config row.
 */
#include "heroes/screens/UISkinRef.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "heroes/data/cSkinType.h"
#include "inventory/items/Item.h"

namespace QuvUI {

DESCRIBE(UISkinRef, UIItemRef) { PARTS(sprSoulIcon, goNewHint); }

void UISkinRef::refresh(int exNum) {
  UIItemRef::refresh(exNum);
  if (!itRef || !sprSoulIcon) return;
  sprSoulIcon->picture("Pet_jigsaw_01");
  const auto row = std::dynamic_pointer_cast<Conf::SkinConf>(itRef->ItCf());
  // The mark is set both ways on each refresh, so an icon reused for another item does not keep
  // the old state. A row that is no SkinConf hides it.
  sprSoulIcon->node().active(row && row->skin_type == int(QuvData::cSkinType::Soul));
}

}  // namespace QuvUI
