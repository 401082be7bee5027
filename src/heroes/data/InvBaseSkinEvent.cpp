#include "heroes/data/InvBaseSkinEvent.h"

namespace QuvData {

DESCRIBE(InvBaseSkinEvent, ZVSnsEvent) {}

DESCRIBE(InvDecomposeSkinsEvent, InvBaseSkinEvent) {}

DESCRIBE(InvDeleteSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvEnhanceLevelSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvEquipSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvExchangeSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvIntegrateSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvLuaSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvMoveSkinsEvent, InvBaseSkinEvent) {}

DESCRIBE(InvRefineSkinEvent, InvBaseSkinEvent) {}

DESCRIBE(InvSacrificeSkinEvent, InvBaseSkinEvent) {}

}  // namespace QuvData
