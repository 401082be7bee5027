// What replies change in the equip window. Until then everything stays as it was.
#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessEquipEvent.h"
#include "engine/object/Node.h"
#include "inventory/blessing_equipment/HoroscopeComposeSetting.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/PopBlessItemInfo.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"

using ItemPlace = BlessingItemManager::ItemPlace;

// Holds one apply for each kind of reply. snsReceived makes a fresh one per event, so it keeps no
// state between replies; what lasts is in the window and the store.
struct HoroscopeUIRoot::Replies {
  HoroscopeUIRoot& window;
  BlessingItemManager& store = *BlessingItemManager::Instance();

  // Its old record leaves the store, the new one takes its place.
  void replace(const ItemPtr& old, const ItemPtr& item) {
    // Removal goes by guid and therefore comes first; after the save it could hit the new record
    // instead.
    store.RemoveItem(old, ItemPlace(old->place));
    store.SaveItem(item, ItemPlace(item->place), true);
  }

  // Searches the two slots, not the bag, and gives an empty reference if neither shows that guid.
  Ref<HoroscopeItem> worn(const std::string& guid) const {
    for (const BlessEquipmentSpace* const slot : window.slots()) {
      const Ref<HoroscopeItem> view = slot->GetEquipmentItem();
      if (view && view->Data()->item_guid == guid) return view;
    }
    return {};
  }

  // What the target wore goes back into the bag.
  void takeOff(const ItemPtr& item) {
    const Ref<HoroscopeItem> view = worn(item->item_guid);
    // Not on show in a slot, so storing the record is all there is to do.
    if (!view) return store.SaveItem(item, ItemPlace::InBag, true);
    // Uses the view's old record to find the list it leaves, so it precedes the moves of the view.
    replace(view->Data(), item);
    window.takeOut(view.get());
    window.putIntoBag(view.get(), item);
  }

  // Picks the text by code: -30017 gets the message for the highest level. The code itself is
  // passed on in each case.
  static void tell(const ZVSnsEvent& refused) {
    constexpr int highestLevel = -30017;
    const int code = static_cast<int>(refused.code);
    tellRefusal(
        code == highestLevel ? Conf::LangMappingKeys::GetString("BS_Warn_Bless_Lvl_Max") : "",
        code);
  }

  void apply(GetBlessBagEvent& evt) {
    const auto reply = evt.Data();
    if (reply->code != 0) return;
    // Each list is replaced as a whole. This must precede select, which reads the worn blessings
    // back from the store through showSlots.
    store.UpdateItem(reply->player_bag, ItemPlace::InBag, true);
    store.UpdateItem(reply->equip, ItemPlace::InHero, true);
    store.UpdateItem(reply->army, ItemPlace::InArmy, true);
    store.UpdateItem(reply->build, ItemPlace::InBuilding, true);
    store.MaxBag(reply->bag_size);
    store.IsLoadBag(true);
    window.maxSize = reply->bag_size;
    window.select(window.currSelectNumber);
    window.showBag();
  }

  void apply(GetBlessMaxQualityEvent& evt) {
    const auto reply = evt.Data();
    if (reply->code != 0) return;
    window.limitQuality = reply->max_quality;
    // The settings popup may not exist yet; the limit is kept in the window either way.
    if (window.PopSetting) window.PopSetting->SetQuality(window.limitQuality);
  }

  void apply(SendBlessMaxQualityEvent& evt) {
    if (evt.Data()->code != 0 || !window.PopSetting) return;
    // The new limit is read from the popup, not from the reply, so without a popup the old limit
    // stays.
    window.limitQuality = window.PopSetting->MaxQuality();
    window.PopSetting->node().active(false);
  }

  void apply(SendBlessBagMoveEvent& evt) {
    const Ref<HoroscopeItem> view = window.needMoveItem;
    const auto space =
        std::ranges::find_if(window.listSpaces, [](const auto& one) { return one->IsEquipment(); });
    // Besides a refusal, this catches a drag that has ended and a drop that no space reports any
    // more.
    if (evt.Data()->code != 0 || !view || space == window.listSpaces.end()) {
      return window.giveBack();
    }
    view->Data()->position = (*space)->Index();
    // Goes by guid, so the store ends up with the view's own record even if it held another object
    // for this blessing.
    store.UpdateItem(view->Data(), ItemPlace::InBag, true);
    window.takeOut(view.get());
    window.putIntoBag(view.get(), view->Data());
    window.finishDrag();
  }

  void apply(SendBlessEquipEvent& evt) {
    const auto reply = evt.Data();
    const Ref<HoroscopeItem> view = window.needMoveItem;
    if (reply->code != 0 || !view || !reply->equip_item) return window.giveBack();
    // The dragged view leaves its old place, then the pushed-out blessings leave the slots, and
    // only then is the slot filled. takeOff finds views through the slots, so filling one earlier
    // would hide the view it looks for.
    window.takeOut(view.get());
    replace(view->Data(), reply->equip_item);
    for (const ItemPtr& item : reply->be_unequip_item) takeOff(item);
    // The index comes from outside and slots() has two entries: 2 becomes 1, a negative one
    // becomes 0.
    const int position = num::clamp(reply->equip_item->position, 0, 1);
    window.putInto(*window.slots()[position], view.get(), reply->equip_item);
    window.finishDrag();
  }

  void apply(SendBlessUnEquipEvent& evt) {
    const auto reply = evt.Data();
    if (reply->code != 0) return window.giveBack();
    // The views are found by guid in the slots, so needMoveItem is not needed for this.
    for (const ItemPtr& item : reply->be_unequip_item) takeOff(item);
    window.finishDrag();
  }

  void apply(SendBlessComposeEvent& evt) {
    const auto reply = evt.Data();
    const Ref<HoroscopeItem> dragged = window.needMoveItem;
    // Unlike a move, composing needs a space that is occupied; an empty one does not count.
    const auto space = std::ranges::find_if(
        window.listSpaces, [](const auto& one) { return one->IsEquipment() && one->HasItem(); });
    if (reply->code != 0 || !reply->item || !dragged || space == window.listSpaces.end()) {
      window.giveBack();
    } else {
      compose(*dragged, *(*space)->GetEquipmentItem(), **space, reply->item);
      window.finishDrag();
    }
    // Done for success and refusal alike, since the two blessings it was about are settled now.
    window.PopHoroscopeInfo->ClearInfo();
  }

  // One of the two is left.
  void compose(HoroscopeItem& dragged, HoroscopeItem& other, HoroscopeSpace& space,
               const ItemPtr& item) {
    // Both old records go before the result is saved, because the result may carry the guid of
    // either one.
    store.RemoveItem(dragged.Data(), ItemPlace(dragged.Data()->place));
    store.RemoveItem(other.Data(), ItemPlace(other.Data()->place));
    store.SaveItem(item, ItemPlace(item->place), true);
    // The guid decides whose view survives. With A lying in the space and B dragged onto it, a
    // result A keeps A's view and removes B's; a result B removes A's view and puts B's into the
    // space.
    if (item->item_guid == other.Data()->item_guid) {
      other.Data(item);
      other.SetNameVisible(false);
      window.removeView(&dragged);
    } else {
      window.removeView(&other);
      window.takeOut(&dragged);
      window.putInto(space, &dragged, item);
      // takeTouches reaches bag views through listItems, so the view must be listed before
      // finishDrag makes it clickable again.
      window.listItems.push_back(&dragged);
    }
  }

  void apply(SendBlessVipComposeEvent& evt) {
    const auto reply = evt.Data();
    if (reply->code == 0) {
      // This reply renews the bag alone; what heroes, troops and buildings wear is left as it is.
      store.UpdateItem(reply->player_bag, ItemPlace::InBag, true);
      window.showBag();
    }
    window.PopHoroscopeInfo->ClearInfo();
  }

  // Tries the request types in the order given and stops at the first that fits. An event of
  // another type passes without effect. A type derived from another would have to be listed before
  // it.
  template <class... Requests>
  void applyFirst(ZVSnsEvent& evt) {
    const auto applyAs = [&]<class Request>(std::type_identity<Request>) {
      auto* const request = dynamic_cast<Request*>(&evt);
      if (request) apply(*request);
      return request != nullptr;
    };
    (void)(applyAs(std::type_identity<Requests>()) || ...);
  }
};

void HoroscopeUIRoot::snsReceived(ZVSnsEvent& answered) {
  // A refusal is told first but still goes on to its apply, which gives the dragged blessing back
  // where one is waiting.
  if (answered.code != ServerErrorCode::OK) Replies::tell(answered);
  Replies{*this}
      .applyFirst<GetBlessBagEvent, GetBlessMaxQualityEvent, SendBlessMaxQualityEvent,
                  SendBlessBagMoveEvent, SendBlessEquipEvent, SendBlessUnEquipEvent,
                  SendBlessComposeEvent, SendBlessVipComposeEvent>(answered);
}
