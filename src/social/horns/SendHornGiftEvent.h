#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct AcceptHornGiftEvent : ZVSnsEvent {
  struct ServerAcceptData : BaseServerData {
    DESCRIBED(ServerAcceptData)
  };
  DESCRIBED(AcceptHornGiftEvent)
};

struct ApplyHornGiftRequestEvent : ZVSnsEvent {
  struct ServerApplyData : BaseServerData {
    DESCRIBED(ServerApplyData)
  };
  DESCRIBED(ApplyHornGiftRequestEvent)
};

struct GetHornGiftPreviewEvent : ZVSnsEvent {
  struct ServerApplyPreviewData : BaseServerData {
    DESCRIBED(ServerApplyPreviewData)
  };
  DESCRIBED(GetHornGiftPreviewEvent)
};

struct SendHornGiftEvent : ZVSnsEvent {
  DESCRIBED(SendHornGiftEvent)
};

struct ServerUsedHornGiftData {
  DESCRIBED(ServerUsedHornGiftData)
};

}  // namespace QuvData
