/*
 * Declares the union events, their reply records and the numbers of the union operations.
 * UnionStatus stands at global scope behind an alias, and the other two records are nested in
 * their events.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetUnionStatusEvent_UnionStatus;

/* The explicit numbers keep their meaning when members are reordered: Kick stays 2 wherever it
   stands. */
enum class UnionActType : int { Add = 0, Quit = 1, Kick = 2, Get = 3 };

struct CreateUnionEvent : ZVSnsEvent {
  DESCRIBED(CreateUnionEvent)
};

struct GetUnionStatusEvent : ZVSnsEvent {
  struct UnionCheckData {
    DESCRIBED(UnionCheckData)
  };
  using UnionStatus = GetUnionStatusEvent_UnionStatus;
  DESCRIBED(GetUnionStatusEvent)
};

struct GetUnionStatusEvent_UnionStatus {
  DESCRIBED(GetUnionStatusEvent_UnionStatus)
};

struct UnionOpEvent : ZVSnsEvent {
  struct ServerUnionOpData {
    DESCRIBED(ServerUnionOpData)
  };
  DESCRIBED(UnionOpEvent)
};

struct UpdateMemberResponsibilityEvent : ZVSnsEvent {
  DESCRIBED(UpdateMemberResponsibilityEvent)
};

struct UpdateUnionDataEvent : ZVSnsEvent {
  DESCRIBED(UpdateUnionDataEvent)
};
