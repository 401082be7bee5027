#include "ui/ScrollItem.h"

namespace ZVTools {

DESCRIBE(ScrollItem, Component) {}

}  // namespace ZVTools
