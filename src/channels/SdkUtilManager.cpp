#include "channels/SdkUtilManager.h"

DESCRIBE(SdkUtilManager, Component) {}

DESCRIBE_ENUM(SdkUtilManager::SdkSk) { MEMBERS(); }

DESCRIBE(SdkUtilManager::NdBuyInfo) {}
