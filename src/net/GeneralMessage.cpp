/*
 * Describes the general messages of protocol::s2c and their New forms, each of which names the
 * type it extends as its base. Scmd11000 and Scmd11010 stay outside that chain.
 */
#include "net/GeneralMessage.h"

namespace protocol::s2c {

DESCRIBE(GeneralMessage, ZVMessage) {}

DESCRIBE(GeneralMessageNew, GeneralMessage) {}

DESCRIBE(Scmd11000, ZVMessage) {}

DESCRIBE(Scmd11010, ZVMessage) {}

DESCRIBE(Scmd11150, GeneralMessage) {}

DESCRIBE(Scmd11150New, Scmd11150) {}

DESCRIBE(Scmd11151, GeneralMessage) {}

DESCRIBE(Scmd11151New, Scmd11151) {}

DESCRIBE(Scmd11152, GeneralMessage) {}

DESCRIBE(Scmd11152New, Scmd11152) {}

DESCRIBE(Scmd11153, GeneralMessage) {}

DESCRIBE(Scmd11153New, Scmd11153) {}

DESCRIBE(Scmd11154, GeneralMessage) {}

}  // namespace protocol::s2c
