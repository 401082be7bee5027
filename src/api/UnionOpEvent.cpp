#include "api/UnionOpEvent.h"

DESCRIBE_ENUM(UnionActType) { MEMBERS(Add, Quit, Kick, Get); }

DESCRIBE(CreateUnionEvent, ZVSnsEvent) {}

DESCRIBE(GetUnionStatusEvent, ZVSnsEvent) {}

DESCRIBE(GetUnionStatusEvent::UnionCheckData) {}

DESCRIBE(GetUnionStatusEvent_UnionStatus) {}

DESCRIBE(UnionOpEvent, ZVSnsEvent) {}

DESCRIBE(UnionOpEvent::ServerUnionOpData) {}

DESCRIBE(UpdateMemberResponsibilityEvent, ZVSnsEvent) {}

DESCRIBE(UpdateUnionDataEvent, ZVSnsEvent) {}
