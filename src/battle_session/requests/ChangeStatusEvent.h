#pragma once

#include "net/ZVSnsEvent.h"

struct ChangeShieldEvent : ZVSnsEvent {
  DESCRIBED(ChangeShieldEvent)
};

struct ChangeStatusEvent : ZVSnsEvent {
  DESCRIBED(ChangeStatusEvent)
};

struct EWarChangeStatusEvent : ChangeStatusEvent {
  DESCRIBED(EWarChangeStatusEvent)
};
