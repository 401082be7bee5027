#pragma once

#include "core/FileDownloadManager.h"

namespace Conf {

struct AConf : ZVTools::IFileDownload {
  DESCRIBED(AConf)
};

struct IParseServerEx {
  virtual ~IParseServerEx() = default;
  DESCRIBED(IParseServerEx)
};

}  // namespace Conf
