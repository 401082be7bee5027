#pragma once

#include "social/chat/NewMsgBase.h"

class NewWorldMsgChat : public NewMsgBase {
 public:
  DESCRIBED(NewWorldMsgChat)
};
