#include "devtools/testers/UIStrengthenViewTest.h"

DESCRIBE(UIStrengthenViewTest, Component) {}
