#pragma once

#include "game/AvatarData.h"

struct HeroArtifactSkillLevel {
  DESCRIBED(HeroArtifactSkillLevel)
};

struct HeroData : AvatarData {
  DESCRIBED(HeroData)
};

struct HeroState {
  DESCRIBED(HeroState)
};

struct LieMingData {
  DESCRIBED(LieMingData)
};
