/*
 * Reads the tax and gem tables of challenges and looks up the rank limit, the price of the next
 * purchase and the tax. Each getter calls CheckLazyLoad before it touches mCnf.
 */
#include "config/modes/ChallengeConfManager.h"

#include "config/core/TableFile.h"

namespace Conf {

DESCRIBE(ChallengeConfManager, Conf::AConf) {}

void ChallengeConfManager::ParseServerConf(const std::string& bts) {
  mCnf = *ReadLists<ChallengeConf>(DecodeTables(bts));
}

int ChallengeConfManager::MaxRank() {
  CheckLazyLoad();
  return mCnf.cnf_challenge_gems.empty() ? 0 : mCnf.cnf_challenge_gems.front().maxRank;
}

int ChallengeConfManager::GetGem(int times) {
  CheckLazyLoad();
  // The count is of purchases already made, so after 2 of them the row with times 3 is used.
  const auto row = std::ranges::find(mCnf.cnf_challenge_gems, times + 1, &GemConfig::times);
  return row == mCnf.cnf_challenge_gems.end() ? -1 : row->gem;
}

int ChallengeConfManager::GetTax(int lv) {
  CheckLazyLoad();
  int highest = 0;
  for (const TaxConfig& row : mCnf.cnf_challenge_tax) {
    if (row.townCenterLv == lv) return row.count;
    highest = std::max(highest, row.count);
  }
  // A level without a row pays the highest count: with 100 for level 5 and 300 for level 6, level
  // 9 pays 300.
  return highest;
}

DESCRIBE(ChallengeConfManager::GemConfig) { FIELDS(times, gem, maxRank); }

DESCRIBE(ChallengeConfManager::TaxConfig) { FIELDS(townCenterLv, resType, count); }

DESCRIBE(ChallengeConfManager::ChallengeConf) { FIELDS(cnf_challenge_tax, cnf_challenge_gems); }

}  // namespace Conf
