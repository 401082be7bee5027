/*
 * Declares the five account events in the QuvSP namespace, siblings that derive directly from
 * ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvSP {

struct SocialLoginEvent : ZVSnsEvent {
  // Nested in the login event but used by the other four as well, so a change here reaches every
  // one of them.
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(SocialLoginEvent)
};

struct SocialRegisterEvent : ZVSnsEvent {
  DESCRIBED(SocialRegisterEvent)
};

struct SocialRequestRegisterCodeEvent : ZVSnsEvent {
  DESCRIBED(SocialRequestRegisterCodeEvent)
};

struct SocialRequestResetCodeEvent : ZVSnsEvent {
  DESCRIBED(SocialRequestResetCodeEvent)
};

struct SocialResetEvent : ZVSnsEvent {
  DESCRIBED(SocialResetEvent)
};

}  // namespace QuvSP
