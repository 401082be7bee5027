#include "config/modes/ChallengeConfManager.h"

namespace Conf {

DESCRIBE(ChallengeConfManager, Conf::AConf) {}

DESCRIBE(ChallengeConfManager::ChallengeConf) {}

DESCRIBE(ChallengeConfManager::GemConfig) {}

DESCRIBE(ChallengeConfManager::TaxConfig) {}

}  // namespace Conf
