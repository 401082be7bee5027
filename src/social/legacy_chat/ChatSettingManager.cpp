#include "social/legacy_chat/ChatSettingManager.h"

DESCRIBE(ChatSettingManager) {}
