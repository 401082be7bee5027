// Calls its runners once per frame, in every scene.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

struct IDownloadRunner;

class FileDownloadRunner : public Component {
 public:
  void AddRunner(IDownloadRunner* runner);  // once
  void RemoveRunner(IDownloadRunner* runner);

  void onFrame() override;

 private:
  std::vector<IDownloadRunner*> mRunners;
  DESCRIBED(FileDownloadRunner)
};

}  // namespace ZVTools
