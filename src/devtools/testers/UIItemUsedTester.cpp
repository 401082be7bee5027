#include "devtools/testers/UIItemUsedTester.h"

DESCRIBE(UIItemUsedTester, Component) {}
