/*
 * Describes the save manager, the SendSoldierData record and the kinds of time stamps, and gives
 * the methods bodies of NOT_BUILT() alone. The signatures fall into groups that share a key: time
 * stamps go by SAVETIMESTAMP, while soldier counts and horn gifts go by a message's id. No
 * argument is read, so their names stand in comments.
 */
#include "game/SaveDataManager.h"

// Pairs a message's id with a number; LoadSendSoldierDataTemp and SaveSendData2File pass lists of
// these.
DESCRIBE(SendSoldierData) { FIELDS(messageID, sendNum); }

DESCRIBE(SaveDataManager, Component) {}

Ref<SaveDataManager> SaveDataManager::instance() { NOT_BUILT(); }

void SaveDataManager::LoadConfigData() { NOT_BUILT(); }

void SaveDataManager::SaveConfigData() { NOT_BUILT(); }

void SaveDataManager::SaveTutorialData(int /*step*/) { NOT_BUILT(); }

void SaveDataManager::SaveTimeStamp(SAVETIMESTAMP /*type*/, int /*time*/) { NOT_BUILT(); }

int SaveDataManager::LoadTimeStamp(SAVETIMESTAMP /*type*/) { NOT_BUILT(); }

void SaveDataManager::SaveSendSoldierDataTemp(const std::string& /*msgID*/) { NOT_BUILT(); }

std::vector<SendSoldierData> SaveDataManager::LoadSendSoldierDataTemp() { NOT_BUILT(); }

void SaveDataManager::SaveSendData2File(const std::vector<SendSoldierData>& /*list*/) {
  NOT_BUILT();
}

int SaveDataManager::GetSendSoldierNumber(const std::string& /*msgID*/) { NOT_BUILT(); }

void SaveDataManager::ClearOlderLocalSoldierData(const Messages& /*msgs*/) { NOT_BUILT(); }

bool SaveDataManager::IsMessageExist(const Messages& /*msgs*/, const std::string& /*mid*/) {
  NOT_BUILT();
}

int SaveDataManager::SaveReadReportData() { NOT_BUILT(); }

void SaveDataManager::LoadReadReportData() { NOT_BUILT(); }

std::shared_ptr<SaveDataManager::HornGiftApplyConf> SaveDataManager::HornGiftConf() { NOT_BUILT(); }

void SaveDataManager::ApplyHornGiftRequest(const std::string& /*msgId*/) { NOT_BUILT(); }

void SaveDataManager::ClearOlderHornGiftConf(const Messages& /*msgs*/) { NOT_BUILT(); }

void SaveDataManager::onWake() { NOT_BUILT(); }

void SaveDataManager::onStart() { NOT_BUILT(); }

void SaveDataManager::onDestroy() { NOT_BUILT(); }

std::shared_ptr<SaveDataManager::HornGiftApplyConf> SaveDataManager::LoadHornGiftConfFrameFile() {
  NOT_BUILT();
}

void SaveDataManager::SaveHornGiftConfToFile() { NOT_BUILT(); }

std::string SaveDataManager::SaveHornGiftName() const { NOT_BUILT(); }

// SaveTimeStamp and LoadTimeStamp take one of these seven kinds as their key, so a stamp has to be
// read with the same kind it was saved under.
DESCRIBE_ENUM(SaveDataManager::SAVETIMESTAMP) {
  MEMBERS(TotalChat, GuildChat, WorldChat, BattleLog, Mail, News, RecruitChat);
}
