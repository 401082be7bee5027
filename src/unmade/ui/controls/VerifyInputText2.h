// Keeps banned words off a label.
#pragma once

#include "engine/object/Component.h"

class Label;

class VerifyInputText2 : public Component {
 public:
  void onStart() override;
  void onFrame() override;

 private:
  Ref<Label> txtInput;
  float timeCount = 0;
  DESCRIBED(VerifyInputText2)
};
