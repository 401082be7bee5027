// A button of the menu for another player.
#pragma once

#include "ui/NewEventDispatcher.h"

class UILabelEx;
enum class NewChatInfoPop_SelectType : int;
enum class PopNewChatSelect_SelectType : int;

class NewChatSelect : public NewEventDispatcher {
 public:
  Ref<UILabelEx> LabelEx;

  void init(PopNewChatSelect_SelectType type);
  void init(NewChatInfoPop_SelectType type);
  void OnClick();
  void Clear() {}
  PopNewChatSelect_SelectType CurrType() const { return currType; }
  NewChatInfoPop_SelectType NewCurrType() const { return newCurrType; }

 private:
  PopNewChatSelect_SelectType currType{};
  NewChatInfoPop_SelectType newCurrType{};
  DESCRIBED(NewChatSelect)
};
