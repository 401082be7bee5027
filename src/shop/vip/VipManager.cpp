#include "shop/vip/VipManager.h"

DESCRIBE(VipManager, Component) {}

Ref<VipManager> VipManager::Instance() { NOT_BUILT(); }

bool VipManager::IsCreate() { NOT_BUILT(); }

void VipManager::onDestroy() { NOT_BUILT(); }

void VipManager::AddListener(const Listener& /*listener*/) { NOT_BUILT(); }

void VipManager::RemoveListener(const Listener& /*listener*/) { NOT_BUILT(); }

void VipManager::ReadVipData() { NOT_BUILT(); }

void VipManager::UseVipItem(VipAssets_PrivilegeType /*type*/, int /*id*/,
                            const Listener& /*callback*/) {
  NOT_BUILT();
}

void VipManager::UseVipItemV2(VipAssets_PrivilegeType /*type*/, const std::string& /*challenge_id*/,
                              const Listener& /*callback*/) {
  NOT_BUILT();
}

bool VipManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void VipManager::DispatchEvent(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }
