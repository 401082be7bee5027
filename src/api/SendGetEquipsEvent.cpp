#include "api/SendGetEquipsEvent.h"

DESCRIBE(SendGetEquipsEvent::EquipsData) { FIELDS(code, equip, army, build); }

DESCRIBE(SendGetEquipsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetEquipsEvent::EquipsData> SendGetEquipsEvent::Data() { NOT_BUILT(); }
