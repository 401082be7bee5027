#include "devtools/testers/UIExpansionBagsTester.h"

DESCRIBE(UIExpansionBagsTester, Component) {}
