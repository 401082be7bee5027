/*
 * Keeps a list of message ids without duplicates, made only when the first one is added. A missing
 * list counts as empty, and removing an unknown id changes nothing.
 */
#include "game/player/HornGiftApplyConf.h"

DESCRIBE(SaveDataManager_HornGiftApplyConf) { FIELDS(message_ids); }

void SaveDataManager_HornGiftApplyConf::AddMessageId(const std::string& id) {
  if (HasMessage(id)) return;
  if (!message_ids) message_ids = std::make_shared<std::vector<std::string>>();
  message_ids->push_back(id);
}

bool SaveDataManager_HornGiftApplyConf::HasMessage(const std::string& id) const {
  return message_ids &&
         std::find(message_ids->begin(), message_ids->end(), id) != message_ids->end();
}

void SaveDataManager_HornGiftApplyConf::RemovedMessage(const std::string& id) {
  if (message_ids) std::erase(*message_ids, id);
}
