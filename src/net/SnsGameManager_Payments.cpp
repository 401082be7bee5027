/*
 * Groups SnsGameManager's exchange and payment methods with the Sync methods that take resource,
 * item, building, hero and acceleration data. Outgoing calls and the handlers for received events
 * are separate methods, so neither send method returns a result to its caller.
 */
#include "net/SnsGameManager.h"

void SnsGameManager::SendExchangeResEvent(int /*type*/, int /*num*/,
                                          const ExchangeResDlg& /*dlg*/) {
  NOT_BUILT();
}

void SnsGameManager::SendNativePayNotify() { NOT_BUILT(); }

void SnsGameManager::SyncRes(const ServerResData& /*res*/) { NOT_BUILT(); }

void SnsGameManager::SyncItems(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

void SnsGameManager::SyncBuildData(const std::vector<std::shared_ptr<ObjectData>>& /*builds*/) {
  NOT_BUILT();
}

void SnsGameManager::SyncHeros(const std::vector<std::shared_ptr<HeroData>>& /*heros*/) {
  NOT_BUILT();
}

// Both arguments have the same pointer type; collector comes first and training second, and only
// the position tells them apart.
void SnsGameManager::SyncAcc(const std::shared_ptr<Conf::AccelerateData>& /*collector*/,
                             const std::shared_ptr<Conf::AccelerateData>& /*training*/) {
  NOT_BUILT();
}

std::vector<std::string> SnsGameManager::AppleShopIds() const { NOT_BUILT(); }

// Receives the base event type, so anything specific to a derived event needs a cast first.
void SnsGameManager::OnExchangeResReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SnsGameManager::OnNativePayReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
