#include "boot/UpdateCompatUtility.h"

DESCRIBE(UpdateCompatUtility) {}
