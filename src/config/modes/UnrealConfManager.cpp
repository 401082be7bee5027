#include "config/modes/UnrealConfManager.h"

namespace Conf {

DESCRIBE(HeroPropPlusConf) { FIELDS(townLevel, armorPlus, hpPlus, attackPlus, hpVar); }

DESCRIBE(UnrealConfManager, Conf::AConf) {}

void UnrealConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<HeroPropPlusConf> UnrealConfManager::GetHeroPropPlus(int /*townLevel*/) {
  NOT_BUILT();
}

}  // namespace Conf
