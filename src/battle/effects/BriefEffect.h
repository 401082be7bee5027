// Takes an effect back some time after it is shown.
#pragma once

#include "engine/object/Component.h"

class BriefEffect : public Component {
 public:
  float time = 1.5f;  // seconds

  void onEnable() override;

 private:
  Routine GiveBack();
  DESCRIBED(BriefEffect)
};
