#include "shop/catalogue/ShopItemDatabase.h"

DESCRIBE(ShopItemDatabase) {}

void ShopItemDatabase::InitShopItemDatabase() { NOT_BUILT(); }

Dictionary<std::string, ShopItemDatabase::ItemList>& ShopItemDatabase::ShopDict() { NOT_BUILT(); }

ShopItemPredefinedData* ShopItemDatabase::Data() { NOT_BUILT(); }

std::shared_ptr<ShopItemPredefinedData_Treasure> ShopItemDatabase::GetTreasureDataById(
    QELObjectID /*id*/) {
  NOT_BUILT();
}

int ShopItemDatabase::GetPriceOffDataById(QELObjectID /*id*/) { NOT_BUILT(); }

float ShopItemDatabase::exchangeRate() { NOT_BUILT(); }

void ShopItemDatabase::AddNewShopItemsToList(ItemList& /*list*/,
                                             const Conf::Rows<Conf::NewShopItemConfig>& /*rows*/) {
  NOT_BUILT();
}

void ShopItemDatabase::AddExchangeGiftsToList(ItemList& /*list*/,
                                              const Conf::Rows<Conf::ExchangeGiftConf>& /*rows*/) {
  NOT_BUILT();
}

void ShopItemDatabase::RemoveExchangeGiftsFromList(ItemList& /*list*/) { NOT_BUILT(); }

void ShopItemDatabase::SetExchangeGiftsFromResource(
    const Conf::Rows<Conf::ExchangeGiftConf>& /*rows*/) {
  NOT_BUILT();
}

ShopItemDatabase::ItemList& ShopItemDatabase::GetItemIdsByCatalog(const std::string& /*key*/) {
  NOT_BUILT();
}

Ref<DeferredCardsCreator> ShopItemDatabase::RefreshItemCardObjects(ShopUI* /*shop*/,
                                                                   Cards& /*cards*/, Grid* /*grid*/,
                                                                   const std::string& /*key*/,
                                                                   ShopItemCard* /*pfb*/,
                                                                   ScrollPanel* /*panel*/) {
  NOT_BUILT();
}

Ref<DeferredCardsCreator> ShopItemDatabase::RefreshItemCardObjects(ShopUI* /*shop*/,
                                                                   Cards& /*cards*/, Grid* /*grid*/,
                                                                   const ItemList& /*items*/,
                                                                   ShopItemCard* /*pfb*/,
                                                                   ScrollPanel* /*panel*/) {
  NOT_BUILT();
}

int ShopItemDatabase::GetFreeSamePrefabIndex(const Cards& /*cards*/, const Type* /*type*/) {
  NOT_BUILT();
}

void ShopItemDatabase::AndroidNativePay(const std::string& /*itemName*/,
                                        const std::string& /*packageId*/,
                                        const std::string& /*productId*/, float /*fullPrice*/,
                                        float /*currentPrice*/, float /*chargeRate*/) {
  NOT_BUILT();
}

Dictionary<QELObjectID, int>& ShopItemDatabase::BuildingOverview() { NOT_BUILT(); }
