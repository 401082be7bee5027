#include "boot/DTLoginEvent.h"

DESCRIBE_ENUM(DTLoginEvent_DT_RET) { MEMBERS(); }

DESCRIBE(DTLoginEvent, ZVSnsEvent) {}

DESCRIBE(DTLoginEvent_ServerNoticeData) {}
