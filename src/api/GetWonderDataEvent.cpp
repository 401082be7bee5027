#include "api/GetWonderDataEvent.h"

namespace SnsWonder {

DESCRIBE(EnhanceWonderDataEvent, ZVSnsEvent) {}

DESCRIBE(EnhanceWonderDataEvent::WonderCurrency) {}

DESCRIBE(EnhanceWonderDataEvent_ServerEnhanceData) {}

DESCRIBE(GetWonderDataEvent, ZVSnsEvent) {}

DESCRIBE(GetWonderDataEvent::WonderCurrency) {}

DESCRIBE(GetWonderDataEvent_ServerWonderData) {}

DESCRIBE(SaveWonderBuildingEvent, ZVSnsEvent) {}

DESCRIBE(SaveWonderBuildingEvent::ServerWonderData) {}

DESCRIBE(SaveWonderBuildingEvent::WonderCurrency) {}

}  // namespace SnsWonder
