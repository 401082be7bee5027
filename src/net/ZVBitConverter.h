#pragma once

namespace ZVChat {

struct ZVBitConverter {
  DESCRIBED(ZVBitConverter)
};

}  // namespace ZVChat
