/*
 * Declares an unbroken run of protocol::c2s messages, from 20000 to 20011, each derived directly
 * from ZVMessage.
 */
#pragma once

#include "net/ZVMessage.h"

namespace protocol::c2s {

// The same number names Scmd20000 in protocol::s2c, which lists a gold and a food amount, so the
// prefix matters.
struct Ccmd20000 : ZVMessage {
  DESCRIBED(Ccmd20000)
};

struct Ccmd20001 : ZVMessage {
  DESCRIBED(Ccmd20001)
};

struct Ccmd20002 : ZVMessage {
  DESCRIBED(Ccmd20002)
};

struct Ccmd20003 : ZVMessage {
  DESCRIBED(Ccmd20003)
};

struct Ccmd20004 : ZVMessage {
  DESCRIBED(Ccmd20004)
};

struct Ccmd20005 : ZVMessage {
  DESCRIBED(Ccmd20005)
};

struct Ccmd20006 : ZVMessage {
  DESCRIBED(Ccmd20006)
};

struct Ccmd20007 : ZVMessage {
  DESCRIBED(Ccmd20007)
};

struct Ccmd20008 : ZVMessage {
  DESCRIBED(Ccmd20008)
};

struct Ccmd20009 : ZVMessage {
  DESCRIBED(Ccmd20009)
};

struct Ccmd20010 : ZVMessage {
  DESCRIBED(Ccmd20010)
};

struct Ccmd20011 : ZVMessage {
  DESCRIBED(Ccmd20011)
};

}  // namespace protocol::c2s
