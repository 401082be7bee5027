#include "devtools/testers/UIHeroInfoTester.h"

DESCRIBE(UIHeroInfoTester, Component) {}
