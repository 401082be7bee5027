#include "devtools/testers/UIDragTester.h"

DESCRIBE(UIDragTester, Component) { PARTS(uiRef, rootDrag); }

void UIDragTester::onStart() { NOT_BUILT(); }
