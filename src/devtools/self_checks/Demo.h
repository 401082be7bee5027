// Brings the scripts up to date and opens script screens.
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

class Label;

namespace QuvLua {

// Without fields; nothing reads it.
struct DebugConfAssets : DataAsset {
  DESCRIBED(DebugConfAssets)
};

class Demo : public Component {
 public:
  Ref<Label> txtInfos, txtLog;

  void onStart() override;
  void OnOpenNativeViewClick();
  void OnOpenPlixViewClick();

 private:
  void OnGameResChanged(float progress);
  void InitGameLuaEnv();
  DESCRIBED(Demo)
};

}  // namespace QuvLua
