/*
 * Answers a click on a bag icon: the type of the item's config row decides which dialog opens and
 * which handler runs when the player chooses to use the item. Using a consumable passes the level
 * check, subscribes RefreshItem to mDataMgr->onItemChanged and then calls sendUseItemEvent, which
 * sends a request or opens a gift screen. RefreshItem drops that subscription at the first change,
 * and OnItemUsed drops it when the server refuses. Discarding asks the player first, and item and
 * icon go when the server has answered. mUiItems holds the bag icons and has to stay in step with
 * the items of mDataMgr.
 */
#include "base/scene/BuildSceneManager.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "heroes/bag/UIHerosAndBags.h"

#include "api/items/InvGetItemsEvent.h"
#include "api/items/InvUseItemEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/CompoundsConf.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/UIHeroSoulDialogBox.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/SkinScreens.h"
#include "heroes/screens/UIStardustMachine.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemAssets.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidGiftDialog.h"
#include "pets/collection/PetItemConf.h"
#include "scripting/QelCsProxy.h"
#include "shop/rewards/UIFortune.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/dialogs/DialogUI.h"

using Conf::LangMappingKeys;

namespace {

// The fold tries each type of Rows in turn. A null row matches none of them, since casting a null
// pointer gives null.
template <class... Rows>
bool isOne(const std::shared_ptr<ItemConfig>& row) {
  return ((std::dynamic_pointer_cast<Rows>(row) != nullptr) || ...);
}

}  // namespace

// Takes one piece off the stack: 3 becomes 2 and the icon is redrawn, while a stack of 1 removes
// both item and icon.
void UIHerosAndBags::itemUsed(UIItemRef* icon) {
  if (icon->itRef->stack > 1) {
    --icon->itRef->stack;
    icon->refresh();
  } else {
    // The item goes first, because it is reached through the icon that the next call destroys.
    mDataMgr->removeItem(icon->itRef);
    RemoveBagIcon(icon);
  }
}

// The icon comes by value on purpose. RefreshItem passes an element of mUiItems itself, and a
// reference to it would change or dangle once std::erase has shifted the list, so Destroy would
// get the wrong icon.
void UIHerosAndBags::RemoveBagIcon(Ref<UIItemRef> icon) {
  std::erase(mUiItems, icon);
  Destroy(icon);
}

void UIHerosAndBags::onBagRefClick(UIItemRef* icon) {
  UIItemDialogBox* const dialog = UIItemDialogBox::sInstance();
  if (!dialog) return;
  const ItemPtr item = icon->itRef;
  const std::shared_ptr<ItemConfig> row = item->ItCf();
  const UIItemDialogBox::IconDlg discard = {this, &UIHerosAndBags::onItemDestroy};
  // Binds the chosen handler to the "use" button. Every kind of item opened this way shares the
  // same discard callback.
  const auto use = [&](void (UIHerosAndBags::*used)(UIItemRef*)) {
    dialog->OpenDialogUsed(icon, {this, used}, discard);
  };
  if (std::dynamic_pointer_cast<Conf::EquipmentConf>(row)) {
    const UIItemDialogBox::IconDlg change = {this, &UIHerosAndBags::onEquipmentClick};
    // A worn piece can be taken off but not discarded from here, so this dialog gets no discard
    // callback. The next line then ends the method for equipment that is not in the bag.
    if (item->place == Inv::Item::InTheHero) dialog->OpenDialogUnArmed(icon, change);
    if (item->place != Inv::Item::InTheBag) return;
    // The piece worn on the same part goes to the dialog beside the clicked one. It is null when
    // that part of the hero is empty.
    const Ref<UIItemRef> worn = getArmedUIItemRef(icon);
    return dialog->OpenDialogArmed(icon, worn ? worn->itRef : nullptr, change, discard);
  }
  if (isOne<Conf::ConsumableConf, Conf::GiftConf, Conf::EnergyConf, Conf::ResExchangeConf>(row)) {
    return use(&UIHerosAndBags::onConsumeClick);
  }
  if (isOne<Conf::CoinConf>(row)) return use(&UIHerosAndBags::onCoinClick);
  if (isOne<QelPet::PetCoinConf>(row)) return use(&UIHerosAndBags::OnPetCoinClick);
  // The soul dialog has the first say. When it does not take the item, the plain dialog opens,
  // which offers nothing but discarding. Its callback gets an item instead of an icon, hence
  // OnItemDestroyEx.
  if (!QuvUI::UIHeroSoulDialogBox::Open(item, {this, &UIHerosAndBags::OnItemDestroyEx})) {
    dialog->OpenDialogWithItem(icon, discard);
  }
}

void UIHerosAndBags::RefreshItem(const ItemPtr& item) {
  // One subscription serves one change: onConsumeUsed adds it anew for each use. It is dropped
  // before the early return below, so a null item ends it as well.
  mDataMgr->onItemChanged -= {this, &UIHerosAndBags::RefreshItem};
  if (!item || !mBagItemData) return;
  for (const auto& hero : mBagItemData->heros) hero->CheckEquipmentValid();
  // The guid is compared, not the pointer, so the icon is found even if the change arrives with
  // another object for the same item.
  const auto icon = std::ranges::find(mUiItems, item->item_guid,
                                      [](const auto& one) { return one->itRef->item_guid; });
  if (icon == mUiItems.end()) {  // it has just come
    // A used-up item, or one that is not in the bag, gets no new icon.
    if (item->stack > 0 && item->place == Inv::Item::InTheBag) AddBagIcon(item);
  } else if ((*icon)->itRef->stack < 1) {
    RemoveBagIcon(*icon);
  } else {
    (*icon)->refresh();
  }
}

void UIHerosAndBags::OpenBlacksmithshop(Node* /*button*/) {
  if (!Conf::GameSettingsConfManager::Instance()->hasBlacksmithshop()) return;
  // The shop needs a smithy in the town. Without one the player gets a hint and the hero screen
  // stays open.
  if (ownCity()->GetBuilding(BID_Smithy).empty()) {
    return showTip(LangMappingKeys::ITEM_NoSmithyHint());
  }
  if (rootHeroUI) rootHeroUI->OnCloseImmediately();
  // A shop that exists already is opened again instead of creating a second one.
  if (UIBlacksmithshopCreator* const shop = UIBlacksmithshopCreator::sInstance()) {
    shop->Open();
  } else {
    UIBlacksmithshopCreator::create();
  }
}

void UIHerosAndBags::OnArtifactInfoClick() {
  if (CustomDialogUI* const dialog = CustomDialogUI::sInstance()) {
    dialog->InitComplexOverlap({}, LangMappingKeys::Tit_Aft_IntroTitle(),
                               LangMappingKeys::Hint_Aft_IntroDesc(), {});
  }
}

// Both equipment dialogs call this one handler, so the place of the item decides between putting
// on and taking off.
void UIHerosAndBags::onEquipmentClick(UIItemRef* icon) {
  if (icon->itRef->place == Inv::Item::InTheBag) {
    itemArmed(icon);
  } else if (icon->itRef->place == Inv::Item::InTheHero) {
    itemUnarmed(icon);
  }
}

// Experience is of no use to a hero who has reached the highest level of the town.
bool UIHerosAndBags::CanLearn(const Inv::Item& item) const {
  // The limit concerns ConsumableConf rows alone; gifts, energy and the rest pass at once.
  if (!isOne<Conf::ConsumableConf>(item.ItCf())) return true;
  const int most = Conf::HeroConfManager::Instance()->GetMaxHeroLevel(
      mCurHeroData ? mCurHeroData->objectID : -1, player().GetTownCenterLevel());
  // The hero must be below the limit: with a limit of 30, level 29 may learn and level 30 may not.
  // With no hero selected the use is refused too.
  if (mCurHeroData && mCurHeroData->level < most) return true;
  if (UIItemDialogBox* const dialog = UIItemDialogBox::sInstance()) dialog->UseRefused();
  showTip(LangMappingKeys::ITEM_HeroMaxLv());
  return false;
}

void UIHerosAndBags::onConsumeClick(UIItemRef* icon) {
  if (!CanLearn(*icon->itRef)) return;
  // A gift is held back while the bag is full. The other kinds are used regardless of free cells.
  if (isOne<Conf::GiftConf>(icon->itRef->ItCf()) && mDataMgr->IsFull()) {
    return showTip(LangMappingKeys::ITEM_BagFullHint());
  }
  onConsumeUsed(icon);
}

void UIHerosAndBags::onConsumeUsed(UIItemRef* icon) {
  // Repeats the check of onConsumeClick, so a direct call is held to the same limit.
  if (!CanLearn(*icon->itRef)) return;
  // Subscribed before the request goes out, so that a change that comes with the answer is not
  // missed.
  mDataMgr->onItemChanged += {this, &UIHerosAndBags::RefreshItem};
  sendUseItemEvent(icon->itRef, mCurHeroData);
}

void UIHerosAndBags::onCoinClick(UIItemRef* icon) {
  // The item is kept by its own pointer, because the hero screen is closed before the coin is
  // handed on.
  const ItemPtr coin = icon->itRef;
  const auto row = std::dynamic_pointer_cast<Conf::CoinConf>(coin->ItCf());
  if (rootHeroUI) rootHeroUI->OnCloseImmediately();
  if (!row) return;
  if (row->coin_type == Conf::CoinType::Stardust) QuvUI::UIStardustMachine::Open(coin);
  if (row->coin_type == Conf::CoinType::Coin) QuvLua::QelCsProxy::Instance()->OpenLotteryGift();
}

void UIHerosAndBags::OnPetCoinClick(UIItemRef* /*icon*/) {
  if (rootHeroUI) rootHeroUI->OnCloseImmediately();
  QelPet::UIPetCultivateManager::Open();
}

void UIHerosAndBags::onItemDestroy(UIItemRef* icon) { AskDiscard(icon); }

void UIHerosAndBags::OnItemDestroyEx(const ItemPtr& item) {
  // Compares pointers, so it must be the very object that the icon holds. If no icon has it,
  // nothing is asked.
  const auto icon = std::ranges::find(mUiItems, item, [](const auto& one) { return one->itRef; });
  if (icon != mUiItems.end()) AskDiscard(*icon);
}

void UIHerosAndBags::AskDiscard(const Ref<UIItemRef>& icon) {
  const std::shared_ptr<ItemConfig> row = icon->itRef->ItCf();
  const Color color = row ? ItemAssets::Instance()->getQualityColor(*row) : Color::white();
  // The callback holds its own Ref to the icon while the question is open. The item's name is
  // preceded by its quality colour in brackets, or white if it has no config row.
  askPlayer({this, [this, icon](bool ok) { confirmDiscard(icon, ok); }},
            text::format(LangMappingKeys::ITEM_DiscardHint(),
                         {"[" + color.hex() + "]", QELUtility::GetItemName(icon->itRef.get())}));
}

void UIHerosAndBags::confirmDiscard(const Ref<UIItemRef>& icon, bool ok) {
  if (ok && icon) sendSmashItemEvent(icon->itRef, icon);
}

// Consumables, energy and resource exchanges become a request to the server. Gifts send no request
// here but open the screen that fits their gift_type, and a row of another type does nothing.
void UIHerosAndBags::sendUseItemEvent(const ItemPtr& item, const std::shared_ptr<HeroData>& hero) {
  using ToWhat = InvUseItemEvent::ToWhat;
  const std::shared_ptr<ItemConfig> row = item->ItCf();
  const auto send = [&](ToWhat what) {
    const auto request = std::make_shared<InvUseItemEvent>();
    // An exchange has no target, so the guid is enough. The other requests name the hero, or -1
    // when there is none.
    if (what == ToWhat::ResExchange) {
      request->setGuid(what, item->item_guid);
    } else {
      request->setTargetAndGuid(what, hero ? hero->objectID : -1, item->item_guid);
    }
    // OnItemUsed has to see refusals as well, since it must then undo the subscription.
    askBackendForAnyAnswer(this, request, [this](const auto& answered) { OnItemUsed(*answered); });
  };
  if (isOne<Conf::ConsumableConf>(row)) return send(ToWhat::Hero);
  if (isOne<Conf::EnergyConf>(row)) return send(ToWhat::Energy);
  if (isOne<Conf::ResExchangeConf>(row)) return send(ToWhat::ResExchange);
  const auto gift = std::dynamic_pointer_cast<Conf::GiftConf>(row);
  if (!gift) return;
  // Pending bag moves are sent before the gift screen takes over.
  uploadMovedItems();  // these screens use the gift themselves
  if (gift->gift_type == Conf::GiftSk::Skin) {
    QuvUI::openSkinScreen(QuvData::cSkinView::GiftInfo, item);
  } else if (gift->gift_type == Conf::GiftSk::PetRaid) {
    QelPet::UIPetRaidGiftDialog::Open(item);
  } else if (const Ref<UIFortune> fortune = UIFortune::Instance()) {
    fortune->OpenSlot(item);
  }
}

// The bag has read the reply before; it also tells when a hero cannot learn any more.
void UIHerosAndBags::OnItemUsed(const InvUseItemEvent& answered) {
  // On success the subscription stays, as RefreshItem still has to handle the change and will
  // remove it itself.
  if (answered.code == ServerErrorCode::OK) return;
  mDataMgr->onItemChanged -= {this, &UIHerosAndBags::RefreshItem};
  if (UIItemDialogBox* const dialog = UIItemDialogBox::sInstance()) dialog->UseRefused();
}

void UIHerosAndBags::sendSmashItemEvent(const ItemPtr& item, const Ref<UIItemRef>& icon) {
  const auto request = std::make_shared<InvSmashItemEvent>();
  request->setSmashGuid(item->item_guid);
  // Nothing is removed before the answer arrives. The callback holds the item and the icon until
  // then; without an icon just the data is removed.
  askBackend(this, request, [this, item, icon](const auto& /*answered*/) {
    mDataMgr->removeItem(item);
    if (icon) RemoveBagIcon(icon);
  });
}
