#include "devtools/panels/AutoNewApiTest.h"

DESCRIBE(AutoNewApiTest, Component) {}
