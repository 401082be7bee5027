/*
 * Groups the SnsGameManager methods for fetching news, logs, mail, items, map and role data, for
 * red packets and for nickname checks. Although many names start with Get, the methods return
 * void, apart from OnClickInputNameOK, so a caller can't read a result from the call itself. Two
 * of them take a Delegate, and OnCheckNameReceived takes an event.
 */
#include "net/SnsGameManager.h"

void SnsGameManager::GetNewsByLang() { NOT_BUILT(); }

void SnsGameManager::GetFastBattleLogs() { NOT_BUILT(); }

void SnsGameManager::GetBattleIds() { NOT_BUILT(); }

void SnsGameManager::GetBattleResult(const std::vector<std::string>& /*battleIDList*/) {
  NOT_BUILT();
}

void SnsGameManager::GetAllMails() { NOT_BUILT(); }

void SnsGameManager::UpdateAllMails() { NOT_BUILT(); }

void SnsGameManager::GetAllItems() { NOT_BUILT(); }

void SnsGameManager::GetNextAwardTime() { NOT_BUILT(); }

void SnsGameManager::NeedUpdateAwardTime() { NOT_BUILT(); }

void SnsGameManager::GetPlayerMapData() { NOT_BUILT(); }

void SnsGameManager::GetPlayerRoleData() { NOT_BUILT(); }

void SnsGameManager::GetOpppnentRoleData() { NOT_BUILT(); }

void SnsGameManager::GetGemData() { NOT_BUILT(); }

void SnsGameManager::GetArchDailyAward() { NOT_BUILT(); }

// The amount is typed as the delegate's int argument, not as a return value, so code that needs it
// belongs in the delegate.
void SnsGameManager::GetDailyIronAward(const Delegate<void(int iron)>& /*delegateFuc*/) {
  NOT_BUILT();
}

void SnsGameManager::CheckWorldBattleReward(const Delegate<void(bool taken)>& /*delegateFuc*/) {
  NOT_BUILT();
}

void SnsGameManager::GetCurrentUnionStatus() { NOT_BUILT(); }

// Shares its argument type with SendPersonalRedPacket. The data type doesn't show which kind is
// meant, so the choice rests on the method called.
void SnsGameManager::SendRedPacketRequest(
    const SendUnionRedPacketEvent_RedPacketSendData& /*data*/) {
  NOT_BUILT();
}

void SnsGameManager::SendPersonalRedPacket(
    const SendUnionRedPacketEvent_RedPacketSendData& /*data*/) {
  NOT_BUILT();
}

void SnsGameManager::SendGetUnionRedPacketState(const std::string& /*redpack_id*/) { NOT_BUILT(); }

void SnsGameManager::SendGetUnionRedPacket(const std::string& /*redpack_id*/) { NOT_BUILT(); }

// targetID and messageID are both strings on either side of the int, so exchanging them compiles
// without complaint.
void SnsGameManager::SendSoldier(const std::string& /*targetID*/, int /*soldierID*/,
                                 const std::string& /*messageID*/) {
  NOT_BUILT();
}

bool SnsGameManager::OnClickInputNameOK(const std::string& /*input*/) { NOT_BUILT(); }

void SnsGameManager::SendNewNickName(const std::string& /*nname*/) { NOT_BUILT(); }

void SnsGameManager::FinishCheckNickName() { NOT_BUILT(); }

void SnsGameManager::OnCheckNameReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
