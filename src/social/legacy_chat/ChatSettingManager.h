// Until when the player may not see or write in a channel.
#pragma once

struct ChatData;

class ChatSettingManager {
 public:
  static ChatSettingManager* Instance();
  void SetSettings(const std::vector<std::shared_ptr<ChatData>>& settings);
  int GetChatTypeTime(const std::string& key) const;  // -1: not told
  int FreeWorldSeeTime() const { return GetChatTypeTime("world_chat_dontsee"); }
  int FreeWorldTalkTime() const { return GetChatTypeTime("world_chat_donttalk"); }
  int FreeUnionSeeTime() const { return GetChatTypeTime("union_dontsee"); }
  int FreeUnionTalkTime() const { return GetChatTypeTime("union_donttalk"); }

 private:
  std::vector<std::shared_ptr<ChatData>> mSettings;
  Dictionary<std::string, int> mCachedSettings;
  DESCRIBED(ChatSettingManager)
};
