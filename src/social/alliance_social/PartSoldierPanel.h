// The request for troops in a row of the chat.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Slider;

class PartSoldierPanel : public NewEventDispatcher {
 public:
  Ref<Node> Btn_Donate, lblThanks;
  Ref<Slider> barStorage;

  void SetData(const std::string& playerId, const std::string& messageId, int current, int max);
  void OnClick();
  DESCRIBED(PartSoldierPanel)
};
