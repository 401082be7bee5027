/*
 * Loads the newer shop in two steps and picks from it what is on sale. The end of the table's load
 * does not count as the end yet: OnLoadAssetsComplete first sends a request, and OnInappReceived
 * stores the reply and calls it again, which then reaches the base. The getters filter the stored
 * lists, mostly by enable and category. Whether there are red packets, and for how many people,
 * comes from the gameplay constants instead.
 */
#include "config/shop/NewShopConfManager.h"

#include "config/core/GameplayConfManager.h"
#include "config/items/ConsumableConf.h"
#include "net/requests/AskBackend.h"
#include "shop/catalogue/AppStoreConfig.h"
#include "shop/catalogue/ExchangeGiftConf.h"
#include "shop/catalogue/NewShopItemConfig.h"

namespace Conf {

DESCRIBE(NewShopConfManager, Conf::AConf) {}

// What is on sale depends on the server and on the player.
void NewShopConfManager::LoadAssets(Component* runner, const Action& onDone) {
  InitForAnotherPlayer();
  BaseConf::LoadAssets(runner, onDone);
}

void NewShopConfManager::Init() {
  BaseConf::Init();
  mData = {};
  // Arms the request again. The line above has emptied the lists, and without this flag the next
  // load would end with the table alone and nothing on sale.
  mReadApi = true;
}

void NewShopConfManager::ParseServerConf(const std::string& bts) {
  // Sets just this member, as the other three lists belong to the reply.
  mData.cnf_item_new_consumables = ReadRows<RedPacketConf>(DecodeRows(bts));
}

void NewShopConfManager::OnLoadAssetsComplete() {
  if (!mReadApi) return BaseConf::OnLoadAssetsComplete();
  // Cleared before asking, because the reply comes back to this method: the first call finds true
  // and asks, the second finds false and finishes. Were it left set, each reply would send another
  // request.
  mReadApi = false;
  askInBackgroundFor(std::make_shared<InappEvent>(), {this, &NewShopConfManager::OnInappReceived});
}

bool NewShopConfManager::IsReleased() {
  CheckLazyLoad();
  // The default is -1, so missing settings count as not released, just like 0.
  return RedCnf()->hasRedPacketSystem > 0;
}

std::shared_ptr<NewShopConfManager::RedPacketSettingConf> NewShopConfManager::RedCnf() {
  const auto settings = GameplayConfManager::Instance()->GetConfig<RedPacketSettingConf>();
  // With no settings a new object with the defaults stands in, so the callers need no null check:
  // 6 people, at least 5 and at most 20.
  return settings ? settings : std::make_shared<RedPacketSettingConf>();
}

int NewShopConfManager::DefaultPeople() { return RedCnf()->redPacketDefaultPeople; }

int NewShopConfManager::MinPeople() { return RedCnf()->redPacketMinPeople; }

int NewShopConfManager::MaxPeople() { return RedCnf()->redPacketMaxPeople; }

namespace {

template <class T, class Wanted>
Rows<T> those(const Rows<T>& rows, const Wanted& wanted) {
  // Copies the pointers and not the rows, in their old order. Whoever changes a row of the result
  // changes the one held in mData.
  Rows<T> found;
  std::ranges::copy_if(rows, std::back_inserter(found),
                       [&](const std::shared_ptr<T>& row) { return wanted(*row); });
  return found;
}

}  // namespace

Rows<AppStoreConfig> NewShopConfManager::InappStores() {
  // The packages depend on the red packets being released, even when some are enabled.
  // InAppStoreIds makes no such test and starts no load.
  if (!IsReleased()) return {};
  return those(mData.cnf_inapp_store, [](const AppStoreConfig& pack) { return pack.enable > 0; });
}

std::vector<std::string> NewShopConfManager::InAppStoreIds() {
  std::vector<std::string> ids;
  for (const std::shared_ptr<AppStoreConfig>& pack : mData.cnf_inapp_store) {
    if (pack->enable > 0) ids.push_back(pack->produce_id);
  }
  return ids;
}

Rows<NewShopItemConfig> NewShopConfManager::GetSalesByCategory(const std::string& category) {
  CheckLazyLoad();
  // The category is compared as text, so a name in another case finds nothing.
  return those(mData.cnf_new_shop, [&](const NewShopItemConfig& sale) {
    return sale.category == category && sale.enable > 0;
  });
}

Rows<NewShopItemConfig> NewShopConfManager::SalesWithIds(const std::string& category) {
  const Rows<NewShopItemConfig> sales = GetSalesByCategory(category);
  // Works on the held rows themselves, as the filter shares them; it runs again at each call.
  for (const std::shared_ptr<NewShopItemConfig>& sale : sales) sale->ParseId();
  return sales;
}

Rows<NewShopItemConfig> NewShopConfManager::InShopArtifacts() {
  const Rows<NewShopItemConfig> sales = SalesWithIds("Artifact");
  // Marks the held rows, after ParseId has run on them.
  for (const std::shared_ptr<NewShopItemConfig>& sale : sales) sale->IsArtifact(true);
  return sales;
}

Rows<ExchangeGiftConf> NewShopConfManager::GetGiftsByCategory(const std::string& category) {
  CheckLazyLoad();
  // Exchanges are chosen by category alone; there is no test of enable as there is for sales.
  return those(mData.exchange_list,
               [&](const ExchangeGiftConf& gift) { return gift.category == category; });
}

std::shared_ptr<RedPacketConf> NewShopConfManager::GetConf(const std::string& item_code) {
  CheckLazyLoad();
  return Find<&RedPacketConf::item_code>(mData.cnf_item_new_consumables, item_code);
}

void NewShopConfManager::OnInappReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // After an error the lists stay as they were, empty since Init, but the load is still completed
  // below. Otherwise whoever waits for it would never hear of its end.
  if (evt->CodeErr() == 0) {
    const auto reply =
        VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<RedPacketServerData>(
            evt->LuaRecvData());
    // The consumables are not taken over, although the reply's type has a list for them; those of
    // the table stay.
    mData.cnf_inapp_store = reply->cnf_inapp_store;
    mData.cnf_new_shop = reply->cnf_new_shop;
    mData.exchange_list = reply->exchange_list;
  }
  OnLoadAssetsComplete();
}

DESCRIBE(NewShopConfManager::RedPacketServerData) {
  FIELDS(cnf_inapp_store, cnf_item_new_consumables, cnf_new_shop, exchange_list);
}

DESCRIBE(NewShopConfManager::InappEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(NewShopConfManager::RedPacketSettingConf) {
  FIELDS(hasRedPacketSystem, redPacketDefaultPeople, redPacketMinPeople, redPacketMaxPeople);
}

}  // namespace Conf
