/*
 * Names the request for the server and turns its answer into a ServerTombstoneData record with the
 * player's resources.
 */
#include "base/nature/PickTombstoneEvent.h"

#include "game/player/ServerResData.h"
#include "net/requests/Reply.h"

DESCRIBE(ServerTombstoneData, QuvData::BaseServerData) { FIELDS(res); }

namespace QuvData {

DESCRIBE(PickTombstoneEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ServerTombstoneData> PickTombstoneEvent::Data() {
  return recordOf<ServerTombstoneData>(RecvData());
}

}  // namespace QuvData
