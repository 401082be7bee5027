#include "devtools/testers/UIDragTester.h"

DESCRIBE(UIDragTester, Component) {}
