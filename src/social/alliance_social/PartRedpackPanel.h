// The red packet in a row of the chat.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Label;

class PartRedpackPanel : public NewEventDispatcher {
 public:
  Ref<Node> Btn_Donate;
  Ref<Label> lblMessage;

  void SetData(const std::string& playerId, const std::string& messageId, const std::string& text);
  void OnClick();
  DESCRIBED(PartRedpackPanel)
};
