/*
 * Implements three components for script screens: templates found by name, a sound on click, and
 * labels filled from a JSON asset. LuaLocalPrefabs registers itself when it wakes, so the static
 * GetUIPrefab works without an instance at hand.
 */
#include "scripting/LuaLocalPrefabs.h"

#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/TextAsset.h"
#include "engine/widgets/Label.h"
#include "game/effects_and_sound/QuvMusicManager.h"

namespace QuvLua {

DESCRIBE(LuaLocalPrefabs, Component) {
  PARTS(uis);
  FUNCTIONS(GetUIPrefab);
}

Ref<Node> LuaLocalPrefabs::GetUIPrefab(const std::string& name) {
  if (!*live<LuaLocalPrefabs>) return nullptr;
  for (const Ref<Node>& original : (*live<LuaLocalPrefabs>)->uis) {
    // The first match wins. The original itself is returned, not a copy, so a change to it is seen
    // by whoever asks next.
    if (original && original->name == name) return original;
  }
  return nullptr;
}

void LuaLocalPrefabs::onWake() {
  *live<LuaLocalPrefabs> = this;
  node().survivesScenes = true;
}

void LuaLocalPrefabs::onDestroy() { *live<LuaLocalPrefabs> = nullptr; }

DESCRIBE(LuaGameSound, Component) {
  PARTS(sfxName);
  HANDLERS(OnClick);
}

void LuaGameSound::OnClick() {
  if (QuvMusicManager* const sounds = QuvMusicManager::instance()) sounds->PlaySE(sfxName);
}

DESCRIBE(QuvAutoStrings, Component) {
  PARTS(txtAss, uiTexts);
  FUNCTIONS(AutoSetAssetTexts);
}

void QuvAutoStrings::onStart() { AutoSetAssetTexts(); }

void QuvAutoStrings::AutoSetAssetTexts() {
  const JsonValue texts = txtAss ? VqJson::RuntimeJSON::jsonDecode(txtAss->text()) : JsonValue();
  // Without an asset, or when the JSON is not a map, the labels keep their texts.
  if (!texts.map()) return;
  for (Label* const label : node().allBelow<Label>(true)) {
    const JsonValue* const text = texts.map()->find(label->node().name);
    if (text && label->node().tag == "autoComponents") label->text(text->text());
  }
}

}  // namespace QuvLua
