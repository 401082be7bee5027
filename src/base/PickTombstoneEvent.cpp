/*
 * Describes a server reply with one field, res, and the event that reads its received data as that
 * reply.
 */
#include "base/PickTombstoneEvent.h"

#include "api/Reply.h"
#include "game/ServerResData.h"

DESCRIBE(ServerTombstoneData, QuvData::BaseServerData) { FIELDS(res); }

namespace QuvData {

DESCRIBE(PickTombstoneEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerTombstoneData> PickTombstoneEvent::Data() {
  return recordOf<ServerTombstoneData>(RecvData());
}

}  // namespace QuvData
