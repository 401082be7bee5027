#include "api/SendGetProfileEvent.h"

namespace QuvData {

DESCRIBE(SendCheckNameEvent, ZVSnsEvent) {}

DESCRIBE(ServerNickNameData, BaseServerData) {}

}  // namespace QuvData

DESCRIBE(SendChangeNameEvent, ZVSnsEvent) {}

DESCRIBE(SendChangeNameEvent::ChangeNameData, QuvData::BaseServerData) {}

DESCRIBE(SendGetProfileEvent, ZVSnsEvent) {}

DESCRIBE(SendGetProfileEvent_GetProfileData) {}
