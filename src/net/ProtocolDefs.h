/*
 * Declares two independent definition types, one global and one in protocol.
 */
#pragma once

struct PtlDefs {
  DESCRIBED(PtlDefs)
};

namespace protocol {

struct ProtocolDefs {
  DESCRIBED(ProtocolDefs)
};

}  // namespace protocol
