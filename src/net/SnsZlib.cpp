#include "net/SnsZlib.h"

DESCRIBE(SnsZlib) {}
