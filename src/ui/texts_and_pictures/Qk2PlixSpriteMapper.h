// Nothing makes one here.
// Pictures by level.
#pragma once

#include "engine/object/Component.h"

class Image;

class Qk2PlixSpriteMapper : public Component {
 public:
  struct SpriteData {
    Ref<Image> sprite;
    std::vector<std::string> levelNames;  // from level 1

    void SetLevel(int lv);
    void AddSpriteName(const std::string& name) { levelNames.push_back(name); }
    DESCRIBED(SpriteData)
  };

  std::vector<SpriteData> sprites;

  // An idx outside the list does nothing. With hideLv0 the picture's node is switched off below
  // level 1 and on from level 1.
  void SetLevel(int idx, int lv, bool hideLv0);
  DESCRIBED(Qk2PlixSpriteMapper)
};
