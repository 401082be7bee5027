/*
 * Declares the role data event and its payload types, two of them nested and two defined after the
 * event and reached through aliases.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* Declared ahead so that the aliases inside GetRoleVatEvent can name these types before they are
   defined. */
struct GetRoleVatEvent_RoleVarData;
struct GetRoleVatEvent_ServerGuildData;

struct GetRoleVatEvent : ZVSnsEvent {
  struct KeyNamesAttribute {
    DESCRIBED(KeyNamesAttribute)
  };
  struct RoleVarBaseData {
    /* Lets a RoleVarData be deleted through a pointer to this base with its own destructor run. */
    virtual ~RoleVarBaseData() = default;
    DESCRIBED(RoleVarBaseData)
  };
  using RoleVarData = GetRoleVatEvent_RoleVarData;
  using ServerGuildData = GetRoleVatEvent_ServerGuildData;
  struct ServerRoleGlobalData {
    DESCRIBED(ServerRoleGlobalData)
  };
  DESCRIBED(GetRoleVatEvent)
};

/* Must follow GetRoleVatEvent, because its base is nested there and can be named only once the
   event is complete. */
struct GetRoleVatEvent_RoleVarData : GetRoleVatEvent::RoleVarBaseData {
  DESCRIBED(GetRoleVatEvent_RoleVarData)
};

struct GetRoleVatEvent_ServerGuildData {
  DESCRIBED(GetRoleVatEvent_ServerGuildData)
};
