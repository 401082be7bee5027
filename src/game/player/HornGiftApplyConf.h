// The horn gifts that the player has already asked for, by their messages.
#pragma once

struct SaveDataManager_HornGiftApplyConf {
  std::shared_ptr<std::vector<std::string>> message_ids;  // none until the first one

  void AddMessageId(const std::string& id);
  bool HasMessage(const std::string& id) const;
  void RemovedMessage(const std::string& id);
  DESCRIBED(SaveDataManager_HornGiftApplyConf)
};
