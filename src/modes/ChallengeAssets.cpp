#include "modes/ChallengeAssets.h"

namespace Pvp {

DESCRIBE(ChallengeAssets, DataAsset) {}

DESCRIBE(ChallengeAssets::GemConfig) {}

DESCRIBE(ChallengeAssets::TaxConfig) {}

}  // namespace Pvp
