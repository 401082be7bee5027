#include "devtools/panels/ShowFPS.h"

DESCRIBE(ShowFPS, Component) {}
