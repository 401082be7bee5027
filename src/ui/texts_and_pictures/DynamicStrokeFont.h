// A font whose letters have an outline, which the font itself draws. Which letters it has decides
// what names players may take.
#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

class Font;

struct DynamicStrokeFont : DataAsset {
  Ref<Font> m_Font;
  int m_Size = 32;
  int m_StrokeWidth = 3;  // in pixels of a letter of that size

  bool HasCharacter(char32_t letter) const;
  DESCRIBED(DynamicStrokeFont)
};

// Has all labels drawn anew after a pause, when textures may have been lost.
class UIDynamicFontPlugins : public Component {
 public:
  void onPause(bool paused) override;
  DESCRIBED(UIDynamicFontPlugins)
};
