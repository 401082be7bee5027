#include "ui/ZVCustomListView.h"

DESCRIBE_ENUM(eViewStatusSk) { MEMBERS(); }

namespace QuvUI {

DESCRIBE(ZVCustomListView, ZVItemView) {}

}  // namespace QuvUI
