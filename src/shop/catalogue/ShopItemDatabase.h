// All that the shop sells, by category: built once after login from the tables and the lists of the
// backend. The window asks for a category and gets its items on cards.
#pragma once

#include "config/core/Rows.h"

class IProcess;
class Grid;
class ScrollPanel;
class ShopItemCard;
class ShopUI;
enum QELObjectID : int;
struct ShopItemDatabase_CExchangeConfirmUsedGem;
struct ShopItemDatabase_HeroShopGift;
struct ShopItemDatabase_ItemBase;
struct ShopItemDatabase_ItemBuilding;
struct ShopItemDatabase_ItemShield;
struct ShopItemDatabase_ItemShopAttachment;
struct ShopItemDatabase_ItemShopGift;
struct ShopItemDatabase_ItemTreasure;
struct ShopItemDatabase_ItemTreasureCooldown;
struct ShopItemDatabase_ItemTreasureFill;
struct ShopItemDatabase_ItemTreasureOnce;
struct ShopItemDatabase_ItemTreasurePer;
struct ShopItemPredefinedData;
struct ShopItemPredefinedData_Treasure;

namespace Conf {
struct ExchangeGiftConf;
struct NewShopItemConfig;
}  // namespace Conf

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

struct ShopItemDatabase {
  using CExchangeConfirmUsedGem = ShopItemDatabase_CExchangeConfirmUsedGem;
  using ItemBase = ShopItemDatabase_ItemBase;
  using HeroShopGift = ShopItemDatabase_HeroShopGift;
  using ItemBuilding = ShopItemDatabase_ItemBuilding;
  using ItemShield = ShopItemDatabase_ItemShield;
  using ItemShopGift = ShopItemDatabase_ItemShopGift;
  using ItemShopAttachment = ShopItemDatabase_ItemShopAttachment;
  using ItemTreasure = ShopItemDatabase_ItemTreasure;
  using ItemTreasureCooldown = ShopItemDatabase_ItemTreasureCooldown;
  using ItemTreasureFill = ShopItemDatabase_ItemTreasureFill;
  using ItemTreasureOnce = ShopItemDatabase_ItemTreasureOnce;
  using ItemTreasurePer = ShopItemDatabase_ItemTreasurePer;
  using ItemList = std::vector<std::shared_ptr<ItemBase>>;
  using Cards = std::vector<Ref<ShopItemCard>>;

  static void InitShopItemDatabase();
  static Dictionary<std::string, ItemList>& ShopDict();
  static ShopItemPredefinedData* Data();
  static std::shared_ptr<ShopItemPredefinedData_Treasure> GetTreasureDataById(QELObjectID id);
  static int GetPriceOffDataById(QELObjectID id);  // percent; -1: none
  static float exchangeRate();

  static void AddNewShopItemsToList(ItemList& list,
                                    const Conf::Rows<Conf::NewShopItemConfig>& rows);
  static void AddExchangeGiftsToList(ItemList& list,
                                     const Conf::Rows<Conf::ExchangeGiftConf>& rows);
  static void RemoveExchangeGiftsFromList(ItemList& list);
  static void SetExchangeGiftsFromResource(const Conf::Rows<Conf::ExchangeGiftConf>& rows);
  static ItemList& GetItemIdsByCatalog(const std::string& key);

  // Cards are used again; hidden ones are free.
  // Gives the process that makes the cards beyond the first page, or none.
  static std::shared_ptr<IProcess> RefreshItemCardObjects(ShopUI* shop, Cards& cards, Grid* grid,
                                                          const std::string& key, ShopItemCard* pfb,
                                                          ScrollPanel* panel);
  static std::shared_ptr<IProcess> RefreshItemCardObjects(ShopUI* shop, Cards& cards, Grid* grid,
                                                          const ItemList& items, ShopItemCard* pfb,
                                                          ScrollPanel* panel);
  static int GetFreeSamePrefabIndex(const Cards& cards, const Type* type);

  // Hand-over to the store of the channel.
  static void AndroidNativePay(const std::string& itemName, const std::string& packageId,
                               const std::string& productId, double fullPrice, double currentPrice,
                               double chargeRate);
  static void IOSNativePay(const std::string& /*packageId*/, const std::string& /*productId*/) {}
  static Dictionary<QELObjectID, int>& BuildingOverview();  // how many stand in the scene
  DESCRIBED(ShopItemDatabase)
};
