#include "config/shop/RndNameConfManager.h"

namespace Conf {

DESCRIBE_ENUM(RndSk) { MEMBERS(Prefix, Name); }

DESCRIBE(RndNameConf) { FIELDS(category, val); }

DESCRIBE(RndNameConfManager, Conf::AConf) {}

void RndNameConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::string RndNameConfManager::GetRndName() { NOT_BUILT(); }

}  // namespace Conf
