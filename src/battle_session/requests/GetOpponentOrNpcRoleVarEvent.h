#pragma once

#include "api/GetRoleVatEvent.h"
#include "net/ZVSnsEvent.h"

struct GetOpponentEvent : ZVSnsEvent {
  DESCRIBED(GetOpponentEvent)
};

struct GetOpponentOrNpcRoleVarEvent : ZVSnsEvent {
  struct RoleOrNpcVarData : GetRoleVatEvent_RoleVarData {
    DESCRIBED(RoleOrNpcVarData)
  };
  DESCRIBED(GetOpponentOrNpcRoleVarEvent)
};
