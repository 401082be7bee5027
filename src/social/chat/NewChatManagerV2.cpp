#include "social/chat/NewChatManagerV2.h"

DESCRIBE(NewChatManagerV2, Component) {}

DESCRIBE_ENUM(NewChatManagerV2::ChatType) {
  MEMBERS(EMPTY, EMPIRE_CHANNEL, WORLD_CHANNEL, RECRUIT_CHANNEL, TEMP_CHANNEL);
}

DESCRIBE(NewChatManagerV2_ChatInfoConf) {}
