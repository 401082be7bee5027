#include "devtools/testers/ScrollItemTest.h"

namespace ZVTools {

DESCRIBE(ScrollItemTest, Component) {}

}  // namespace ZVTools
