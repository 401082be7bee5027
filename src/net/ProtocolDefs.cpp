/*
 * Describes PtlDefs at global scope and ProtocolDefs inside namespace protocol.
 */
#include "net/ProtocolDefs.h"

DESCRIBE(PtlDefs) {}

namespace protocol {

DESCRIBE(ProtocolDefs) {}

}  // namespace protocol
