#include "ui/InfiniteScrollView.h"

DESCRIBE_ENUM(ItemPivot) { MEMBERS(); }

DESCRIBE(ScrollPrefabDlg) {}

namespace ZVTools {

DESCRIBE(InfiniteScrollView, Component) {}

}  // namespace ZVTools
