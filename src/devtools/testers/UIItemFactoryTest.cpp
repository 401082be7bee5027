#include "devtools/testers/UIItemFactoryTest.h"

DESCRIBE(UIItemFactoryTest, Component) {}
