// The button that opens the lottery machine.
#pragma once

#include "engine/object/Component.h"

class LotteryGiftChooser : public Component {
 public:
  static Ref<LotteryGiftChooser> Instance();
  void Open();
  void OnClick() { Open(); }
  DESCRIBED(LotteryGiftChooser)
};
