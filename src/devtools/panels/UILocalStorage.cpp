#include "devtools/panels/UILocalStorage.h"

DESCRIBE(UILocalStorage, Component) {}
