#include "ui/ScrollItem.h"

namespace ZVTools {

DESCRIBE(ScrollItem, Component) { PARTS(mSize); }

void ScrollItem::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

void ScrollItem::Reposition(int /*index*/, Vec3 /*position*/) { NOT_BUILT(); }

}  // namespace ZVTools
