/*
 * Declares the protocol::c2s messages whose descriptions stand in the source of the same name,
 * each derived directly from ZVMessage.
 */
#pragma once

#include "net/ZVMessage.h"

namespace protocol::c2s {

// Several of these numbers return in protocol::s2c, such as 10000, 10006 and 11120; the first
// letter and the namespace keep the two types apart.
struct Ccmd10000 : ZVMessage {
  DESCRIBED(Ccmd10000)
};

struct Ccmd10001 : ZVMessage {
  DESCRIBED(Ccmd10001)
};

struct Ccmd10006 : ZVMessage {
  DESCRIBED(Ccmd10006)
};

struct Ccmd10010 : ZVMessage {
  DESCRIBED(Ccmd10010)
};

struct Ccmd10011 : ZVMessage {
  DESCRIBED(Ccmd10011)
};

struct Ccmd10050 : ZVMessage {
  DESCRIBED(Ccmd10050)
};

struct Ccmd10101 : ZVMessage {
  DESCRIBED(Ccmd10101)
};

struct Ccmd11000 : ZVMessage {
  DESCRIBED(Ccmd11000)
};

struct Ccmd11010 : ZVMessage {
  DESCRIBED(Ccmd11010)
};

struct Ccmd11100 : ZVMessage {
  DESCRIBED(Ccmd11100)
};

struct Ccmd11110 : ZVMessage {
  DESCRIBED(Ccmd11110)
};

struct Ccmd11120 : ZVMessage {
  DESCRIBED(Ccmd11120)
};

struct Ccmd30001 : ZVMessage {
  DESCRIBED(Ccmd30001)
};

struct Ccmd30020 : ZVMessage {
  DESCRIBED(Ccmd30020)
};

}  // namespace protocol::c2s
