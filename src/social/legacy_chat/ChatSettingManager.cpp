#include "social/legacy_chat/ChatSettingManager.h"

DESCRIBE(ChatSettingManager) {}

ChatSettingManager* ChatSettingManager::Instance() { NOT_BUILT(); }

void ChatSettingManager::SetSettings(const std::vector<std::shared_ptr<ChatData>>& /*settings*/) {
  NOT_BUILT();
}

int ChatSettingManager::GetChatTypeTime(const std::string& /*key*/) const { NOT_BUILT(); }
