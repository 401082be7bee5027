#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"

DESCRIBE(GetOpponentEvent, ZVSnsEvent) {}

DESCRIBE(GetOpponentOrNpcRoleVarEvent, ZVSnsEvent) {}

DESCRIBE(GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData, GetRoleVatEvent_RoleVarData) {}
