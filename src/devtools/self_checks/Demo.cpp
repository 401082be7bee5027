#include "devtools/self_checks/Demo.h"

namespace QuvLua {

DESCRIBE(DebugConfAssets, DataAsset) {}

DESCRIBE(Demo, Component) {
  PARTS(txtInfos, txtLog);
  HANDLERS(OnOpenNativeViewClick, OnOpenPlixViewClick);
}

void Demo::onStart() { NOT_BUILT(); }

void Demo::OnOpenNativeViewClick() { NOT_BUILT(); }

void Demo::OnOpenPlixViewClick() { NOT_BUILT(); }

void Demo::OnGameResChanged(float /*progress*/) { NOT_BUILT(); }

void Demo::InitGameLuaEnv() { NOT_BUILT(); }

}  // namespace QuvLua
