// A button of the menus for the sender of a message.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class UILabelEx;

enum class NewChatSelect_SelectType : int {
  None = 0,
  VisitGuild = 1,
  VisitPlayer = 2,
  Provoke = 3,
  Shield = 4,
  Invite = 5,
  Join = 6,
  Jmpeach = 7,  // report him
  RedPacket = 8
};

class NewChatSelect : public NewEventDispatcher {
 public:
  using SelectType = NewChatSelect_SelectType;

  Ref<UILabelEx> LabelEx;

  void init(SelectType type);
  void OnClick();
  void Clear() {}
  SelectType CurrType() const { return currType; }

 private:
  SelectType currType{};
  DESCRIBED(NewChatSelect)
};
