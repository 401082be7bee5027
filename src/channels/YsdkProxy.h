#pragma once

#include "channels/SdkApiData.h"
#include "channels/ZVSdkAdapter.h"
#include "core/FileDownloadManager.h"

namespace QuvSP {

struct YSdkPayData : SdkApiData {
  DESCRIBED(YSdkPayData)
};

struct YsdkLoginData : SdkUserData {
  DESCRIBED(YsdkLoginData)
};

struct YsdkPayResult {
  DESCRIBED(YsdkPayResult)
};

class YsdkProxy : public ZVSdkAdapter {
 public:
  struct CheckPayHandler : ZVTools::IFileDownload {
    DESCRIBED(CheckPayHandler)
  };
  DESCRIBED(YsdkProxy)
};

struct YsdkRoleData : SdkUserData {
  DESCRIBED(YsdkRoleData)
};

}  // namespace QuvSP
