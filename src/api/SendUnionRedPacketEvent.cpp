#include "api/SendUnionRedPacketEvent.h"

DESCRIBE(SendPersonalRedPacketEvent, ZVSnsEvent) {}

DESCRIBE(SendUnionRedPacketEvent, ZVSnsEvent) {}

DESCRIBE(SendUnionRedPacketEvent::RedPacketRecvData) {}

DESCRIBE(SendUnionRedPacketEvent_RedPacketSendData) {}

DESCRIBE(SendUnionRedPacketEvent_SPeopleData) {}

DESCRIBE(SendUnionRedPacketEvent_SRedPacketData) {}
