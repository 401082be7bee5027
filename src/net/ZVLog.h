#pragma once

namespace ZVChat {

struct ZVLog {
  DESCRIBED(ZVLog)
};

}  // namespace ZVChat
