#include "channels/YsdkProxy.h"

namespace QuvSP {

DESCRIBE(YSdkPayData, SdkApiData) {}

DESCRIBE(YsdkLoginData, SdkUserData) {}

DESCRIBE(YsdkPayResult) {}

DESCRIBE(YsdkProxy, ZVSdkAdapter) {}

DESCRIBE(YsdkProxy::CheckPayHandler, ZVTools::IFileDownload) {}

DESCRIBE(YsdkRoleData, SdkUserData) {}

}  // namespace QuvSP
