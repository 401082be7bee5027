/*
 * Declares the common base of the message rows and the three rows that derive from it.
 */
#pragma once

#include "engine/object/Component.h"

class NewMsgBase : public Component {
 public:
  DESCRIBED(NewMsgBase)
};

class NewMsgNotify : public NewMsgBase {
 public:
  DESCRIBED(NewMsgNotify)
};

class NewMsgchat : public NewMsgBase {
 public:
  DESCRIBED(NewMsgchat)
};

class NewSystemMsgChat : public NewMsgBase {
 public:
  DESCRIBED(NewSystemMsgChat)
};
