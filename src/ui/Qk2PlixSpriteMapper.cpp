/*
 * Describes a component that holds sprites and the nested SpriteData, which pairs a sprite with
 * level names.
 */
#include "ui/Qk2PlixSpriteMapper.h"

DESCRIBE(Qk2PlixSpriteMapper, Component) { PARTS(sprites); }

void Qk2PlixSpriteMapper::SetLevel(int /*idx*/, int /*lv*/, bool /*hideLv0*/) { NOT_BUILT(); }

DESCRIBE(Qk2PlixSpriteMapper::SpriteData) { FIELDS(sprite, levelNames); }

void Qk2PlixSpriteMapper::SpriteData::SetLevel(int /*lv*/) { NOT_BUILT(); }
