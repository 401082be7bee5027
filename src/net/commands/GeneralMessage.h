// Messages of an alliance, each on its own and in the lists that come with joining its channel.
// Their own fields stand between those of the base, by name.
#pragma once

#include "net/link/ZVMessage.h"

namespace protocol::s2c {

struct GeneralMessage : ZVMessage {
  explicit GeneralMessage(std::int16_t id = -1) : ZVMessage(id) {}
  std::int16_t a_type = 0;
  int b_sendTime = 0;
  std::string c0_player_id, c1_player_name;
  std::int16_t c2_player_rank = 0;
  std::string d_message_id;
  int z_player_exp = 0;
  std::int16_t z0_player_title = 0, z1_player_avatar = 0, z2_player_frame = 0;
  DESCRIBED(GeneralMessage)
};

// Chat.
struct Scmd11150 : GeneralMessage {
  Scmd11150() : GeneralMessage(11150) {}
  std::string e_message;
  DESCRIBED(Scmd11150)
};

// A notice of what a member did, and to whom.
struct Scmd11151 : GeneralMessage {
  Scmd11151() : GeneralMessage(11151) {}
  int e_op_type = 0;
  std::string f_target_id, g_target_name, h_op_id, i_op_name;
  DESCRIBED(Scmd11151)
};

// A request for troops: how many there are, and how many there is room for.
struct Scmd11152 : GeneralMessage {
  Scmd11152() : GeneralMessage(11152) {}
  int e_current = 0, f_max = 0;
  DESCRIBED(Scmd11152)
};

struct Scmd11153 : GeneralMessage {
  Scmd11153() : GeneralMessage(11153) {}
  int e_current = 0, f_max = 0;
  DESCRIBED(Scmd11153)
};

// A red packet.
struct Scmd11154 : GeneralMessage {
  Scmd11154() : GeneralMessage(11154) {}
  int e_current = 0, f_max = 0;
  std::string g_desc;
  DESCRIBED(Scmd11154)
};

// The alliance channel is joined; its latest messages.
struct Scmd11000 : ZVMessage {
  Scmd11000() : ZVMessage(11000) {}
  std::int16_t a_code = -1;
  Array<Scmd11150> b_chat_messages;
  Array<Scmd11151> c_notify_messages;
  Array<Scmd11152> d_army_messages;
  Array<Scmd11153> e_money_messages;
  Array<Scmd11154> f_redpack_messages;
  DESCRIBED(Scmd11000)
};

struct Scmd11010 : ZVMessage {
  Scmd11010() : ZVMessage(11010) {}
  std::int16_t a_code = -1;
  Array<Scmd11150> b_chat_messages;
  Array<Scmd11151> c_notify_messages;
  Array<Scmd11152> d_army_messages;
  Array<Scmd11153> e_money_messages;
  Array<Scmd11154> f_redpack_messages;
  DESCRIBED(Scmd11010)
};

}  // namespace protocol::s2c
