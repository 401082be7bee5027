#include "heroes/data/HeroSoulManager.h"

namespace QuvData {

DESCRIBE(HeroSoulManager) {}

void HeroSoulManager::OnItemDataChanged(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void HeroSoulManager::CheckHeroCompounds() { NOT_BUILT(); }

void HeroSoulManager::CheckHints() { NOT_BUILT(); }

void HeroSoulManager::SendHeroCompound(int /*heroId*/, const ItemList& /*usedItems*/) {
  NOT_BUILT();
}

void HeroSoulManager::SendHeroUpgradeStar(int /*heroId*/, const ItemList& /*usedItems*/,
                                          const HeroDataDlg& /*onDone*/) {
  NOT_BUILT();
}

void HeroSoulManager::SyncHeroSoulData(const std::shared_ptr<ServerHeroSoulData>& /*reply*/) {
  NOT_BUILT();
}

void HeroSoulManager::OnHeroCompoundReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void HeroSoulManager::OnHeroStarReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(HeroSoulManager::cSoulEvtNames) {
  MEMBERS(None, ShowHint, Compound, BuyHero, UpStar);
}

}  // namespace QuvData
