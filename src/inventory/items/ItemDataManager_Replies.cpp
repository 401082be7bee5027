// What replies do to the bag: of purchases, of used and converted items, of red packets.
#include "api/alliance/GetUnionRedPacketEvent.h"
#include "api/alliance/SendUnionRedPacketEvent.h"
#include "api/items/BuyItemEvent.h"
#include "api/items/InvEnhanceItemEvent.h"
#include "api/items/InvGetItemsEvent.h"
#include "api/items/InvUseItemEvent.h"
#include "core/patterns/ZVEventManager.h"
#include "engine/object/Scene.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "shop/catalogue/NewshopBuyItem.h"
#include "social/alliance_social/UIPopOpenRedPacket.h"
#include "social/alliance_social/UIPopRedPacketDetails.h"
#include "social/chat/NewChatManagerV2.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/windows/OpenScreen.h"

using Conf::LangMappingKeys;

namespace {

constexpr Color green{0, 1, 0}, red{1, 0, 0};

// Looked up at each call and not kept, and dereferenced without a check, so popupTips must be set
// before a reply that shows a tip arrives.
PopupTips& tips() { return *SnsGlobal::instance()->popupTips; }

void refreshShop() {
  const Ref<Node>& window = QuvGameManager::instance()->ShopUI;
  if (auto* const shop = window ? window->get<ShopUI>() : nullptr) shop->ReInitOtherCardsResource();
}

void receiveHero(ItemDataManager& bag, const InvBuyHeroEvent_HeroServerData& record) {
  const std::shared_ptr<HeroData> hero = record.NewHeroData();
  // The objectID decides whether the hero is new. A repeated reply therefore adds nothing twice,
  // yet listeners of BuyHero are still told.
  if (!player().GetHeroData(hero->objectID)) {
    player().AddHero(hero);
    bag.AddHero(hero);
  }
  using QuvData::HeroSoulManager;
  ZVTools::ZVEventManager::Instance()->DispatchEvent(
      enumText(HeroSoulManager::cSoulEvtNames::BuyHero), hero);
}

void tellHeroBought() { tips().PushTip(LangMappingKeys::WM_BuyHeroSuccess(), green, 3); }

// The code is passed on unchecked, because OnItemsLoaded has to tell its listeners about failures
// too.
void apply(ItemDataManager& bag, InvGetItemsEvent& evt) {
  bag.OnItemsLoaded(evt.CodeErr(), evt.Data());
}

// Only the gems are refreshed here; the bag is not touched, so a new capacity does not come from
// this step.
void apply(ItemDataManager&, InvBuyBagEvent& evt) {
  Log::info("buy bag capacity! reinitGem.....");
  evt.reinitGem();
}

void apply(ItemDataManager& bag, BuyItemEvent& evt) {
  if (evt.CodeErr() != 0) tellRefusal("", evt.CodeErr());
  // Runs after a refusal as well, with whatever items the event holds then.
  bag.SyncItems(evt.Items());
  evt.reinitGem();
}

void apply(ItemDataManager& bag, InvBuyHeroEvent& evt) {
  const auto reply = evt.Data();
  constexpr int hasHero = -7;
  // Stands before the general check because -7 is also not 0, and would otherwise get the common
  // refusal text.
  if (reply->code == hasHero) return tips().PushTip("The hero is exist!");
  if (reply->code != 0) return tellRefusal("", reply->code);
  player().ChangeResByServerData(reply->res);
  if (reply->hero) receiveHero(bag, *reply->hero);
  // Outside the check for a hero, so a reply with code 0 is announced even when it carries no hero
  // record.
  tellHeroBought();
  refreshShop();
}

void apply(ItemDataManager& bag, InvUseItemEvent& evt) {
  const auto reply = evt.Data();
  if (reply->code == 0) {
    // usedItem takes a shared_ptr, which is recovered from the event itself. This needs an event
    // that a shared_ptr already owns, as those given to snsReceived are.
    bag.usedItem(std::static_pointer_cast<InvUseItemEvent>(evt.shared_from_this()));
    if (reply->item) bag.NotifyChanged(reply->item);
  } else if (evt.UseType == InvUseItemEvent::ToWhat::Hero) {
    tips().PushTip(LangMappingKeys::ITEM_HeroMaxLv());
  }
}

void apply(ItemDataManager& bag, SendUnionRedPacketEvent& evt) {
  const auto reply = evt.Data();
  if (reply->code == 0) {
    // The items spent on the packet leave the bag only once the reply confirms it; a failed send
    // keeps them.
    bag.RemovedUsedItems(reply->items);
  } else {
    tips().PushTip(fmt::format("SendUnionRedPacketEvent failed! {}", reply->code));
  }
  // Runs after success and failure alike.
  NewChatManagerV2::instance()->CheckRedPacketSystem();
}

void apply(ItemDataManager& bag, SendPersonalRedPacketEvent& evt) {
  const auto reply = evt.Data();
  if (reply->code == 0) bag.RemovedUsedItems(reply->items);
  // One tip serves both outcomes: GetErrorString is asked for code 0 too, and the colour tells
  // success from failure.
  tips().PushTip(evt.GetErrorString(reply->code), reply->code == 0 ? green : red);
}

void apply(ItemDataManager&, GetUnionRedPacketEvent& evt) {
  // An event already marked as done opens no window and shows no tip.
  if (evt.IsDone) return;
  const auto reply = evt.Data();
  if (reply->code == 0) {
    UIPopRedPacketDetails::Open(screenLayer(), reply);
  } else {
    tips().PushTip(GetUnionRedPacketEvent::GetError(reply->code));
  }
}

// The code picks the window: 0 and -11 open the packet, -12 goes straight to the details, and the
// rest only show an error text. Both windows receive the whole reply, so they can still read the
// code.
void apply(ItemDataManager&, GetUnionRedPacketStateEvent& evt) {
  const auto reply = evt.Data();
  switch (reply->code) {
    case 0:
    case -11:
      UIPopOpenRedPacket::Open(screenLayer(), reply);
      break;
    case -12:
      UIPopRedPacketDetails::Open(screenLayer(), reply);
      break;
    default:
      tips().PushTip(GetUnionRedPacketEvent::GetError(reply->code));
  }
}

void apply(ItemDataManager& bag, Conf::NewshopBuyItem& evt) {
  bag.ReadBuyNewShopItemData(*evt.Data());
}

void apply(ItemDataManager& bag, Conf::NewshopBuyVipItem& evt) {
  bag.ReadBuyNewShopItemData(*evt.Data());
}

// The code is checked before anything is touched, so a failed conversion leaves the bag and the
// resources alone. UsedItems hold the state after use, not the amounts taken.
void applyConversion(ItemDataManager& bag, const Inv::ServerConvertItemData& reply) {
  if (reply.code != 0) return;
  bag.RemovedUsedItems(reply.UsedItems);
  bag.AddGainItems(reply.GainItems);
  player().ChangeResByServerData(reply.svRes);
}

void apply(ItemDataManager& bag, InvRefineItemsEvent& evt) { applyConversion(bag, *evt.Data()); }

void apply(ItemDataManager& bag, InvSacrificeItemsEvent& evt) { applyConversion(bag, *evt.Data()); }

// The static type Request selects the overload of apply. A new overload must stand above this
// template: the unnamed namespace is not searched through the argument types, so a later one would
// not be found.
template <class Request>
bool applyIf(ItemDataManager& bag, ZVSnsEvent& evt) {
  auto* const request = dynamic_cast<Request*>(&evt);
  if (request) apply(bag, *request);
  return request != nullptr;
}

// The fold over || stops at the first type that fits. For a BuyItemEvent the first two casts give
// null, the third applies it, and the other ten are skipped.
template <class... Requests>
void applyFirst(ItemDataManager& bag, ZVSnsEvent& evt) {
  (void)(applyIf<Requests>(bag, evt) || ...);
}

}  // namespace

// A new kind of reply needs both an apply overload and a place in this list; without the place it
// is ignored, though the result is still true. A type derived from another listed one must come
// before it.
bool ItemDataManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  applyFirst<InvGetItemsEvent, InvBuyBagEvent, BuyItemEvent, InvBuyHeroEvent, InvUseItemEvent,
             SendUnionRedPacketEvent, SendPersonalRedPacketEvent, GetUnionRedPacketEvent,
             GetUnionRedPacketStateEvent, Conf::NewshopBuyItem, Conf::NewshopBuyVipItem,
             InvRefineItemsEvent, InvSacrificeItemsEvent>(*this, *evt);
  return true;
}

// A reply that tells an error, or holds no items, leaves the bag as it is.
void ItemDataManager::OnItemsLoaded(int code, const std::shared_ptr<JsonMap>& reply) {
  if (code == 0 && reply && reply->get("items").list()) {
    // The bag is replaced whole, not merged. Pointers to the earlier bag or its items, taken
    // before this, no longer show what the player has.
    mSelfData = std::make_shared<BagItemData>();
    mSelfData->deserializeBagItems(*reply);
  }
  // Called in every case, so whoever waits is not left hanging. Code 0 with no item list also
  // reports 0, although the bag was not replaced.
  onLoadItemComplete(code);
}

// Shared by both kinds of shop purchase. On failure it returns before anything is merged, so a
// refused purchase changes no resources, heroes, items, souls or skins.
void ItemDataManager::ReadBuyNewShopItemData(const Conf::NewshopBuyItem_ServerNewShopData& data) {
  if (data.code != 0) {
    // Used only when the reply has no msg of its own; the code is appended so that the player can
    // quote it.
    const std::string failed =
        text::format(LangMappingKeys::MSG_PURCHASEFAILD(), {""}) + std::to_string(data.code);
    tips().PushTip(data.msg.empty() ? failed : data.msg);
    return;
  }
  tips().PushTip(LangMappingKeys::WM_Received_RedPacket(), green, 2);
  player().SyncServerData({.gem = data.gem, .oil = data.oil, .iron = data.iron, .gold = data.gold});
  if (data.hero) {
    receiveHero(*this, *data.hero);
    tellHeroBought();
  }
  SyncItems(data.items);
  for (const auto& soul : data.pet_soul) QelPet::PetManager::Instance()->SetSoul(soul);
  QuvData::SkinDataManager::Instance()->SyncServerSkinList(data.skin_list);
  // The shop is refreshed after all merging, so it does not redraw from old amounts.
  refreshShop();
}
