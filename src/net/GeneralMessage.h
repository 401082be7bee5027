/*
 * Declares two branches of messages: those built on GeneralMessage and those directly on
 * ZVMessage.
 */
#pragma once

#include "net/ZVMessage.h"

namespace protocol::s2c {

struct GeneralMessage : ZVMessage {
  DESCRIBED(GeneralMessage)
};

struct GeneralMessageNew : GeneralMessage {
  DESCRIBED(GeneralMessageNew)
};

// This type and Scmd11010 are not GeneralMessages, so code that takes that base does not accept
// them.
struct Scmd11000 : ZVMessage {
  DESCRIBED(Scmd11000)
};

struct Scmd11010 : ZVMessage {
  DESCRIBED(Scmd11010)
};

struct Scmd11150 : GeneralMessage {
  DESCRIBED(Scmd11150)
};

// It is also a Scmd11150, so a chain of casts has to test for the New form first to tell the two
// apart.
struct Scmd11150New : Scmd11150 {
  DESCRIBED(Scmd11150New)
};

struct Scmd11151 : GeneralMessage {
  DESCRIBED(Scmd11151)
};

struct Scmd11151New : Scmd11151 {
  DESCRIBED(Scmd11151New)
};

struct Scmd11152 : GeneralMessage {
  DESCRIBED(Scmd11152)
};

struct Scmd11152New : Scmd11152 {
  DESCRIBED(Scmd11152New)
};

struct Scmd11153 : GeneralMessage {
  DESCRIBED(Scmd11153)
};

struct Scmd11153New : Scmd11153 {
  DESCRIBED(Scmd11153New)
};

struct Scmd11154 : GeneralMessage {
  DESCRIBED(Scmd11154)
};

}  // namespace protocol::s2c
