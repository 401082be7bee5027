/*
 * Ties a row to its data and index; moving or renumbering it later does not fill it again.
 */
#include "ui/lists/ScrollItem.h"

#include "engine/object/Node.h"

namespace ZVTools {

DESCRIBE(ScrollItem, Component) {
  PARTS(mSize);
  PROPERTIES(Size, Data, Index);
}

void ScrollItem::Init(const Value& data, int index) {
  mTgtData = data;
  mIndex = index;
}

void ScrollItem::Reposition(int index, Vec3 position) {
  mIndex = index;
  node().localPosition(position);
}

}  // namespace ZVTools
