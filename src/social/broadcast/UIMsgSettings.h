#pragma once

#include "social/broadcast/AUiPop.h"

class UIMsgSettings : public AUiPop {
 public:
  DESCRIBED(UIMsgSettings)
};

class UIPlayerMsgSettings : public AUiPop {
 public:
  DESCRIBED(UIPlayerMsgSettings)
};
