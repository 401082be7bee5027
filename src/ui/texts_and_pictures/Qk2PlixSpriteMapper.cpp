/*
 * Picks a picture for a level: the component chooses the entry by index and may show or hide its
 * node, and the entry turns the level into a name.
 */
#include "ui/texts_and_pictures/Qk2PlixSpriteMapper.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(Qk2PlixSpriteMapper, Component) {
  PARTS(sprites);
  FUNCTIONS(SetLevel);
}

void Qk2PlixSpriteMapper::SetLevel(int idx, int lv, bool hideLv0) {
  if (idx < 0 || idx >= static_cast<int>(sprites.size())) return;
  SpriteData& entry = sprites[static_cast<std::size_t>(idx)];
  if (hideLv0) entry.sprite->node().active(lv > 0);
  entry.SetLevel(lv);
}

DESCRIBE(Qk2PlixSpriteMapper::SpriteData) { FIELDS(sprite, levelNames); }

void Qk2PlixSpriteMapper::SpriteData::SetLevel(int lv) {
  if (levelNames.empty()) return;
  const int last = static_cast<int>(levelNames.size()) - 1;
  // With three names, levels 0 and 1 give the first, 2 the second and 9 the third.
  sprite->picture(levelNames[static_cast<std::size_t>(num::clamp(lv - 1, 0, last))]);
}
