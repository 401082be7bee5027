/*
 * Describes SaveDataManager_HornGiftApplyConf by a single field, message_ids; ids go in and out of
 * its methods as strings.
 */
#include "game/HornGiftApplyConf.h"

DESCRIBE(SaveDataManager_HornGiftApplyConf) { FIELDS(message_ids); }

void SaveDataManager_HornGiftApplyConf::AddMessageId(const std::string& /*id*/) { NOT_BUILT(); }

bool SaveDataManager_HornGiftApplyConf::HasMessage(const std::string& /*id*/) const { NOT_BUILT(); }

void SaveDataManager_HornGiftApplyConf::RemovedMessage(const std::string& /*id*/) { NOT_BUILT(); }
