#include "base/PickTombstoneEvent.h"

namespace QuvData {

DESCRIBE(PickTombstoneEvent, ZVSnsEvent) {}

}  // namespace QuvData

DESCRIBE(ServerTombstoneData, QuvData::BaseServerData) {}
