/*
 * Lists the fields of the commands that report gold and food. Each list follows the order of the
 * names, so gold comes before food in every report, whatever letters they carry.
 */
#include "net/commands/Ccmd20000.h"

namespace protocol::c2s {

// The one field without a letter in front; being alone, it needs none to fix its place.
DESCRIBE(Ccmd20000, ZVMessage) { FIELDS(messageList); }

DESCRIBE(Ccmd20001, ZVMessage) { FIELDS(a_action, b_id, c_level, d_gold, e_food); }

DESCRIBE(Ccmd20002, ZVMessage) { FIELDS(a_action, b_id, c_level, d_gold, e_food); }

DESCRIBE(Ccmd20003, ZVMessage) { FIELDS(a_action, b_id, c_level, d_gold, e_food); }

DESCRIBE(Ccmd20004, ZVMessage) { FIELDS(a_gold, b_food); }

DESCRIBE(Ccmd20005, ZVMessage) { FIELDS(a_gold, b_food); }

DESCRIBE(Ccmd20006, ZVMessage) { FIELDS(a_id, b_gold, c_food); }

DESCRIBE(Ccmd20007, ZVMessage) { FIELDS(a_townLevel, b_gold, c_food); }

DESCRIBE(Ccmd20008, ZVMessage) { FIELDS(a_day, b_gold, c_food); }

DESCRIBE(Ccmd20009, ZVMessage) { FIELDS(a_id, b_level, c_gold, d_food); }

DESCRIBE(Ccmd20010, ZVMessage) { FIELDS(a_gold, b_food); }

DESCRIBE(Ccmd20011, ZVMessage) { FIELDS(a_gold, b_food); }

}  // namespace protocol::c2s
