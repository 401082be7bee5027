#include "channels/MMProxy.h"

DESCRIBE(MMIapCodeAssets, DataAsset) {}

DESCRIBE(MMIapCodeAssets::MmIdMatcher) {}

DESCRIBE(MMProxy, Component) {}
