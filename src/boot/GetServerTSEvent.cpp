/*
 * Describes an sns event with a server_time field and an api_name constant.
 */
#include "boot/GetServerTSEvent.h"

DESCRIBE(GetServerTSEvent, ZVSnsEvent) {
  FIELDS(server_time);
  CONSTANTS(api_name);
}

void GetServerTSEvent::getData() { NOT_BUILT(); }
