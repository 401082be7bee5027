#include "devtools/testers/ScrollItemTest.h"

namespace ZVTools {

DESCRIBE(ScrollItemTest, Component) { PARTS(pfbItem); }

void ScrollItemTest::onStart() { NOT_BUILT(); }

DESCRIBE(ScrollItemTest::Data) { FIELDS(name, age); }

}  // namespace ZVTools
