#include "api/GetRoleVatEvent.h"

DESCRIBE(GetRoleVatEvent, ZVSnsEvent) {}

DESCRIBE(GetRoleVatEvent::KeyNamesAttribute) {}

DESCRIBE(GetRoleVatEvent::RoleVarBaseData) {}

DESCRIBE(GetRoleVatEvent::ServerRoleGlobalData) {}

DESCRIBE(GetRoleVatEvent_RoleVarData, GetRoleVatEvent::RoleVarBaseData) {}

DESCRIBE(GetRoleVatEvent_ServerGuildData) {}
