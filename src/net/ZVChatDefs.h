#pragma once

namespace ZVChat {

struct ZVChatDefs {
  DESCRIBED(ZVChatDefs)
};

}  // namespace ZVChat
