/*
 * Declares the runner component and the IDownloadRunner interface of the objects it accepts.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class FileDownloadRunner : public Component {
 public:
  DESCRIBED(FileDownloadRunner)
};

struct IDownloadRunner {
  virtual ~IDownloadRunner() = default;
  DESCRIBED(IDownloadRunner)
};

}  // namespace ZVTools
