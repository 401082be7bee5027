/*
 * Builds the shop's item lists by category, puts them on cards and starts payments in the channel
 * stores. InitShopItemDatabase loads the tables and fills the shared dictionary, mixing table rows
 * with the backend's sales; GetItemIdsByCatalog reads from it and adds further categories on
 * demand. RefreshItemCardObjects takes such a list, leaves out what is not offered yet, reuses
 * cards of the right type and hands the cards beyond the first page to a deferred process.
 * AndroidNativePay stands apart from the lists and picks a store adapter by site id.
 */
#include "shop/catalogue/ShopItemDatabase.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/older_stores/MMProxy.h"
#include "channels/older_stores/MzGameProxy.h"
#include "channels/older_stores/Nd91Proxy.h"
#include "channels/older_stores/VkGameProxy.h"
#include "channels/stores/UCProxy.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/ShopItemConfManager.h"
#include "engine/device/App.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/AppStoreConfig.h"
#include "shop/catalogue/ExchangeGiftConf.h"
#include "shop/catalogue/HeroShopGift.h"
#include "shop/catalogue/ItemShield.h"
#include "shop/catalogue/ItemShopGift.h"
#include "shop/catalogue/ItemTreasure.h"
#include "shop/catalogue/NewShopItemConfig.h"
#include "shop/catalogue/ShopItemPredefinedData.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "tutorial/RecAchArrowRoot.h"
#include "ui/lists/DeferredCardsCreator.h"

DESCRIBE(ShopItemDatabase) {}

Dictionary<std::string, ShopItemDatabase::ItemList>& ShopItemDatabase::ShopDict() {
  static Static<Dictionary<std::string, ItemList>> dict;
  return *dict;
}

// Shared counts, replaced as a whole at the start of every card refresh; between refreshes they
// can lag behind the city.
Dictionary<QELObjectID, int>& ShopItemDatabase::BuildingOverview() {
  static Static<Dictionary<QELObjectID, int>> overview;
  return *overview;
}

namespace {

using ItemList = ShopItemDatabase::ItemList;

// What the rows on offer sell; `make` gives the item of a row.
template <class Row, class Make>
void addItems(ItemList& list, const Conf::Rows<Row>& rows, Make make) {
  for (const std::shared_ptr<Row>& row : rows) {
    // A row needs both an enable of 1 or more and a real id; rows that fail either test leave no
    // gap in the list.
    if (row->enable >= 1 && row->m_Id != ID_None) list.push_back(make(*row));
  }
}

ItemList buildings(const Conf::Rows<Conf::ShopItemBaseConf>& rows) {
  ItemList list;
  addItems(list, rows, [](const Conf::ShopItemBaseConf& row) {
    return std::make_shared<ShopItemDatabase_ItemBuilding>(row.m_Id);
  });
  return list;
}

// The sign of s_CD chooses the class: -1 gives a pack of the once kind, 0 a plain one, and 3600 a
// cooldown pack that is given 3600.
std::shared_ptr<ShopItemDatabase_ItemTreasure> pack(const Conf::TreasureConf& row) {
  // Assigns only the base part of the item, so the object keeps its derived class and the three
  // kinds share one set of constructor arguments.
  const auto fill = [&](auto item) {
    *static_cast<ShopItemDatabase_ItemTreasure*>(item.get()) = ShopItemDatabase_ItemTreasure(
        row.m_Id, row.m_Out, row.m_Resource, row.InNum(), row.m_Icon, row.m_Org, row.m_Now);
    return item;
  };
  if (row.s_CD < 0) return fill(std::make_shared<ShopItemDatabase_ItemTreasureOnce>());
  if (row.s_CD == 0) return fill(std::make_shared<ShopItemDatabase_ItemTreasure>());
  const auto item = fill(std::make_shared<ShopItemDatabase_ItemTreasureCooldown>());
  item->Cooldown(row.s_CD);
  return item;
}

// Its amounts are worked out when it is shown.
std::shared_ptr<ShopItemDatabase_ItemTreasure> refill(const Conf::TreasurePerConf& row) {
  // The row has no fixed amounts, so the outgoing amount starts at the largest int and the
  // incoming one at the smallest. Neither is meant for arithmetic as it stands.
  constexpr int none = std::numeric_limits<int>::min(), most = std::numeric_limits<int>::max();
  // A share of 1 or more makes a fill item, which needs no share; 0.25 makes a per item that
  // carries 0.25 in mIncomePerValue.
  if (row.m_Per >= 1) {
    return std::make_shared<ShopItemDatabase_ItemTreasureFill>(
        row.m_Id, row.OutType(), most, row.InType(), none, row.m_Icon, 0.f, 0.f);
  }
  const auto item = std::make_shared<ShopItemDatabase_ItemTreasurePer>(
      row.m_Id, row.OutType(), most, row.InType(), none, row.m_Icon, 0.f, 0.f);
  item->mIncomePerValue = row.m_Per;
  return item;
}

// The order here is the order in the list: the backend's store rows, then the table's packs, then
// the refills.
ItemList treasures(Conf::ShopItemConfManager& table, Conf::NewShopConfManager& sales) {
  ItemList list;
  for (const auto& row : sales.InappStores()) list.push_back(row);
  // The table's packs are added only when the scripts report no store rows of their own; the
  // refills below are added either way.
  if (QuvLua::QelCsProxy::Instance()->HasLuaInAppStore() <= 0) {
    addItems(list, table.cnf_treasures, pack);
  }
  addItems(list, table.cnf_treasure_pers, refill);
  return list;
}

// One maker for each item class whose constructor takes id, price, icon and price type in this
// order.
template <class Item>
std::shared_ptr<Item> gift(const Conf::ItemGiftConf& row) {
  return std::make_shared<Item>(row.m_Id, row.price, row.m_Icon, row.price_type);
}

std::shared_ptr<ShopItemDatabase_HeroShopGift> hero(const Conf::HeroGiftConf& row) {
  const auto item = std::make_shared<ShopItemDatabase_HeroShopGift>(row.m_Id);
  item->mDiamondCost = row.price;
  item->mIcon = row.m_Icon;
  item->mPriceType = row.price_type;
  item->mHeroID = row.m_HeroID;
  return item;
}

// Red packets and table rows must be in before the backend's rows, because those are placed by
// their number in the list as it stands. Each later group can push earlier items back.
ItemList heroesAndItems(Conf::ShopItemConfManager& table, Conf::NewShopConfManager& sales) {
  ItemList list;
  for (const auto& row : sales.InShopRedPackets()) list.push_back(row);
  addItems(list, table.cnf_heroes, hero);
  addItems(list, table.cnf_gifts, gift<ShopItemDatabase_ItemShopGift>);
  addItems(list, table.cnf_attachments, gift<ShopItemDatabase_ItemShopAttachment>);
  ShopItemDatabase::AddNewShopItemsToList(list, sales.InShopHeroes());
  ShopItemDatabase::AddNewShopItemsToList(list, sales.InShopConsumers());
  ShopItemDatabase::AddNewShopItemsToList(list, sales.InShopArtifacts());
  return list;
}

}  // namespace

void ShopItemDatabase::InitShopItemDatabase() {
  Conf::ShopItemConfManager& table = *Conf::ShopItemConfManager::Instance();
  Conf::NewShopConfManager& sales = *Conf::NewShopConfManager::Instance();
  // The tables may not be loaded yet, so this has to come before any cnf_ list is read.
  table.CheckLazyLoad();
  auto& dict = ShopDict();
  // Also drops the categories that GetItemIdsByCatalog added, so they are read from the sales
  // again when next asked for.
  dict.clear();
  dict["Defenses"] = buildings(table.cnf_defenses);
  // Has to follow the assignment above, which replaces the whole list and would throw these rows
  // away.
  AddNewShopItemsToList(dict["Defenses"], sales.InShopBuildings());
  dict["Army"] = buildings(table.cnf_armies);
  dict["Resources"] = buildings(table.cnf_resources);
  // Exchange gifts go in front of the resource buildings, in the order of the backend.
  AddExchangeGiftsToList(dict["Resources"], sales.ExchangeGifts());
  addItems(dict["Decorations"], table.cnf_decorations,
           [](const Conf::ShopItemBaseConf& row) { return ItemBuilding::NewDecoration(row.m_Id); });
  dict["Treasure"] = treasures(table, sales);
  addItems(dict["Shield"], table.cnf_shields, [](const Conf::ShieldConf& row) {
    return std::make_shared<ItemShield>(row.m_Id, row.sOut, row.m_Remain, row.m_Icon);
  });
  dict["HeroAndEquipment"] = heroesAndItems(table, sales);
  addItems(dict["VipShop"], table.cnf_vipitems, gift<ItemShopGift>);
  AddNewShopItemsToList(dict["Fight"], sales.InShopFights());
  // Placed last, so the display order of these rows counts the buildings from the table and from
  // the sales that are already in the list.
  AddNewShopItemsToList(dict["Defenses"], sales.DefenseItems());
}

// Loaded on first use and then kept. While loading gives nothing, each call tries again, so
// callers have to expect null.
ShopItemPredefinedData* ShopItemDatabase::Data() {
  static Static<Ref<ShopItemPredefinedData>> data;
  if (!*data) *data = GameDataLoader::Load<ShopItemPredefinedData>("ShopItems");
  return *data;
}

// Returns the shared record itself, not a copy. Null means either that there is no asset or that
// no pack has this id.
std::shared_ptr<ShopItemPredefinedData_Treasure> ShopItemDatabase::GetTreasureDataById(
    QELObjectID id) {
  if (!Data()) return nullptr;
  for (const auto& pack : Data()->m_Treasure) {
    if (pack->m_Id == id) return pack;
  }
  return nullptr;
}

// Shields are searched before gifts, so an id in both tables gets the shield's value. Other tables
// are not searched.
int ShopItemDatabase::GetPriceOffDataById(QELObjectID id) {
  Conf::ShopItemConfManager& table = *Conf::ShopItemConfManager::Instance();
  table.CheckLazyLoad();
  for (const auto& row : table.cnf_shields) {
    if (row->m_Id == id) return row->off;
  }
  for (const auto& row : table.cnf_gifts) {
    if (row->m_Id == id) return row->off;
  }
  return -1;
}

// A site without a row of its own gets the rate 1; if a site has several rows, the first one
// counts.
float ShopItemDatabase::exchangeRate() {
  for (const auto& row : Conf::ShopItemConfManager::Instance()->cnf_exchangerates) {
    if (row->platform == ServerConfig::SiteID()) return row->rate;
  }
  return 1;
}

// Each row goes to the place that it names, as the list stands then, or to the end.
void ShopItemDatabase::AddNewShopItemsToList(ItemList& list,
                                             const Conf::Rows<Conf::NewShopItemConfig>& rows) {
  for (const auto& row : rows) {
    const int place = row->display_order;
    // In a list of five, place 2 inserts at index 1 and moves the rest back, while 0, a negative
    // number, 5 or more append. The size is cast to int so that a negative place is not compared
    // as a huge unsigned number.
    const bool isInside = place >= 1 && place < static_cast<int>(list.size());
    list.insert(isInside ? list.begin() + place - 1 : list.end(), row);
  }
}

void ShopItemDatabase::AddExchangeGiftsToList(ItemList& list,
                                              const Conf::Rows<Conf::ExchangeGiftConf>& rows) {
  list.insert(list.begin(), rows.begin(), rows.end());
}

void ShopItemDatabase::RemoveExchangeGiftsFromList(ItemList& list) {
  // Gifts are known by their class, not by id or position, so this works wherever they stand and
  // leaves the other items in order.
  std::erase_if(list, [](const std::shared_ptr<ItemBase>& item) {
    return dynamic_cast<Conf::ExchangeGiftConf*>(item.get()) != nullptr;
  });
}

void ShopItemDatabase::SetExchangeGiftsFromResource(
    const Conf::Rows<Conf::ExchangeGiftConf>& rows) {
  // Uses find instead of the index operator, so that a call before the database is built does not
  // create a category with nothing but gifts.
  ItemList* const resources = ShopDict().find("Resources");
  if (!resources) return;
  // The old gifts go first; otherwise each new list from the backend would pile up on the last
  // one.
  RemoveExchangeGiftsFromList(*resources);
  AddExchangeGiftsToList(*resources, rows);
}

// Further categories are read from the backend's sales, and kept once there are any.
ShopItemDatabase::ItemList& ShopItemDatabase::GetItemIdsByCatalog(const std::string& key) {
  // An unknown key gets an empty entry here. The caller receives the stored list, not a copy, so
  // changes to it last until the database is built again.
  ItemList& list = ShopDict()[key];
  if (list.empty()) {
    AddNewShopItemsToList(list, Conf::NewShopConfManager::Instance()->GetSalesByCategory(key));
  }
  return list;
}

std::shared_ptr<IProcess> ShopItemDatabase::RefreshItemCardObjects(ShopUI* shop, Cards& cards,
                                                                   Grid* grid,
                                                                   const std::string& key,
                                                                   ShopItemCard* pfb,
                                                                   ScrollPanel* panel) {
  return RefreshItemCardObjects(shop, cards, grid, GetItemIdsByCatalog(key), pfb, panel);
}

// The arch is offered once the player may enter the war of worlds.
static ItemList Offered(const ItemList& items) {
  const Ref<TownCenter> town = ownCity()->townCenter();
  const int unlock = ::player().UnlockWorldWarLevel();
  ItemList offered;
  for (const auto& item : items) {
    // Only the arch is tested. Without a town centre it is left out, whatever the unlock level is.
    if (item->Id() != BID_Arch || (town && town->level() >= unlock)) offered.push_back(item);
  }
  return offered;
}

// Puts the item on a free card of its kind, or on a new one, at that place of the list.
static void BindCard(ShopUI* shop, ShopItemDatabase::Cards& cards, Grid* grid, int i,
                     const std::shared_ptr<ShopItemDatabase_ItemBase>& item, ScrollPanel* panel) {
  const Ref<ShopItemCard> pfb = shop->GetCardPrefab(item);
  // Cards are matched by the type of the prefab, because an item can only be shown on the class of
  // card that was made for it.
  const int free = ShopItemDatabase::GetFreeSamePrefabIndex(cards, &pfb->type());
  Ref<ShopItemCard> card;
  if (free < 0) {
    card = item->CreateCard(pfb, &grid->node(), panel);
  } else {
    // Takes its own reference before the erase below removes the one in the list. The card is then
    // inserted again at its new place.
    card = cards[free];
    cards.erase(cards.begin() + free);
    card->node().active(true);
    item->CreateCard(card);
  }
  // The place is capped at the end of the list: with i at 3 and two cards left, the card goes to
  // index 2 instead of past the end.
  cards.insert(cards.begin() + std::min<std::size_t>(i, cards.size()), card);
  // Keeps the order of the nodes under the grid in step with the order of the items.
  card->node().siblingIndex(i);
  // Binding may leave a card hidden; such a card is not marked as taken here and so can be used
  // for another item.
  if (card->node().active()) card->IsFree(false);
}

std::shared_ptr<IProcess> ShopItemDatabase::RefreshItemCardObjects(ShopUI* shop, Cards& cards,
                                                                   Grid* grid,
                                                                   const ItemList& items,
                                                                   ShopItemCard* pfb,
                                                                   ScrollPanel* panel) {
  // The counts are taken before any card is bound, so that cards which look at them see the city
  // as it is now.
  BuildingOverview() = ownCity()->GetBuildingOverview();
  const ItemList offered = Offered(items);
  // All cards are released first; BindCard then takes them back one by one. Without this no old
  // card would be found and each refresh would make new ones.
  for (const Ref<ShopItemCard>& card : cards) card->IsFree(true);
  const int count = static_cast<int>(offered.size());
  // While the guide runs all cards are made at once, so that it can point at any of them.
  // Otherwise a page of 8 and 20 items would give 8 cards now and leave 12 to the process.
  const int first = RecAchArrowRoot::IsGuilding()
                        ? count
                        : std::min(count, DeferredCardsCreator::kPageCardCount_Shop);
  for (int i = 0; i < first; ++i) BindCard(shop, cards, grid, i, offered[i], panel);
  std::shared_ptr<IProcess> rest;
  if (first < count) {
    // Gets the full list, not just the remainder, and the same card list that was filled above.
    // When everything fits on the first page no process is made and the result is null.
    rest = DeferredCardsCreator::sInstance()->SetShopCards(shop, cards, grid, &grid->node(),
                                                           offered, pfb, panel);
  }
  grid->layout();
  panel->reset();
  return rest;
}

// Compares the addresses of the type records, so a card of a derived class does not match. The
// first free card wins; -1 tells the caller to make a new one.
int ShopItemDatabase::GetFreeSamePrefabIndex(const Cards& cards, const Type* type) {
  for (std::size_t i = 0; i < cards.size(); ++i) {
    if (cards[i]->IsFree() && &cards[i]->type() == type) return static_cast<int>(i);
  }
  return -1;
}

// For sites whose store has no adapter of the newer kind.
void ShopItemDatabase::AndroidNativePay(const std::string& itemName, const std::string& packageId,
                                        const std::string& /*productId*/, double fullPrice,
                                        double currentPrice, double chargeRate) {
  using Site = PlatformConfig::SITE_ID;
  using namespace QuvSP;
  const std::string& player = ::player().GUID;
  // For adapters that share this signature. Note the order: the package id comes before the item
  // name, the reverse of this method's own parameters.
  const auto startPay = [&](auto* store) {
    store->startPay(packageId, itemName, fullPrice, currentPrice, player);
  };
  switch (ServerConfig::SiteID()) {
    // Both sites pay through the same adapter.
    case Site::ND91:
    case Site::VARNO91:
      Nd91Proxy::instance()->pay(packageId, itemName, fullPrice, currentPrice, player);
      break;
    case Site::G_FAN:
      GfanProxy::instance()->pay(packageId, itemName, fullPrice, currentPrice, player);
      break;
    case Site::QH360:
      SDK360Proxy::instance()->startPay(packageId, itemName, fullPrice, currentPrice, player,
                                        App::info().productName);
      break;
    case Site::PPS:
      startPay(SDKPpsProxy::instance());
      break;
    case Site::EGAME:
      startPay(SDKEgameProxy::instance());
      break;
    case Site::MM: {
      // Only packages with a pay code of their own can go through payByMm; the others go through
      // payByAli, which is told the site id instead.
      const std::optional<std::string> code = MMIapCodeAssets::GetMmPayId(packageId);
      if (!code) {
        MMProxy::instance()->payByAli(packageId, itemName, fullPrice, currentPrice, player,
                                      int(Site::MM));
      } else {
        MMProxy::instance()->payByMm(packageId, itemName, fullPrice, currentPrice, player, *code);
      }
      break;
    }
    case Site::MZ_GAME:
      startPay(MzGameProxy::instance());
      break;
    case Site::VK_GAME:
      startPay(VkGameProxy::instance());
      break;
    case Site::OK_GAME:
      startPay(OkGameProxy::instance());
      break;
    case Site::MA_GAME:
      startPay(MaGameProxy::instance());
      break;
    // The only store here that is given the charge rate.
    case Site::UC:
      UCProxy::Instance()->startPay(packageId, itemName, fullPrice, currentPrice, player,
                                    chargeRate);
      break;
    // Any other site starts no payment, and the caller is not told.
    default:
      break;
  }
}
