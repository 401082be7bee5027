/*
 * Loads the limited goods and, once loading completes, has PlayerManager set up the player's
 * items.
 */
#include "config/items/ItemLimitedConfManager.h"

#include "config/items/QELItemConf.h"
#include "game/player/PlayerManager.h"

namespace Conf {

DESCRIBE(ItemLimitedConfManager, Conf::AConf) {}

// The rows keep what the player has bought.
void ItemLimitedConfManager::LoadAssets(Component* runner, const Action& onDone) {
  InitForAnotherPlayer();
  BaseConf::LoadAssets(runner, onDone);
}

void ItemLimitedConfManager::ParseServerConf(const std::string& bts) {
  // This makes a new list instead of refilling the old one, so whoever holds the former pointer
  // keeps the former rows.
  cnf_items = std::make_shared<Rows<QELItemConf>>(ReadRows<QELItemConf>(DecodeRows(bts)));
}

void ItemLimitedConfManager::OnLoadAssetsComplete() {
  BaseConf::OnLoadAssetsComplete();
  InitPlayerData();
}

void ItemLimitedConfManager::InitPlayerData() { PlayerManager::instance()->InitItems(); }

}  // namespace Conf
