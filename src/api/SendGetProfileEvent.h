/*
 * Declares the profile and name events with their reply records. The name check and its record are
 * in namespace QuvData and the rest is at global scope, which is why ChangeNameData has to qualify
 * its base class.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

// Lets the alias in SendGetProfileEvent name the record before it is defined.
struct SendGetProfileEvent_GetProfileData;

namespace QuvData {

struct SendCheckNameEvent : ZVSnsEvent {
  DESCRIBED(SendCheckNameEvent)
};

struct ServerNickNameData : BaseServerData {
  DESCRIBED(ServerNickNameData)
};

}  // namespace QuvData

struct SendChangeNameEvent : ZVSnsEvent {
  struct ChangeNameData : QuvData::BaseServerData {
    DESCRIBED(ChangeNameData)
  };
  DESCRIBED(SendChangeNameEvent)
};

struct SendGetProfileEvent : ZVSnsEvent {
  using GetProfileData = SendGetProfileEvent_GetProfileData;
  DESCRIBED(SendGetProfileEvent)
};

struct SendGetProfileEvent_GetProfileData {
  DESCRIBED(SendGetProfileEvent_GetProfileData)
};
