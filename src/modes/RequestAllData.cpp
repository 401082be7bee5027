#include "modes/RequestAllData.h"

namespace SinglePlayEvents {

DESCRIBE(GetSingleMapEvents, ZVSnsEvent) {}

DESCRIBE(PurchaseEnergyData, CommonSnsEvent) {}

DESCRIBE(RequestAllData, CommonSnsEvent) {}

DESCRIBE(RequestEnergyData, CommonSnsEvent) {}

}  // namespace SinglePlayEvents
