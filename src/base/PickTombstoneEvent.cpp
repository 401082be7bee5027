#include "base/PickTombstoneEvent.h"

DESCRIBE(ServerTombstoneData, QuvData::BaseServerData) { FIELDS(res); }

namespace QuvData {

DESCRIBE(PickTombstoneEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerTombstoneData> PickTombstoneEvent::Data() { NOT_BUILT(); }

}  // namespace QuvData
