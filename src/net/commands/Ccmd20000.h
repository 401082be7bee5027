// Commands that report every change of the player's gold and food to the game server. They wait in
// the list of Ccmd20000, whose reply brings the server's own amounts.
#pragma once

#include "net/link/ZVMessage.h"

namespace protocol::c2s {

struct Ccmd20000 : ZVMessage {
  Ccmd20000() : ZVMessage(20000) {}
  std::vector<std::shared_ptr<ZVMessage>> messageList;  // goes out as whole commands
  DESCRIBED(Ccmd20000)
};

// A building. The action is 2 when resources were spent and 1 when they came (back).
struct Ccmd20001 : ZVMessage {
  Ccmd20001() : ZVMessage(20001) {}
  std::int16_t a_action = 1;
  int b_id = 0, c_level = 0, d_gold = 0, e_food = 0;
  DESCRIBED(Ccmd20001)
};

// Troops.
struct Ccmd20002 : ZVMessage {
  Ccmd20002() : ZVMessage(20002) {}
  std::int16_t a_action = 1;
  int b_id = 0, c_level = 0, d_gold = 0, e_food = 0;
  DESCRIBED(Ccmd20002)
};

// Research.
struct Ccmd20003 : ZVMessage {
  Ccmd20003() : ZVMessage(20003) {}
  std::int16_t a_action = 1;
  int b_id = 0, c_level = 0, d_gold = 0, e_food = 0;
  DESCRIBED(Ccmd20003)
};

struct Ccmd20004 : ZVMessage {
  Ccmd20004() : ZVMessage(20004) {}
  int a_gold = 0, b_food = 0;
  DESCRIBED(Ccmd20004)
};

struct Ccmd20005 : ZVMessage {
  Ccmd20005() : ZVMessage(20005) {}
  int a_gold = 0, b_food = 0;
  DESCRIBED(Ccmd20005)
};

// The reward of a task.
struct Ccmd20006 : ZVMessage {
  Ccmd20006() : ZVMessage(20006) {}
  int a_id = 0, b_gold = 0, c_food = 0;
  DESCRIBED(Ccmd20006)
};

// The search for an opponent.
struct Ccmd20007 : ZVMessage {
  Ccmd20007() : ZVMessage(20007) {}
  std::int16_t a_townLevel = 1;
  int b_gold = 0, c_food = 0;
  DESCRIBED(Ccmd20007)
};

struct Ccmd20008 : ZVMessage {
  Ccmd20008() : ZVMessage(20008) {}
  std::int16_t a_day = 1;
  int b_gold = 0, c_food = 0;
  DESCRIBED(Ccmd20008)
};

// Collected from a building.
struct Ccmd20009 : ZVMessage {
  Ccmd20009() : ZVMessage(20009) {}
  int a_id = 0, b_level = 1, c_gold = 0, d_food = 0;
  DESCRIBED(Ccmd20009)
};

struct Ccmd20010 : ZVMessage {
  Ccmd20010() : ZVMessage(20010) {}
  int a_gold = 0, b_food = 0;
  DESCRIBED(Ccmd20010)
};

// The price of a new alliance.
struct Ccmd20011 : ZVMessage {
  Ccmd20011() : ZVMessage(20011) {}
  int a_gold = 0, b_food = 0;
  DESCRIBED(Ccmd20011)
};

}  // namespace protocol::c2s
