#include "ui/Qk2PlixSpriteMapper.h"

DESCRIBE(Qk2PlixSpriteMapper, Component) {}

DESCRIBE(Qk2PlixSpriteMapper::SpriteData) {}
