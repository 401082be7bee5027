#include "heroes/data/HeroData.h"

DESCRIBE(HeroArtifactSkillLevel) {}

DESCRIBE(HeroData, AvatarData) {}

DESCRIBE(HeroState) {}

DESCRIBE(LieMingData) {}
