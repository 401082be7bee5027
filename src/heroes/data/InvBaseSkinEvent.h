#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvData {

struct InvBaseSkinEvent : ZVSnsEvent {
  DESCRIBED(InvBaseSkinEvent)
};

struct InvDecomposeSkinsEvent : InvBaseSkinEvent {
  DESCRIBED(InvDecomposeSkinsEvent)
};

struct InvDeleteSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvDeleteSkinEvent)
};

struct InvEnhanceLevelSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvEnhanceLevelSkinEvent)
};

struct InvEquipSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvEquipSkinEvent)
};

struct InvExchangeSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvExchangeSkinEvent)
};

struct InvIntegrateSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvIntegrateSkinEvent)
};

struct InvLuaSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvLuaSkinEvent)
};

struct InvMoveSkinsEvent : InvBaseSkinEvent {
  DESCRIBED(InvMoveSkinsEvent)
};

struct InvRefineSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvRefineSkinEvent)
};

struct InvSacrificeSkinEvent : InvBaseSkinEvent {
  DESCRIBED(InvSacrificeSkinEvent)
};

}  // namespace QuvData
