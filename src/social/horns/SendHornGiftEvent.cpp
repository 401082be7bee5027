#include "social/horns/SendHornGiftEvent.h"

namespace QuvData {

DESCRIBE(AcceptHornGiftEvent, ZVSnsEvent) {}

DESCRIBE(AcceptHornGiftEvent::ServerAcceptData, BaseServerData) {}

DESCRIBE(ApplyHornGiftRequestEvent, ZVSnsEvent) {}

DESCRIBE(ApplyHornGiftRequestEvent::ServerApplyData, BaseServerData) {}

DESCRIBE(GetHornGiftPreviewEvent, ZVSnsEvent) {}

DESCRIBE(GetHornGiftPreviewEvent::ServerApplyPreviewData, BaseServerData) {}

DESCRIBE(SendHornGiftEvent, ZVSnsEvent) {}

DESCRIBE(ServerUsedHornGiftData) {}

}  // namespace QuvData
