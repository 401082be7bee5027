#include "social/broadcast/GlobalMessageAsset.h"

DESCRIBE(GlobalMessageAsset, DataAsset) {}

DESCRIBE(GlobalMessageHelper) {}
