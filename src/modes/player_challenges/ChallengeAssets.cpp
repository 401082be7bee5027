/*
 * Loads the price tables once, on first use, and looks up what a challenge costs.
 */
#include "modes/player_challenges/ChallengeAssets.h"

#include "boot/start/GameDataLoader.h"

namespace Pvp {

DESCRIBE(ChallengeAssets, DataAsset) { FIELDS(taxCfgs, gemCfgs, maxRank); }

Ref<ChallengeAssets> ChallengeAssets::Instance() {
  static Static<Ref<ChallengeAssets>> instance;
  // A load that gave nothing is tried again at the next call.
  if (!*instance) *instance = GameDataLoader::Load<ChallengeAssets>(RES_NAME);
  return *instance;
}

int ChallengeAssets::GetGem(int times) const {
  // Rows count from 1, so after two challenges the price is in the row for the third.
  const auto row = std::ranges::find(gemCfgs, times + 1, &GemConfig::times);
  return row == gemCfgs.end() ? -1 : row->gem;
}

int ChallengeAssets::GetTax(int lv) const {
  int highest = 0;
  for (const TaxConfig& row : taxCfgs) {
    if (row.townCenterLv == lv) return row.count;
    highest = std::max(highest, row.count);
  }
  return highest;
}

DESCRIBE(ChallengeAssets::TaxConfig) { FIELDS(townCenterLv, resType, count); }

DESCRIBE(ChallengeAssets::GemConfig) { FIELDS(times, gem); }

}  // namespace Pvp
