// Takes a code that brings a reward.
#pragma once

#include "engine/object/Component.h"

class Button;
class TextInput;
class ZVSnsEvent;

class UIRewardCode : public Component {
 public:
  Ref<TextInput> inputSystem;
  Ref<Button> btnBinding;

  void onStart() override;
  void sendCode();
  void onCodeSubmit(const std::string& /*text*/) {}
  bool onCodeEvent(const std::shared_ptr<ZVSnsEvent>& request);
  DESCRIBED(UIRewardCode)
};
