#pragma once

#include "engine/object/Component.h"

struct BlockedPlayer {
  DESCRIBED(BlockedPlayer)
};

struct MsgTime {
  DESCRIBED(MsgTime)
};

struct PlayerMsgData {
  DESCRIBED(PlayerMsgData)
};

struct PredefinedMessage {
  DESCRIBED(PredefinedMessage)
};

class UIGlobalMsgProxy : public Component {
 public:
  DESCRIBED(UIGlobalMsgProxy)
};
