#include "api/GetUnionRedPacketEvent.h"

DESCRIBE(GetUnionRedPacketEvent, ZVSnsEvent) {}

DESCRIBE(GetUnionRedPacketEvent_RecvPeopleData) {}

DESCRIBE(GetUnionRedPacketEvent_RedPacketServerData) {}

DESCRIBE(GetUnionRedPacketEvent_UnionRedPacketRecvData) {}

DESCRIBE(GetUnionRedPacketStateEvent, ZVSnsEvent) {}
