/*
 * Declares three independent records that share no base.
 */
#pragma once

namespace Inv {

struct CodeInfo {
  DESCRIBED(CodeInfo)
};

struct ResItem {
  DESCRIBED(ResItem)
};

struct ServerConvertItemData {
  DESCRIBED(ServerConvertItemData)
};

}  // namespace Inv
