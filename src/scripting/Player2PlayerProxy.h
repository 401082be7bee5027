#pragma once

namespace QuvLua {

struct AvatarData {
  DESCRIBED(AvatarData)
};

struct Player2PlayerProxy {
  struct VisitArgs {
    DESCRIBED(VisitArgs)
  };
  DESCRIBED(Player2PlayerProxy)
};

struct SneerClderData {
  DESCRIBED(SneerClderData)
};

}  // namespace QuvLua
