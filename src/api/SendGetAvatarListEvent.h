/*
 * Declares the list and set events for avatars, frames and titles. A list event nests two records,
 * one for an entry and one for the whole reply, while a set event nests just its reply.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SendGetAvatarListEvent : ZVSnsEvent {
  struct AvatarData {
    DESCRIBED(AvatarData)
  };
  /* Kept apart from AvatarData because the code belongs to the reply as a whole, not to an entry. */
  struct GetAvatarData {
    DESCRIBED(GetAvatarData)
  };
  DESCRIBED(SendGetAvatarListEvent)
};

struct SendGetFrameListEvent : ZVSnsEvent {
  struct AvatarFrameData {
    DESCRIBED(AvatarFrameData)
  };
  struct GetAvatarFrameData {
    DESCRIBED(GetAvatarFrameData)
  };
  DESCRIBED(SendGetFrameListEvent)
};

struct SendGetTitleListEvent : ZVSnsEvent {
  struct AvatarTitleData {
    DESCRIBED(AvatarTitleData)
  };
  struct GetAvatarTitleData {
    DESCRIBED(GetAvatarTitleData)
  };
  DESCRIBED(SendGetTitleListEvent)
};

struct SendSetAvatarEvent : ZVSnsEvent {
  struct SetAvatarData {
    DESCRIBED(SetAvatarData)
  };
  DESCRIBED(SendSetAvatarEvent)
};

struct SendSetFrameEvent : ZVSnsEvent {
  struct SetAvatarFrameData {
    DESCRIBED(SetAvatarFrameData)
  };
  DESCRIBED(SendSetFrameEvent)
};

struct SendSetTitleEvent : ZVSnsEvent {
  struct SetAvatarTitleData {
    DESCRIBED(SetAvatarTitleData)
  };
  DESCRIBED(SendSetTitleEvent)
};
