/*
 * Declares AvatarData, an ObjectData that has its own type description.
 */
#pragma once

#include "game/ObjectData.h"

struct AvatarData : ObjectData {
  DESCRIBED(AvatarData)
};
