/*
 * Lists by name the fields of the challenge asset and of its two row types: taxes by townCenterLv
 * and resType, gems by times.
 */
#include "modes/ChallengeAssets.h"

namespace Pvp {

DESCRIBE(ChallengeAssets, DataAsset) { FIELDS(taxCfgs, gemCfgs, maxRank); }

Ref<ChallengeAssets> ChallengeAssets::Instance() { NOT_BUILT(); }

int ChallengeAssets::GetGem(int /*times*/) const { NOT_BUILT(); }

int ChallengeAssets::GetTax(int /*lv*/) const { NOT_BUILT(); }

DESCRIBE(ChallengeAssets::TaxConfig) { FIELDS(townCenterLv, resType, count); }

DESCRIBE(ChallengeAssets::GemConfig) { FIELDS(times, gem); }

}  // namespace Pvp
