/*
 * Describes the server list event and its records; ServerData also lists senate and governor.
 * LoginModeEx tests the event's dataList() for being empty before it passes the event to the
 * server selection.
 */
#include "boot/GetVirtualServersEvent.h"

DESCRIBE(SenateData) { FIELDS(name, flag); }

DESCRIBE(CaesarData) { FIELDS(nickname, flag); }

DESCRIBE(GetVirtualServersEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetVirtualServersEvent::setData() { NOT_BUILT(); }

void GetVirtualServersEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetVirtualServersEvent::ServerData) {
  FIELDS(name, number, serverID, playerCount, onlineCount, wb_townLimit, server_state, has_ewar,
         has_artifact, has_wonder, has_fight, site_id, has_blessing_limit, has_town_level_limit,
         open_datetime, senate, governor);
}
