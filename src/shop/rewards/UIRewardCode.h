// Takes a code that brings a reward.
#pragma once

#include "engine/object/Component.h"

class Button;
class TextInput;

namespace QuvData {
struct BaseServerData;
}  // namespace QuvData

class UIRewardCode : public Component {
 public:
  Ref<TextInput> inputSystem;
  Ref<Button> btnBinding;

  void onStart() override;
  void sendCode();
  void onCodeSubmit(const std::string& /*text*/) {}

 private:
  void onCodeEvent(const QuvData::BaseServerData& reply);
  DESCRIBED(UIRewardCode)
};
