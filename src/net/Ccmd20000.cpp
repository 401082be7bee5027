/*
 * Describes the twelve protocol::c2s messages from 20000 to 20011, each with ZVMessage as its base
 * and with no fields listed.
 */
#include "net/Ccmd20000.h"

namespace protocol::c2s {

DESCRIBE(Ccmd20000, ZVMessage) {}

DESCRIBE(Ccmd20001, ZVMessage) {}

DESCRIBE(Ccmd20002, ZVMessage) {}

DESCRIBE(Ccmd20003, ZVMessage) {}

DESCRIBE(Ccmd20004, ZVMessage) {}

DESCRIBE(Ccmd20005, ZVMessage) {}

DESCRIBE(Ccmd20006, ZVMessage) {}

DESCRIBE(Ccmd20007, ZVMessage) {}

DESCRIBE(Ccmd20008, ZVMessage) {}

DESCRIBE(Ccmd20009, ZVMessage) {}

DESCRIBE(Ccmd20010, ZVMessage) {}

DESCRIBE(Ccmd20011, ZVMessage) {}

}  // namespace protocol::c2s
