// Small components for the screens of scripts.
#pragma once

#include "engine/object/Component.h"

class Label;
class TextAsset;

namespace QuvLua {

// Templates that come with the program. The one that woke last is asked.
class LuaLocalPrefabs : public Component {
 public:
  std::vector<Ref<Node>> uis;

  static Ref<Node> GetUIPrefab(const std::string& name);  // none when it is missing
  void onWake() override;
  void onDestroy() override;
  DESCRIBED(LuaLocalPrefabs)
};

// A sound when its node is clicked.
class LuaGameSound : public Component {
 public:
  std::string sfxName;

  void OnClick();
  DESCRIBED(LuaGameSound)
};

// Fills the labels below it that have the tag "autoComponents": the text asset is a JSON map from
// their names to texts.
class QuvAutoStrings : public Component {
 public:
  Ref<TextAsset> txtAss;
  std::vector<Ref<Label>> uiTexts;

  void AutoSetAssetTexts();
  void onStart() override;
  DESCRIBED(QuvAutoStrings)
};

}  // namespace QuvLua
