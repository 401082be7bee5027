/*
 * Describes the equipment event and its record of code, equip, army and build, which Data makes
 * from the received reply through recordOf.
 */
#include "api/SendGetEquipsEvent.h"

#include "api/Reply.h"

DESCRIBE(SendGetEquipsEvent::EquipsData) { FIELDS(code, equip, army, build); }

DESCRIBE(SendGetEquipsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetEquipsEvent::EquipsData> SendGetEquipsEvent::Data() {
  return recordOf<EquipsData>(RecvData());
}
