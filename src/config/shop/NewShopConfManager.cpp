#include "config/shop/NewShopConfManager.h"

namespace Conf {

DESCRIBE(NewShopConfManager, Conf::AConf) {}

void NewShopConfManager::Init() { NOT_BUILT(); }

void NewShopConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void NewShopConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

bool NewShopConfManager::IsReleased() { NOT_BUILT(); }

std::shared_ptr<NewShopConfManager::RedPacketSettingConf> NewShopConfManager::RedCnf() {
  NOT_BUILT();
}

int NewShopConfManager::DefaultPeople() { NOT_BUILT(); }

int NewShopConfManager::MinPeople() { NOT_BUILT(); }

int NewShopConfManager::MaxPeople() { NOT_BUILT(); }

Rows<AppStoreConfig> NewShopConfManager::InappStores() { NOT_BUILT(); }

std::vector<std::string> NewShopConfManager::InAppStoreIds() { NOT_BUILT(); }

Rows<NewShopItemConfig> NewShopConfManager::GetSalesByCategory(const std::string& /*category*/) {
  NOT_BUILT();
}

Rows<NewShopItemConfig> NewShopConfManager::InShopBuildings() { NOT_BUILT(); }

Rows<NewShopItemConfig> NewShopConfManager::InShopHeroes() { NOT_BUILT(); }

Rows<NewShopItemConfig> NewShopConfManager::InShopArtifacts() { NOT_BUILT(); }

Rows<ExchangeGiftConf> NewShopConfManager::GetGiftsByCategory(const std::string& /*category*/) {
  NOT_BUILT();
}

std::shared_ptr<RedPacketConf> NewShopConfManager::GetConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

void NewShopConfManager::OnInappReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

DESCRIBE(NewShopConfManager::RedPacketServerData) {
  FIELDS(cnf_inapp_store, cnf_item_new_consumables, cnf_new_shop, exchange_list);
}

DESCRIBE(NewShopConfManager::InappEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(NewShopConfManager::RedPacketSettingConf) {
  FIELDS(hasRedPacketSystem, redPacketDefaultPeople, redPacketMinPeople, redPacketMaxPeople);
}

}  // namespace Conf
