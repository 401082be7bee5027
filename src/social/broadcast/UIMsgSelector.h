#pragma once

#include "engine/object/Component.h"

enum UIMsgSelector_GlobalMsgType : int;

enum UIMsgSelector_GlobalMsgType : int {
  IBI_COMMON_MESSAGE = 1000,
  IBI_EMPIRE_MESSAGE = 1001,
  IBI_COLORFUL_MESSAGE = 1002,
  IBI_DYNAMIC_MESSAGE = 1003
};

class UIMsgSelector : public Component {
 public:
  using GlobalMsgType = UIMsgSelector_GlobalMsgType;
  DESCRIBED(UIMsgSelector)
};
