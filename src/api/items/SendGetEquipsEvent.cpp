/*
 * Fetches the worn blessings in three lists, which Data() reads from the reply on each call.
 */
#include "api/items/SendGetEquipsEvent.h"

#include "net/requests/Reply.h"

DESCRIBE(SendGetEquipsEvent::EquipsData) { FIELDS(code, equip, army, build); }

DESCRIBE(SendGetEquipsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetEquipsEvent::EquipsData> SendGetEquipsEvent::Data() {
  return recordOf<EquipsData>(RecvData());
}
