/*
 * Describes the SDK records; key click, product and user data share the base SdkApiData.
 */
#include "channels/SdkApiData.h"

namespace QuvSP {

DESCRIBE(SdkApiData) {}

DESCRIBE(SdkConf) {}

DESCRIBE(SdkKeyClickData, SdkApiData) {}

DESCRIBE(SdkProductData, SdkApiData) {}

DESCRIBE(SdkUserData, SdkApiData) {}

DESCRIBE(ZVSdkServerUser) {}

}  // namespace QuvSP
