#pragma once

#include "social/broadcast/AUiPop.h"

enum class Prompt_Type : int {};

class UIInteractedSettings : public AUiPop {
 public:
  DESCRIBED(UIInteractedSettings)
};

class UIMsgPrompt : public AUiPop {
 public:
  DESCRIBED(UIMsgPrompt)
};
