#pragma once

#include "core/FileDownloadManager.h"
#include "engine/object/Component.h"

namespace SkrelFramework {

struct MsgLoadRes {
  DESCRIBED(MsgLoadRes)
};

class SkrelGameUpdater : public Component, public ZVTools::IFileDownload {
 public:
  enum class DLSk : int {};
  DESCRIBED(SkrelGameUpdater)
};

}  // namespace SkrelFramework
