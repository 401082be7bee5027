// Commands from the game server. What is done for each stands beside its feature: search for
// "OnCommand<".
#pragma once

#include "net/link/ZVMessage.h"

namespace protocol::s2c {

struct ServerList {
  std::int16_t a_code = 0;
  std::string b_ip;
  std::int16_t c_port = 0;  // see Port
  std::int16_t d_state = 0, e_online_num = 0;

  int Port() const { return static_cast<std::uint16_t>(c_port); }
  DESCRIBED(ServerList)
};

struct Scmd10000 : ZVMessage {
  Scmd10000() : ZVMessage(10000) {}
  std::int16_t code = -1;
  DESCRIBED(Scmd10000)
};

// The game servers. The first one is taken.
struct Scmd10001 : ZVMessage {
  Scmd10001() : ZVMessage(10001) {}
  Array<ServerList> serverList;
  DESCRIBED(Scmd10001)
};

// The reply to the login, 0 for success.
struct Scmd10004 : ZVMessage {
  Scmd10004() : ZVMessage(10004) {}
  std::int16_t code = -1;
  DESCRIBED(Scmd10004)
};

// The reply to the heartbeat.
struct Scmd10006 : ZVMessage {
  Scmd10006() : ZVMessage(10006) {}
  DESCRIBED(Scmd10006)
};

// The server ends the session, for this reason.
struct Scmd10007 : ZVMessage {
  Scmd10007() : ZVMessage(10007) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd10007)
};

// The daily time for play is used up.
struct Scmd10008 : ZVMessage {
  Scmd10008() : ZVMessage(10008) {}
  int a_restTime = 0;
  DESCRIBED(Scmd10008)
};

// The reply to a login on a restored connection. -1 asks for a new one.
struct Scmd10011 : ZVMessage {
  Scmd10011() : ZVMessage(10011) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd10011)
};

// The result of a payment, 0 for success.
struct Scmd10040 : ZVMessage {
  Scmd10040() : ZVMessage(10040) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd10040)
};

// The achievement points after a lost defence, and who won.
struct Scmd10051 : ZVMessage {
  Scmd10051() : ZVMessage(10051) {}
  std::string a_NickName;
  int b_AchievePoint = 0;
  DESCRIBED(Scmd10051)
};

// Scmd10001 where sizes are packed.
struct Scmd10101 : ZVMessage {
  Scmd10101() : ZVMessage(10101) {}
  Array<ServerList> a_serverList;
  DESCRIBED(Scmd10101)
};

// The player has left the alliance.
struct Scmd11001 : ZVMessage {
  Scmd11001() : ZVMessage(11001) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd11001)
};

struct Scmd11100 : ZVMessage {
  Scmd11100() : ZVMessage(11100) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd11100)
};

struct Scmd11110 : ZVMessage {
  Scmd11110() : ZVMessage(11110) {}
  std::int16_t a_code = -1;
  DESCRIBED(Scmd11110)
};

// Troops have come: from whom, of which kind (a number as text) and level.
struct Scmd11112 : ZVMessage {
  Scmd11112() : ZVMessage(11112) {}
  std::string a_from, b_army;
  int c_level = 0;
  DESCRIBED(Scmd11112)
};

// Members of the alliance who are playing, and all.
struct Scmd11114 : ZVMessage {
  Scmd11114() : ZVMessage(11114) {}
  std::int16_t a_current = 0, b_total = 0;
  DESCRIBED(Scmd11114)
};

struct Scmd11120 : ZVMessage {
  Scmd11120() : ZVMessage(11120) {}
  std::int16_t code = -1;
  DESCRIBED(Scmd11120)
};

// An invitation into an alliance.
struct Scmd11200 : ZVMessage {
  Scmd11200() : ZVMessage(11200) {}
  std::string a_guild_id, b_guild_name, c_inviter_id, d_inviter_name;
  DESCRIBED(Scmd11200)
};

// The server's amounts, after a list of changes.
struct Scmd20000 : ZVMessage {
  Scmd20000() : ZVMessage(20000) {}
  int a_currentGold = 0, b_currentFood = 0;
  DESCRIBED(Scmd20000)
};

// A message to the world was accepted, or why not.
struct Scmd30001 : ZVMessage {
  Scmd30001() : ZVMessage(30001) {}
  std::int16_t a_type = 0, b0_remain = 0, b1_code = 0;
  DESCRIBED(Scmd30001)
};

// For the scripts.
struct Scmd30666 : ZVMessage {
  Scmd30666() : ZVMessage(30666) {}
  std::string a_api_name, b_json_args;
  DESCRIBED(Scmd30666)
};

// A message to the world, and who sent it.
struct Scmd31001 : ZVMessage {
  Scmd31001() : ZVMessage(31001) {}
  std::int16_t a_type = 0;
  int b_exp = 0;
  std::int16_t c_vip = 0;
  std::string d_uid, e_name;
  std::int16_t f_color_id = 0;
  std::string g_guild_id, h_guild_name;
  std::int16_t i0_guild_flag = 0, i1_rank = 0;
  int i2_sendTime = 0;
  std::string j_message, k_message_id;

  bool HasGuild() const { return text::length(g_guild_id) > 15; }
  DESCRIBED(Scmd31001)
};

// The latest messages to the world.
struct Scmd30020 : ZVMessage {
  Scmd30020() : ZVMessage(30020) {}
  Array<Scmd31001> world_messages;
  DESCRIBED(Scmd30020)
};

// Somebody has won, made or enhanced an item.
struct Scmd31002 : ZVMessage {
  enum class EType : int { Loot = 10, Compound = 11, Enhance = 12, Gift = 13 };

  Scmd31002() : ZVMessage(31002) {}
  std::int16_t a_type = 0, b_item_level = 0;
  std::string c_item_code, d_nickname;

  std::string Message() const;  // as it runs over the screen
  DESCRIBED(Scmd31002)
};

// A text that runs over the screen, this many times.
struct Scmd31003 : ZVMessage {
  Scmd31003() : ZVMessage(31003) {}
  std::int16_t a_last = 0;
  std::string b_gm_message;
  DESCRIBED(Scmd31003)
};

// Somebody has got an item out of a gift.
struct Scmd31004 : ZVMessage {
  Scmd31004() : ZVMessage(31004) {}
  std::int16_t a_type = 0, b_item_level = 0;
  std::string c_gift_code, d_item_code, e_nickname;

  std::string Message() const;  // as it runs over the screen
  DESCRIBED(Scmd31004)
};

struct Scmd31005 : ZVMessage {
  Scmd31005() : ZVMessage(31005) {}
  std::int16_t a_type = 0;
  std::string b_gm_message;
  DESCRIBED(Scmd31005)
};

struct Scmd31006 : ZVMessage {
  Scmd31006() : ZVMessage(31006) {}
  std::int16_t a_type = 0;
  std::string b_gm_message;
  DESCRIBED(Scmd31006)
};

struct Scmd31007 : ZVMessage {
  Scmd31007() : ZVMessage(31007) {}
  std::int16_t a_type = 0;
  std::string b_gm_message;
  DESCRIBED(Scmd31007)
};

struct Scmd31111 : ZVMessage {
  Scmd31111() : ZVMessage(31111) {}
  int a_type = 0;
  std::string b_did;
  DESCRIBED(Scmd31111)
};

// Switches the remote log on (1) or off (0).
struct Scmd32001 : ZVMessage {
  Scmd32001() : ZVMessage(32001) {}
  std::int16_t a_flag = 0;
  int b_expire = 0;
  std::string c_logUrl;
  DESCRIBED(Scmd32001)
};

}  // namespace protocol::s2c
