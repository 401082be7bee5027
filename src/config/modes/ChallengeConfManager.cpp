#include "config/modes/ChallengeConfManager.h"

namespace Conf {

DESCRIBE(ChallengeConfManager, Conf::AConf) {}

void ChallengeConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

int ChallengeConfManager::MaxRank() { NOT_BUILT(); }

int ChallengeConfManager::GetGem(int /*times*/) { NOT_BUILT(); }

int ChallengeConfManager::GetTax(int /*lv*/) { NOT_BUILT(); }

DESCRIBE(ChallengeConfManager::GemConfig) { FIELDS(times, gem, maxRank); }

DESCRIBE(ChallengeConfManager::TaxConfig) { FIELDS(townCenterLv, resType, count); }

DESCRIBE(ChallengeConfManager::ChallengeConf) { FIELDS(cnf_challenge_tax, cnf_challenge_gems); }

}  // namespace Conf
