#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ArtifactRestricionConf {
  DESCRIBED(ArtifactRestricionConf)
};

struct HeroSkillConfManager : Conf::BaseConf<HeroSkillConfManager> {
  DESCRIBED(HeroSkillConfManager)
};

struct SkillValConf {
  DESCRIBED(SkillValConf)
};

struct SkillValUpgradeConf {
  DESCRIBED(SkillValUpgradeConf)
};

}  // namespace Conf
