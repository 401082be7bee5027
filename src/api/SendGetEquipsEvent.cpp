#include "api/SendGetEquipsEvent.h"

DESCRIBE(SendGetEquipsEvent, ZVSnsEvent) {}

DESCRIBE(SendGetEquipsEvent_EquipsData) {}
