#include "config/core/AssetsItem.h"

DESCRIBE(AssetsItem) {}
