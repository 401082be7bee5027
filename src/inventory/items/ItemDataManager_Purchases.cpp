// What the player buys, uses and converts, whichever screen has asked for it: the bag hears of each
// answer before that screen.
#include "api/items/BuyItemEvent.h"
#include "api/items/InvEnhanceItemEvent.h"
#include "api/items/InvUseItemEvent.h"
#include "core/patterns/ZVEventManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pets/collection/PetManager.h"
#include "shop/catalogue/NewshopBuyItem.h"
#include "shop/window/ShopUI.h"

using Conf::LangMappingKeys;

namespace {

constexpr Color green{0, 1, 0}, red{1, 0, 0};

// Does nothing while there is no shop window, so replies may call it whether or not the shop is
// open.
void refreshShop() {
  const Ref<Node>& window = QuvGameManager::instance()->ShopUI;
  if (auto* const shop = window ? window->get<ShopUI>() : nullptr) shop->ReInitOtherCardsResource();
}

void receiveHero(ItemDataManager& bag, const InvBuyHeroEvent_HeroServerData& record) {
  const std::shared_ptr<HeroData> hero = record.NewHeroData();
  // A hero whose objectID the player already has is not added again, neither to the player nor to
  // the bag. The BuyHero event below goes out in both cases and carries the hero just built from
  // the record.
  if (!player().GetHeroData(hero->objectID)) {
    player().AddHero(hero);
    bag.AddHero(hero);
  }
  using QuvData::HeroSoulManager;
  ZVTools::ZVEventManager::Instance()->DispatchEvent(
      enumText(HeroSoulManager::cSoulEvtNames::BuyHero), hero);
}

void tellHeroBought() { showGreenTip(LangMappingKeys::WM_BuyHeroSuccess(), 3); }

// Nothing returns after a refusal: the items are merged and the gems refreshed whatever the code
// was.
void apply(ItemDataManager& bag, BuyItemEvent& evt) {
  tellRefusal(evt);
  bag.SyncItems(evt.Items());
  evt.reinitGem();
}

void apply(ItemDataManager& bag, InvBuyHeroEvent& evt) {
  const auto reply = evt.Data();
  constexpr int hasHero = -7;
  // Code -7 must be tested before the general check below, which would otherwise catch it and show
  // the usual refusal. Either way nothing is granted.
  if (reply->code == hasHero) return showTip("The hero is exist!");
  if (reply->code != 0) return tellRefusal(evt);
  player().ChangeResByServerData(reply->res);
  if (reply->hero) receiveHero(bag, *reply->hero);
  tellHeroBought();
  refreshShop();
}

void apply(ItemDataManager& bag, InvUseItemEvent& evt) {
  const auto reply = evt.Data();
  if (reply->code == 0) {
    // The bag wants shared ownership of the event, so the event must already be held by a
    // shared_ptr, as it is when it comes through snsReceived; otherwise shared_from_this throws.
    // The static cast is enough because the type is already known here.
    bag.usedItem(std::static_pointer_cast<InvUseItemEvent>(evt.shared_from_this()));
    if (reply->item) bag.NotifyChanged(reply->item);
  } else if (evt.UseType == InvUseItemEvent::ToWhat::Hero) {
    showTip(LangMappingKeys::ITEM_HeroMaxLv());
  }
}

void apply(ItemDataManager& bag, Conf::NewshopBuyItem& evt) {
  bag.ReadBuyNewShopItemData(*evt.Data());
}

void apply(ItemDataManager& bag, Conf::NewshopBuyVipItem& evt) {
  bag.ReadBuyNewShopItemData(*evt.Data());
}

// Shared by refining and sacrificing. A code other than 0 changes neither the bag nor the
// resources; otherwise the used items leave before the gained ones come in.
void applyConversion(ItemDataManager& bag, const Inv::ServerConvertItemData& reply) {
  if (reply.code != 0) return;
  bag.RemovedUsedItems(reply.UsedItems);
  bag.AddGainItems(reply.GainItems);
  player().ChangeResByServerData(reply.svRes);
}

void apply(ItemDataManager& bag, InvRefineItemsEvent& evt) { applyConversion(bag, *evt.Data()); }

void apply(ItemDataManager& bag, InvSacrificeItemsEvent& evt) { applyConversion(bag, *evt.Data()); }

}  // namespace

// Tries the request types from left to right and stops at the first that fits, so at most one
// apply runs. If one type derives from another, the derived one must be listed first. An
// InvUseItemEvent fails the first two casts, fits the third, and the last four are not tried.
template <class... Requests>
static void applyFirst(ItemDataManager& bag, ZVSnsEvent& evt) {
  // The empty type_identity argument only carries the type, so that the lambda can deduce Request
  // from it.
  const auto applyAs = [&]<class Request>(std::type_identity<Request>) {
    auto* const request = dynamic_cast<Request*>(&evt);
    if (request) apply(bag, *request);
    return request != nullptr;
  };
  (void)(applyAs(std::type_identity<Requests>()) || ...);
}

// The result is true even when no listed type fits. The event is dereferenced at once, so it must
// not be null.
bool ItemDataManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  applyFirst<BuyItemEvent, InvBuyHeroEvent, InvUseItemEvent, Conf::NewshopBuyItem,
             Conf::NewshopBuyVipItem, InvRefineItemsEvent, InvSacrificeItemsEvent>(*this, *evt);
  return true;
}

void ItemDataManager::ReadBuyNewShopItemData(const Conf::NewshopBuyItem_ServerNewShopData& data) {
  if (data.code != 0) {
    // The fallback ends with the code: with code 5 and an empty msg, the tip is the failure text
    // followed by 5. A msg from the reply takes precedence.
    const std::string failed =
        text::format(LangMappingKeys::MSG_PURCHASEFAILD(), {""}) + std::to_string(data.code);
    showTip(data.msg.empty() ? failed : data.msg);
    return;
  }
  showGreenTip(LangMappingKeys::WM_Received_RedPacket(), 2);
  player().ChangeResByServerData({.gem = data.gem,
                                  .oil = data.oil,
                                  .iron = data.iron,
                                  .gold = data.gold,
                                  .arena_coin = data.arena_coin});
  if (data.hero) {
    receiveHero(*this, *data.hero);
    // receiveHero shows nothing itself, so the tip is given here, and only when the purchase
    // brought a hero.
    tellHeroBought();
  }
  SyncItems(data.items);
  for (const auto& soul : data.pet_soul) QelPet::PetManager::Instance()->SetSoul(soul);
  QuvData::SkinDataManager::Instance()->SyncServerSkinList(data.skin_list);
  // Comes last, so that the shop redraws with the resources and items already merged.
  refreshShop();
}
