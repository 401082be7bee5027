/*
 * Keeps the latest list of chat settings and a lookup of times by channel key, from which
 * GetChatTypeTime answers, with -1 for a key it lacks.
 */
#include "social/legacy_chat/ChatSettingManager.h"

#include "social/legacy_chat/ChatData.h"

DESCRIBE(ChatSettingManager) {}

ChatSettingManager* ChatSettingManager::Instance() {
  static Static<ChatSettingManager> only;
  return &only.get();
}

void ChatSettingManager::SetSettings(const std::vector<std::shared_ptr<ChatData>>& settings) {
  mSettings = settings;
  if (mCachedSettings.empty()) {
    for (const char* const key :
         {"world_chat_donttalk", "world_chat_dontsee", "union_donttalk", "union_dontsee"}) {
      mCachedSettings[key] = -1;
    }
  }
  for (const auto& setting : settings) {
    // Modules outside the four seeded keys are ignored, and a key absent from this list keeps its
    // earlier time.
    if (int* const time = mCachedSettings.find(setting->module)) *time = setting->time;
  }
}

int ChatSettingManager::GetChatTypeTime(const std::string& key) const {
  const int* const time = mCachedSettings.find(key);
  return time ? *time : -1;
}
