// Commands to the game server: logins, the heartbeat, and the chat of alliances and the world.
#pragma once

#include "net/link/ZVMessage.h"

namespace protocol::c2s {

// The login on a new connection.
struct Ccmd10000 : ZVMessage {
  Ccmd10000() : ZVMessage(10000) {}
  std::int16_t a_sn = 0;
  std::string b_acc_id, c_acc_name, d_tick;
  DESCRIBED(Ccmd10000)
};

// Asks for the list of game servers.
struct Ccmd10001 : ZVMessage {
  Ccmd10001() : ZVMessage(10001) {}
  DESCRIBED(Ccmd10001)
};

// The heartbeat.
struct Ccmd10006 : ZVMessage {
  Ccmd10006() : ZVMessage(10006) {}
  DESCRIBED(Ccmd10006)
};

// Asks to remove a user.
struct Ccmd10010 : ZVMessage {
  Ccmd10010() : ZVMessage(10010) {}
  DESCRIBED(Ccmd10010)
};

// The login on a restored connection.
struct Ccmd10011 : ZVMessage {
  Ccmd10011() : ZVMessage(10011) {}
  std::int16_t a_sn = 0;
  std::string b_acc_id, c_acc_name, d_tick;
  DESCRIBED(Ccmd10011)
};

// The player's experience after a new level.
struct Ccmd10050 : ZVMessage {
  Ccmd10050() : ZVMessage(10050) {}
  int a_exp = 0;
  DESCRIBED(Ccmd10050)
};

// Ccmd10001 where sizes are packed.
struct Ccmd10101 : ZVMessage {
  Ccmd10101() : ZVMessage(10101) {}
  DESCRIBED(Ccmd10101)
};

// Joins the channel of an alliance.
struct Ccmd11000 : ZVMessage {
  Ccmd11000() : ZVMessage(11000) {}
  std::string a_guild_id, b_guild_name;
  DESCRIBED(Ccmd11000)
};

// Joins the player's alliance channel. The id is in lower case.
struct Ccmd11010 : ZVMessage {
  Ccmd11010() : ZVMessage(11010) {}
  std::string a_guild_id, b_guild_name;
  DESCRIBED(Ccmd11010)
};

// A line of alliance chat.
struct Ccmd11100 : ZVMessage {
  Ccmd11100() : ZVMessage(11100) {}
  std::string a_message;
  DESCRIBED(Ccmd11100)
};

// Asks for troops: how many there are, and how many there is room for.
struct Ccmd11110 : ZVMessage {
  Ccmd11110() : ZVMessage(11110) {}
  int a_current = 0, b_max = 0;
  DESCRIBED(Ccmd11110)
};

struct Ccmd11120 : ZVMessage {
  Ccmd11120() : ZVMessage(11120) {}
  int a_current = 0, b_max = 0;
  DESCRIBED(Ccmd11120)
};

// A message to the world.
struct Ccmd30001 : ZVMessage {
  Ccmd30001() : ZVMessage(30001) {}
  std::int16_t a_type = 0, b0_color_id = 0;
  std::string b1_message;
  DESCRIBED(Ccmd30001)
};

// Asks for the latest messages to the world.
struct Ccmd30020 : ZVMessage {
  Ccmd30020() : ZVMessage(30020) {}
  DESCRIBED(Ccmd30020)
};

}  // namespace protocol::c2s
