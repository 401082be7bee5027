/*
 * Declares the protocol::s2c messages as direct children of ZVMessage, along with ServerList,
 * which is a plain struct. Their fields are listed in the source.
 */
#pragma once

#include "net/ZVMessage.h"

namespace protocol::s2c {

struct Scmd10000 : ZVMessage {
  DESCRIBED(Scmd10000)
};

struct Scmd10001 : ZVMessage {
  DESCRIBED(Scmd10001)
};

struct Scmd10004 : ZVMessage {
  DESCRIBED(Scmd10004)
};

struct Scmd10006 : ZVMessage {
  DESCRIBED(Scmd10006)
};

struct Scmd10007 : ZVMessage {
  DESCRIBED(Scmd10007)
};

struct Scmd10008 : ZVMessage {
  DESCRIBED(Scmd10008)
};

struct Scmd10011 : ZVMessage {
  DESCRIBED(Scmd10011)
};

struct Scmd10040 : ZVMessage {
  DESCRIBED(Scmd10040)
};

struct Scmd10051 : ZVMessage {
  DESCRIBED(Scmd10051)
};

struct Scmd10101 : ZVMessage {
  DESCRIBED(Scmd10101)
};

struct Scmd11001 : ZVMessage {
  DESCRIBED(Scmd11001)
};

struct Scmd11100 : ZVMessage {
  DESCRIBED(Scmd11100)
};

struct Scmd11110 : ZVMessage {
  DESCRIBED(Scmd11110)
};

struct Scmd11112 : ZVMessage {
  DESCRIBED(Scmd11112)
};

struct Scmd11114 : ZVMessage {
  DESCRIBED(Scmd11114)
};

struct Scmd11120 : ZVMessage {
  DESCRIBED(Scmd11120)
};

struct Scmd11200 : ZVMessage {
  DESCRIBED(Scmd11200)
};

struct Scmd20000 : ZVMessage {
  DESCRIBED(Scmd20000)
};

// Ccmd30001 in protocol::c2s shares this number, as Ccmd30020 does with the next type.
struct Scmd30001 : ZVMessage {
  DESCRIBED(Scmd30001)
};

struct Scmd30020 : ZVMessage {
  DESCRIBED(Scmd30020)
};

struct Scmd30666 : ZVMessage {
  DESCRIBED(Scmd30666)
};

struct Scmd31001 : ZVMessage {
  DESCRIBED(Scmd31001)
};

struct Scmd31002 : ZVMessage {
  // The fixed int type lets it hold any int, including one without a listed name, so a switch over
  // it needs a way out for other values.
  enum class EType : int {};
  DESCRIBED(Scmd31002)
};

struct Scmd31003 : ZVMessage {
  DESCRIBED(Scmd31003)
};

// It has an a_type field like Scmd31002, but declares no enum of its own.
struct Scmd31004 : ZVMessage {
  DESCRIBED(Scmd31004)
};

// Though Scmd31006 and Scmd31007 list the same fields, they are separate types, and none of the
// three converts to another by inheritance.
struct Scmd31005 : ZVMessage {
  DESCRIBED(Scmd31005)
};

struct Scmd31006 : ZVMessage {
  DESCRIBED(Scmd31006)
};

struct Scmd31007 : ZVMessage {
  DESCRIBED(Scmd31007)
};

struct Scmd31111 : ZVMessage {
  DESCRIBED(Scmd31111)
};

struct Scmd32001 : ZVMessage {
  DESCRIBED(Scmd32001)
};

// It does not derive from ZVMessage, so it cannot be passed where a message is expected; it lists
// a server's address, port, state and online number.
struct ServerList {
  DESCRIBED(ServerList)
};

}  // namespace protocol::s2c
