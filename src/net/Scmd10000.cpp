/*
 * Describes the protocol::s2c messages and their fields. Where names carry a letter prefix, the
 * prefixes follow the order in which the fields are listed.
 */
#include "net/Scmd10000.h"

namespace protocol::s2c {

DESCRIBE(ServerList) { FIELDS(a_code, b_ip, c_port, d_state, e_online_num); }

// The field is plain code here, as in Scmd10004 and Scmd11120, but a_code in Scmd10007 and others;
// a lookup by name has to use the spelling of its message.
DESCRIBE(Scmd10000, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd10001, ZVMessage) { FIELDS(serverList); }

DESCRIBE(Scmd10004, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd10006, ZVMessage) {}

DESCRIBE(Scmd10007, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10008, ZVMessage) { FIELDS(a_restTime); }

DESCRIBE(Scmd10011, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10040, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10051, ZVMessage) { FIELDS(a_NickName, b_AchievePoint); }

// The list is called a_serverList here and serverList in Scmd10001.
DESCRIBE(Scmd10101, ZVMessage) { FIELDS(a_serverList); }

DESCRIBE(Scmd11001, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11100, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11110, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11112, ZVMessage) { FIELDS(a_from, b_army, c_level); }

DESCRIBE(Scmd11114, ZVMessage) { FIELDS(a_current, b_total); }

DESCRIBE(Scmd11120, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd11200, ZVMessage) { FIELDS(a_guild_id, b_guild_name, c_inviter_id, d_inviter_name); }

DESCRIBE(Scmd20000, ZVMessage) { FIELDS(a_currentGold, b_currentFood); }

// The prefixes b0 and b1 split one letter between two fields.
DESCRIBE(Scmd30001, ZVMessage) { FIELDS(a_type, b0_remain, b1_code); }

DESCRIBE(Scmd30666, ZVMessage) { FIELDS(a_api_name, b_json_args); }

// Three fields share the letter i, numbered 0 to 2, so they stand between h_guild_name and
// j_message without moving the later letters.
DESCRIBE(Scmd31001, ZVMessage) {
  FIELDS(a_type, b_exp, c_vip, d_uid, e_name, f_color_id, g_guild_id, h_guild_name, i0_guild_flag,
         i1_rank, i2_sendTime, j_message, k_message_id);
}

DESCRIBE(Scmd30020, ZVMessage) { FIELDS(world_messages); }

DESCRIBE(Scmd31002, ZVMessage) { FIELDS(a_type, b_item_level, c_item_code, d_nickname); }

std::string Scmd31002::Message() const { NOT_BUILT(); }

// These names belong to the enum nested in Scmd31002, which declares no enumerators itself.
DESCRIBE_ENUM(Scmd31002::EType) { MEMBERS(Loot, Compound, Enhance, Gift); }

DESCRIBE(Scmd31003, ZVMessage) { FIELDS(a_last, b_gm_message); }

// Compared with Scmd31002, a gift code comes third, so the item code moves from c_ to d_ and the
// nickname from d_ to e_.
DESCRIBE(Scmd31004, ZVMessage) {
  FIELDS(a_type, b_item_level, c_gift_code, d_item_code, e_nickname);
}

std::string Scmd31004::Message() const { NOT_BUILT(); }

// This message and the next two list the same fields, so only their type tells them apart.
DESCRIBE(Scmd31005, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31006, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31007, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31111, ZVMessage) { FIELDS(a_type, b_did); }

DESCRIBE(Scmd32001, ZVMessage) { FIELDS(a_flag, b_expire, c_logUrl); }

}  // namespace protocol::s2c
