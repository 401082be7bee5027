#include "net/SnsGlobal.h"

DESCRIBE(SnsGlobal, Component) {}
