#pragma once

#include "engine/object/Component.h"

class MsgBase : public Component {
 public:
  DESCRIBED(MsgBase)
};

class MsgChat : public MsgBase {
 public:
  DESCRIBED(MsgChat)
};

class MsgNotify : public MsgBase {
 public:
  DESCRIBED(MsgNotify)
};

class MsgSendSoldier : public MsgBase {
 public:
  DESCRIBED(MsgSendSoldier)
};
