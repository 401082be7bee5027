#include "scripting/LuaLocalPrefabs.h"

namespace QuvLua {

DESCRIBE(LuaLocalPrefabs, Component) {
  PARTS(uis);
  FUNCTIONS(GetUIPrefab);
}

Ref<Node> LuaLocalPrefabs::GetUIPrefab(const std::string& /*name*/) { NOT_BUILT(); }

void LuaLocalPrefabs::onWake() { NOT_BUILT(); }

void LuaLocalPrefabs::onDestroy() { NOT_BUILT(); }

DESCRIBE(LuaGameSound, Component) {
  PARTS(sfxName);
  HANDLERS(OnClick);
}

void LuaGameSound::OnClick() { NOT_BUILT(); }

DESCRIBE(QuvAutoStrings, Component) {
  PARTS(txtAss, uiTexts);
  FUNCTIONS(AutoSetAssetTexts);
}

void QuvAutoStrings::AutoSetAssetTexts() { NOT_BUILT(); }

void QuvAutoStrings::onStart() { NOT_BUILT(); }

}  // namespace QuvLua
