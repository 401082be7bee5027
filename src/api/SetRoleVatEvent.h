/*
 * Declares SetRoleVatEvent as a ZVSnsEvent without nested types.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SetRoleVatEvent : ZVSnsEvent {
  DESCRIBED(SetRoleVatEvent)
};
