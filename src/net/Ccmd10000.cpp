/*
 * Describes the protocol::c2s messages from 10000 to 11120, together with 30001 and 30020. Each
 * names ZVMessage as its base and lists no fields.
 */
#include "net/Ccmd10000.h"

namespace protocol::c2s {

DESCRIBE(Ccmd10000, ZVMessage) {}

DESCRIBE(Ccmd10001, ZVMessage) {}

DESCRIBE(Ccmd10006, ZVMessage) {}

DESCRIBE(Ccmd10010, ZVMessage) {}

DESCRIBE(Ccmd10011, ZVMessage) {}

DESCRIBE(Ccmd10050, ZVMessage) {}

DESCRIBE(Ccmd10101, ZVMessage) {}

DESCRIBE(Ccmd11000, ZVMessage) {}

DESCRIBE(Ccmd11010, ZVMessage) {}

DESCRIBE(Ccmd11100, ZVMessage) {}

DESCRIBE(Ccmd11110, ZVMessage) {}

DESCRIBE(Ccmd11120, ZVMessage) {}

DESCRIBE(Ccmd30001, ZVMessage) {}

DESCRIBE(Ccmd30020, ZVMessage) {}

}  // namespace protocol::c2s
