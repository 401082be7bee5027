#include "social/horns/SendHornManager.h"

#include "core/EnumExAttribute.h"

DESCRIBE_ENUM(SendHornManager_HornType) {
  MEMBERS(askHorn, inviteHorn, provokeHorn, worldHorn);
  MARK(askHorn, EnumExAttribute{"2030001"});
  MARK(inviteHorn, EnumExAttribute{"2030002"});
  MARK(provokeHorn, EnumExAttribute{"2030003"});
  MARK(worldHorn, EnumExAttribute{"2030004"});
}

DESCRIBE(SendHornManager) {}

SendHornManager* SendHornManager::instance() { NOT_BUILT(); }

bool SendHornManager::IsCreated() { NOT_BUILT(); }

bool SendHornManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void SendHornManager::GetFreeHorn(const Action& /*callback*/) { NOT_BUILT(); }

void SendHornManager::SendHorn(HornType /*type*/, const std::string& /*message*/) { NOT_BUILT(); }

void SendHornManager::SendHornUseFree(const std::string& /*message*/) { NOT_BUILT(); }

void SendHornManager::SendRecruit(int /*type*/, const std::string& /*message*/) { NOT_BUILT(); }

void SendHornManager::InitHornNumber() { NOT_BUILT(); }

int SendHornManager::GetHornNumber(const std::string& /*item_code*/) const { NOT_BUILT(); }

void SendHornManager::Clear() { NOT_BUILT(); }

void SendHornManager::SendHornGift(const std::string& /*item_code*/,
                                   int /*player_achieve_point_required*/,
                                   int /*player_level_required*/, int /*job_type*/) {
  NOT_BUILT();
}

void SendHornManager::GetHornGiftPreviewList(const PreviewDlg& /*callback*/) { NOT_BUILT(); }

void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerData& /*player*/,
                                           const Action& /*callback*/) {
  NOT_BUILT();
}

void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerDataMessage& /*player*/,
                                           const Action& /*callback*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(SendHornManager::RecruitTypeSk) { MEMBERS(Legacy, Pvp, Cash); }
