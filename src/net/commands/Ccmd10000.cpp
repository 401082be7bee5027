/*
 * Lists the fields of each command to the server. The lists stand in the order of the names, which
 * is the order on the wire, so the letter in front fixes a field's place and a rename can move it.
 */
#include "net/commands/Ccmd10000.h"

namespace protocol::c2s {

DESCRIBE(Ccmd10000, ZVMessage) { FIELDS(a_sn, b_acc_id, c_acc_name, d_tick); }

DESCRIBE(Ccmd10001, ZVMessage) {}

DESCRIBE(Ccmd10006, ZVMessage) {}

DESCRIBE(Ccmd10010, ZVMessage) {}

DESCRIBE(Ccmd10011, ZVMessage) { FIELDS(a_sn, b_acc_id, c_acc_name, d_tick); }

DESCRIBE(Ccmd10050, ZVMessage) { FIELDS(a_exp); }

DESCRIBE(Ccmd10101, ZVMessage) {}

DESCRIBE(Ccmd11000, ZVMessage) { FIELDS(a_guild_id, b_guild_name); }

DESCRIBE(Ccmd11010, ZVMessage) { FIELDS(a_guild_id, b_guild_name); }

DESCRIBE(Ccmd11100, ZVMessage) { FIELDS(a_message); }

DESCRIBE(Ccmd11110, ZVMessage) { FIELDS(a_current, b_max); }

DESCRIBE(Ccmd11120, ZVMessage) { FIELDS(a_current, b_max); }

// The digits order fields within one letter: b0_color_id goes before b1_message.
DESCRIBE(Ccmd30001, ZVMessage) { FIELDS(a_type, b0_color_id, b1_message); }

DESCRIBE(Ccmd30020, ZVMessage) {}

}  // namespace protocol::c2s
