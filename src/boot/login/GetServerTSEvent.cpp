/*
 * Takes the server's time in seconds from the reply; a missing or non-numeric value leaves
 * server_time unchanged.
 */
#include "boot/login/GetServerTSEvent.h"

DESCRIBE(GetServerTSEvent, ZVSnsEvent) {
  FIELDS(server_time);
  CONSTANTS(api_name);
}

void GetServerTSEvent::getData() {
  const std::shared_ptr<JsonMap>& reply = RecvData();
  const JsonValue* const time = reply ? reply->find("server_ts") : nullptr;
  if (time && time->isNumber()) server_time = time->as<double>();
}
