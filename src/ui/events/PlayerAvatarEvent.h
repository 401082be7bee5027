// Events of the panels in which players choose their picture, frame, title and name.
#pragma once

#include "ui/events/NewEventDispatcher.h"

struct PlayerAvatarEvent : NewBaseEvent {
  static constexpr const char* Click = "Click";
  static constexpr const char* ChangeAvatar = "ChangeAvatar";
  static constexpr const char* ChangeFrame = "ChangeFrame";
  static constexpr const char* ChangeTitle = "ChangeTitle";
  static constexpr const char* ChangeName = "ChangeName";

  using NewBaseEvent::NewBaseEvent;
  DESCRIBED(PlayerAvatarEvent)
};
