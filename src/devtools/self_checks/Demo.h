// Brings the scripts up to date, starts them and opens their screens, without the game around them.
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

class Label;
namespace SkrelFramework {
struct MsgLoadRes;
}

namespace QuvLua {

// Without fields; nothing reads it.
struct DebugConfAssets : DataAsset {
  DESCRIBED(DebugConfAssets)
};

class Demo : public Component {
 public:
  Ref<Label> txtInfos, txtLog;  // the program's folders, and how far the update is

  void onStart() override;
  void OnOpenNativeViewClick();
  void OnOpenPlixViewClick();

 private:
  void OnGameResChanged(SkrelFramework::MsgLoadRes& notice);
  void InitGameLuaEnv();
  DESCRIBED(Demo)
};

}  // namespace QuvLua
