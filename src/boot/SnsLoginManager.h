/*
 * Declares SnsLoginManager and the two events for a login and for friends.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

class SnsLoginManager : public Component {
 public:
  DESCRIBED(SnsLoginManager)
};

struct SnsPortFriendsEvent : ZVSnsEvent {
  DESCRIBED(SnsPortFriendsEvent)
};

struct SnsPortLoginEvent : ZVSnsEvent {
  DESCRIBED(SnsPortLoginEvent)
};
