#include "config/units/HeroSkillConfManager.h"

namespace Conf {

DESCRIBE(ArtifactRestricionConf) {}

DESCRIBE(HeroSkillConfManager, Conf::AConf) {}

DESCRIBE(SkillValConf) {}

DESCRIBE(SkillValUpgradeConf) {}

}  // namespace Conf
