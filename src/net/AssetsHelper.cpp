#include "net/AssetsHelper.h"

DESCRIBE(AssetsHelper) {}
