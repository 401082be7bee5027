/*
 * Declares the union mail, help and recruit events; the recruit and help request events nest their
 * reply records.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendRecruitEvent : ZVSnsEvent {
  struct Data {
    DESCRIBED(Data)
  };
  DESCRIBED(SendRecruitEvent)
};

struct SendRequestUnionHelpEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SendRequestUnionHelpEvent)
};

struct SendUnionHelpEvent : ZVSnsEvent {
  DESCRIBED(SendUnionHelpEvent)
};

struct SendUnionMailEvent : ZVSnsEvent {
  DESCRIBED(SendUnionMailEvent)
};
