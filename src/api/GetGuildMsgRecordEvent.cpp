#include "api/GetGuildMsgRecordEvent.h"

DESCRIBE(GetGuildMsgRecordEvent, ZVSnsEvent) {}

DESCRIBE(GetGuildMsgRecordEvent::NewMsgRecordData) {}

DESCRIBE(GetInviteMsgRecordEvent, ZVSnsEvent) {}

DESCRIBE(GetWorldMsgRecordEvent, ZVSnsEvent) {}

DESCRIBE(SendGuildMsgEvent, ZVSnsEvent) {}
