// The newer part of the shop. Its consumables are a table; packages, sales and exchanges come from
// the backend, which is asked once the table is there. The table is complete with that answer.
#pragma once

#include "config/core/BaseConf.h"
#include "net/requests/ZVSnsEvent.h"

namespace Conf {

struct AppStoreConfig;
struct ExchangeGiftConf;
struct NewShopItemConfig;
struct RedPacketConf;
struct NewShopConfManager_RedPacketSettingConf;

class NewShopConfManager : public BaseConf<NewShopConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_item_new_consumables";

  using RedPacketSettingConf = NewShopConfManager_RedPacketSettingConf;

  struct RedPacketServerData {
    Rows<AppStoreConfig> cnf_inapp_store;
    Rows<RedPacketConf> cnf_item_new_consumables;  // from the table
    Rows<NewShopItemConfig> cnf_new_shop;
    Rows<ExchangeGiftConf> exchange_list;
    DESCRIBED(RedPacketServerData)
  };

  class InappEvent : public ZVSnsEvent {
   private:
    static constexpr const char* api_name = "api.getPackageAndNewShopList";
    DESCRIBED(InappEvent)
  };

  void LoadAssets(Component* runner, const Action& onDone) override;
  void Init() override;
  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  bool IsReleased();  // there are red packets
  std::shared_ptr<RedPacketSettingConf> RedCnf();
  int DefaultPeople();  // who share a red packet
  int MinPeople();
  int MaxPeople();

  // What is on sale, in the order of the reply.
  Rows<AppStoreConfig> InappStores();
  std::vector<std::string> InAppStoreIds();
  Rows<NewShopItemConfig> GetSalesByCategory(const std::string& category);  // a ShopCategorySk name
  Rows<NewShopItemConfig> InShopRedPackets() { return GetSalesByCategory("RedPacket"); }
  Rows<NewShopItemConfig> InShopFights() { return GetSalesByCategory("Fight"); }
  Rows<NewShopItemConfig> InShopConsumers() { return GetSalesByCategory("Consumer"); }
  Rows<NewShopItemConfig> InShopWings() { return GetSalesByCategory("Wings"); }
  Rows<NewShopItemConfig> DefenseItems() { return GetSalesByCategory("DefenseItem"); }
  Rows<NewShopItemConfig> InShopBuildings() { return SalesWithIds("Building"); }
  Rows<NewShopItemConfig> InShopHeroes() { return SalesWithIds("Hero"); }
  Rows<NewShopItemConfig> InShopArtifacts();
  Rows<ExchangeGiftConf> GetGiftsByCategory(const std::string& category);
  Rows<ExchangeGiftConf> ExchangeGifts() { return GetGiftsByCategory("Building"); }

  std::shared_ptr<RedPacketConf> GetConf(const std::string& item_code);

 private:
  Rows<NewShopItemConfig> SalesWithIds(const std::string& category);  // of what they sell
  void OnInappReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  bool mReadApi = true;  // the backend must still be asked
  RedPacketServerData mData;
  DESCRIBED(NewShopConfManager)
};

// A view of the gameplay constants.
struct NewShopConfManager_RedPacketSettingConf {
  int hasRedPacketSystem = -1;
  int redPacketDefaultPeople = 6;
  int redPacketMinPeople = 5;
  int redPacketMaxPeople = 20;
  DESCRIBED(NewShopConfManager_RedPacketSettingConf)
};

}  // namespace Conf
