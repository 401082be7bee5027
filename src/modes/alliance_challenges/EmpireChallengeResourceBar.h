// How much of an alliance challenge's resource has been taken, on the battle screen. There is one
// for each resource.
#pragma once

#include "game/player/Resource.h"

class ClipPlayer;
class Image;
class Label;

struct EmpireChallengeResourceBar {
  Ref<Image> m_Bar;
  Ref<Label> m_Value;
  Ref<ClipPlayer> m_Animation;
  Resource m_Resource = RESOURCE_Gold;
  DESCRIBED(EmpireChallengeResourceBar)
};
