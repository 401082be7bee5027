#pragma once

#include "engine/object/Component.h"

struct NewChatManagerV2_ChatInfoConf;

class NewChatManagerV2 : public Component {
 public:
  enum class ChatType : int {
    EMPTY = 0,
    EMPIRE_CHANNEL = 1,
    WORLD_CHANNEL = 2,
    RECRUIT_CHANNEL = 3,
    TEMP_CHANNEL = 4
  };
  using ChatInfoConf = NewChatManagerV2_ChatInfoConf;
  DESCRIBED(NewChatManagerV2)
};

struct NewChatManagerV2_ChatInfoConf {
  DESCRIBED(NewChatManagerV2_ChatInfoConf)
};
