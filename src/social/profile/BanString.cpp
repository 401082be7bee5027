#include "social/profile/BanString.h"

DESCRIBE(BanString, DataAsset) {}

DESCRIBE(BanStringOrder, DataAsset) {}
