#include "config/shop/BanConfManager.h"

namespace Conf {

DESCRIBE(BanConf) { FIELDS(id, ban_string); }

DESCRIBE(BanConfManager, Conf::AConf) {}

void BanConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::string BanConfManager::GetBanStringEx(const std::string& /*input*/, bool /*isRecursion*/) {
  NOT_BUILT();
}

bool BanConfManager::ContainsBanString(const std::string& /*input*/) { NOT_BUILT(); }

std::string BanConfManager::GetBanString(const std::string& /*input*/) { NOT_BUILT(); }

std::string BanConfManager::CachedBanString() { NOT_BUILT(); }

}  // namespace Conf
