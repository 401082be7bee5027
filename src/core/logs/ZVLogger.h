// The debug log for scripts.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVLogger : public Component {
 public:
  static ZVLogger* sInstance();

  void Log(const std::string& text);
  void LogError(const std::string& text);
  void LogWarning(const std::string& text);  // always, and to the engine's log only

  void onWake() override;
  DESCRIBED(ZVLogger)
};

}  // namespace ZVTools
