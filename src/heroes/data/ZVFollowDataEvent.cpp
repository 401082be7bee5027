#include "heroes/data/ZVFollowDataEvent.h"

namespace QuvData {

DESCRIBE(ServerFollowData, BaseServerData) {}

DESCRIBE(ZVFollowDataEvent, ZVSnsEvent) {}

DESCRIBE(ZVAddFollowEvent, ZVFollowDataEvent) {}

DESCRIBE(ZVRemoveFollowEvent, ZVFollowDataEvent) {}

}  // namespace QuvData
