#include "heroes/data/SmithingManager.h"

namespace QuvData {

DESCRIBE_ENUM(SmithDataSk) {
  MEMBERS(None, GetServerSmithes, LoadAllSmithes, LoadParts, SmithItem, Upgrade, Done);
}

DESCRIBE(ISmithAdapter) {}

DESCRIBE(SmithingManager) {}

void SmithingManager::EnterSmithing() { NOT_BUILT(); }

void SmithingManager::LoadPartItems() { NOT_BUILT(); }

int SmithingManager::SetPartIndex(int /*tab*/) { NOT_BUILT(); }

void SmithingManager::SelSmith(const ItemPtr& /*item*/) { NOT_BUILT(); }

SmithingManager::ItemPtr SmithingManager::LastSelectPart() const { NOT_BUILT(); }

void SmithingManager::SendSmithingItemEvent(
    const std::vector<std::shared_ptr<RequiredConfig>>& /*reqItems*/, int /*smLv*/) {
  NOT_BUILT();
}

void SmithingManager::SendUpgradeSmithingItemEvent(int /*smLv*/) { NOT_BUILT(); }

void SmithingManager::RequestSmithingItemList() { NOT_BUILT(); }

void SmithingManager::AddSmithing(ISmithAdapter* /*observer*/) { NOT_BUILT(); }

void SmithingManager::RemoveSmithing(ISmithAdapter* /*observer*/) { NOT_BUILT(); }

void SmithingManager::ClearSmithings() { NOT_BUILT(); }

void SmithingManager::LoadAllSmithItems() { NOT_BUILT(); }

void SmithingManager::SetLastSelectedPart(const Inv::Item& /*item*/) { NOT_BUILT(); }

int SmithingManager::ItemSmithComp(const Inv::Item& /*a*/, const Inv::Item& /*b*/) { NOT_BUILT(); }

void SmithingManager::Notify(SmithDataSk /*sk*/, const Value& /*args*/) { NOT_BUILT(); }

void SmithingManager::OnSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SmithingManager::OnUpgradeSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SmithingManager::OnSmithingItemListReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace QuvData
