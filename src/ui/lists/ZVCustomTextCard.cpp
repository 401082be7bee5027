/*
 * Writes the title and text of its data into the row and derives the row's height, background and
 * collider from them.
 */
#include "ui/lists/ZVCustomTextCard.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"

namespace ZVTools {

DESCRIBE(CustomTextData) { FIELDS(title, desc); }

DESCRIBE(ZVCustomTextCard, ScrollItem) {
  PARTS(spaceHeight, sprBg, txtTitle, txtDesc);
  FUNCTIONS(RecalculateSize);
}

void ZVCustomTextCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  RecalculateSize();
}

void ZVCustomTextCard::RecalculateSize() {
  const auto shown = Data().as<std::shared_ptr<CustomTextData>>();
  if (!shown) return;
  txtTitle->key(shown->title);
  txtDesc->key(shown->desc);
  // Measured after the new text is set, or the height would be that of the old one. A text 60 high
  // with a spaceHeight of 10 gives 70.
  mSize.y = spaceHeight + txtDesc->printedSize().y;
  if (sprBg) sprBg->size({sprBg->size().x, mSize.y});
  if (!get<BoxCollider>()) return;
  BoxCollider* const box = BoxCollider::fit(node());
  box->center.z -= 1;
  box->size.z = 0;
}

}  // namespace ZVTools
