#pragma once

#include "channels/IPlatform.h"
#include "core/FileDownloadManager.h"

namespace QuvSP {

class ZVSdkAdapter : public IPlatform {
 public:
  struct CheckLoginHandler : ZVTools::IFileDownload {
    DESCRIBED(CheckLoginHandler)
  };
  DESCRIBED(ZVSdkAdapter)
};

}  // namespace QuvSP
