#include "config/assets/BloBundle.h"

DESCRIBE(BloBundle, DataAsset) {}

DESCRIBE(BloPacker, DataAsset) {}
