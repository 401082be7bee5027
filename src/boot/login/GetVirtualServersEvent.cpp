/*
 * Asks for the game servers open to this device and turns the reply into plain records. setData
 * sends the player's device and site and the running channel; getData then reads the last server
 * played and the list. An entry that is not an object is skipped and a missing number becomes 0,
 * so one poor entry does not cost the others.
 */
#include "boot/login/GetVirtualServersEvent.h"

#include "boot/start/ServerConfig.h"
#include "channels/platform/IPlatform.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"

DESCRIBE(SenateData) { FIELDS(name, flag); }

DESCRIBE(CaesarData) { FIELDS(nickname, flag); }

DESCRIBE(GetVirtualServersEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetVirtualServersEvent::setData() {
  const PlayerData& player = ::player();
  const auto channel = QuvSP::IPlatform::Current();
  addJsonData("device_id", player.DT_ID);
  addJsonData("site_id", player.SITE_ID);
  addJsonData("channel_id", channel ? channel->ChannelId() : "-1");
  addJsonData("src_site_id", *ServerConfig::SrcIntSiteId);
}

void GetVirtualServersEvent::getData() {
  // After an error or without a reply the list stays empty, which LoginModeEx answers with a
  // message and a new request.
  if (CodeErr() != 0 || !RecvData()) return;
  const JsonValue* const last = RecvData()->find("last_play");
  mLastPlay = last ? jsToInt(*last) : 0;
  const JsonValue* const servers = RecvData()->find("servers");
  if (!servers || !servers->list()) return;
  for (const JsonValue& entry : *servers->list()) {
    if (!entry.map()) continue;
    const auto number = [&](const char* key) {
      const JsonValue* const value = entry.map()->find(key);
      return value ? jsEmptyToInt(*value) : 0;
    };
    // Leaves the pointer empty when the entry has no object under this key.
    const auto record = [&]<class T>(const char* key, std::shared_ptr<T>& filled) {
      const JsonValue* const value = entry.map()->find(key);
      if (!value || !value->map()) return;
      filled = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(*value);
    };
    const JsonValue* const name = entry.map()->find("name");
    const std::vector<std::string> parts = text::split(name ? jsToString(*name) : "", '#');
    ServerData server;
    if (!parts.empty()) server.name = parts[0];
    // "Alpha#12" gives the name Alpha and the number 12. Without a second part the number is the
    // count of servers kept so far, so the first one shows 0; skipped entries do not count.
    server.number = parts.size() > 1 ? parts[1] : std::to_string(mDataList.size());
    server.serverID = number("server_id");
    server.playerCount = number("players");
    server.onlineCount = number("online");
    server.wb_townLimit = number("wb_town_limit");
    server.open_datetime = number("open_datetime");
    server.has_ewar = number("has_ewar");
    server.has_artifact = number("has_artifact");
    server.has_wonder = number("has_wonder");
    server.has_fight = number("has_fight");
    server.site_id = number("site_id");
    server.has_blessing_limit = number("has_blessing_limit");
    server.has_town_level_limit = number("has_town_level_limit");
    record("senate", server.senate);
    record("governor", server.governor);
    // Nothing clears the list first, so a second call would append the same servers again.
    mDataList.push_back(std::move(server));
  }
}

DESCRIBE(GetVirtualServersEvent::ServerData) {
  FIELDS(name, number, serverID, playerCount, onlineCount, wb_townLimit, server_state, has_ewar,
         has_artifact, has_wonder, has_fight, site_id, has_blessing_limit, has_town_level_limit,
         open_datetime, senate, governor);
}
