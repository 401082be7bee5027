/*
 * Carries the requests of the lucky draw: its status, its shop items, the draws themselves and the
 * purchase of an extra key. The draws share the encode() and Data() of PandoraBuySingleEvent and
 * differ in the operation name that their constructors hand down. A draw for a resource also sends
 * an index.
 */
#include "pets/requests/PandoraBuySingleEvent.h"

#include "config/items/ConsumableConf.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/Reply.h"
#include "pets/collection/PandoraKeyConf.h"
#include "pets/collection/PetItem.h"
#include "shop/catalogue/NewshopBuyItem.h"

namespace QelPet {

DESCRIBE(GetPandoraStatusEvent::ServerStatus) { FIELDS(remain_times, next_free_time, update_ts); }

DESCRIBE(GetPandoraStatusEvent::ServerData) { FIELDS(code, status); }

DESCRIBE(GetPandoraStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPandoraStatusEvent::ServerData> GetPandoraStatusEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetPandoraShopDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPandoraShopDataEvent::ServerData> GetPandoraShopDataEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetPandoraShopDataEvent::ServerData) { FIELDS(item_list, code, msg); }

DESCRIBE(PandoraBuySingleEvent::TenRewards) { FIELDS(pet, ui_items); }

DESCRIBE(PandoraBuySingleEvent::ServerData, QuvData::BaseServerData) {
  FIELDS(drop_soul_list, ui_items, use_item, status, extra, res);
}

// Has no CONSTANTS, because the operation differs from object to object; encode() adds it instead.
DESCRIBE(PandoraBuySingleEvent, ZVSnsEvent) {}

void PandoraBuySingleEvent::encode() {
  ZVSnsEvent::encode();
  addJsonData("api_name", mApiName);
  // Takes the first key in the list. With none, the request goes out without an item_guid. The
  // free and resource draws inherit this, so they name a key as well if there is one.
  const auto keys = ItemDataManager::Instance()->GetCustomCoins(int(Conf::CoinType::PandoraKey));
  if (keys && !keys->empty()) addJsonData("item_guid", keys->front()->item_guid);
}

std::shared_ptr<PandoraBuySingleEvent::ServerData> PandoraBuySingleEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(PandoraBuyFreeEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuyTenEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuyResLotteryEvent, PandoraBuySingleEvent) {}

// Has to be called before the request is queued; nothing else here adds the index.
void PandoraBuyResLotteryEvent::SetData(int idx) { addJsonData("index", idx); }

DESCRIBE(PandoraBuyExtraKeyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<Conf::NewshopBuyItem_ServerNewShopData> PandoraBuyExtraKeyEvent::Data() {
  return recordOf<Conf::NewshopBuyItem_ServerNewShopData>(RecvData());
}

}  // namespace QelPet
