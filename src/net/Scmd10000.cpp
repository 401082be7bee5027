#include "net/Scmd10000.h"

namespace protocol::s2c {

DESCRIBE(Scmd10000, ZVMessage) {}

DESCRIBE(Scmd10001, ZVMessage) {}

DESCRIBE(Scmd10004, ZVMessage) {}

DESCRIBE(Scmd10006, ZVMessage) {}

DESCRIBE(Scmd10007, ZVMessage) {}

DESCRIBE(Scmd10008, ZVMessage) {}

DESCRIBE(Scmd10011, ZVMessage) {}

DESCRIBE(Scmd10040, ZVMessage) {}

DESCRIBE(Scmd10051, ZVMessage) {}

DESCRIBE(Scmd10101, ZVMessage) {}

DESCRIBE(Scmd11001, ZVMessage) {}

DESCRIBE(Scmd11100, ZVMessage) {}

DESCRIBE(Scmd11110, ZVMessage) {}

DESCRIBE(Scmd11112, ZVMessage) {}

DESCRIBE(Scmd11114, ZVMessage) {}

DESCRIBE(Scmd11120, ZVMessage) {}

DESCRIBE(Scmd11200, ZVMessage) {}

DESCRIBE(Scmd20000, ZVMessage) {}

DESCRIBE(Scmd30001, ZVMessage) {}

DESCRIBE(Scmd30020, ZVMessage) {}

DESCRIBE(Scmd30666, ZVMessage) {}

DESCRIBE(Scmd31001, ZVMessage) {}

DESCRIBE(Scmd31002, ZVMessage) {}

DESCRIBE_ENUM(Scmd31002::EType) { MEMBERS(); }

DESCRIBE(Scmd31003, ZVMessage) {}

DESCRIBE(Scmd31004, ZVMessage) {}

DESCRIBE(Scmd31005, ZVMessage) {}

DESCRIBE(Scmd31006, ZVMessage) {}

DESCRIBE(Scmd31007, ZVMessage) {}

DESCRIBE(Scmd31111, ZVMessage) {}

DESCRIBE(Scmd32001, ZVMessage) {}

DESCRIBE(ServerList) {}

}  // namespace protocol::s2c
