/*
 * Lists the fields of alliance messages. A derived message lists only its own and names
 * GeneralMessage as the base for the rest.
 */
#include "net/commands/GeneralMessage.h"

namespace protocol::s2c {

DESCRIBE(GeneralMessage, ZVMessage) {
  // The letters leave a gap from e to y for derived messages: e_message of Scmd11150 falls between
  // d_message_id and z_player_exp. A plain byte comparison would put z0_player_title before
  // z_player_exp, since '0' is 48 and '_' is 95.
  FIELDS(a_type, b_sendTime, c0_player_id, c1_player_name, c2_player_rank, d_message_id,
         z_player_exp, z0_player_title, z1_player_avatar, z2_player_frame);
}

DESCRIBE(Scmd11150, GeneralMessage) { FIELDS(e_message); }

DESCRIBE(Scmd11151, GeneralMessage) {
  FIELDS(e_op_type, f_target_id, g_target_name, h_op_id, i_op_name);
}

DESCRIBE(Scmd11152, GeneralMessage) { FIELDS(e_current, f_max); }

DESCRIBE(Scmd11153, GeneralMessage) { FIELDS(e_current, f_max); }

DESCRIBE(Scmd11154, GeneralMessage) { FIELDS(e_current, f_max, g_desc); }

DESCRIBE(Scmd11000, ZVMessage) {
  FIELDS(a_code, b_chat_messages, c_notify_messages, d_army_messages, e_money_messages,
         f_redpack_messages);
}

DESCRIBE(Scmd11010, ZVMessage) {
  FIELDS(a_code, b_chat_messages, c_notify_messages, d_army_messages, e_money_messages,
         f_redpack_messages);
}

}  // namespace protocol::s2c
