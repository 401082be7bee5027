// A blessing is dragged: within the bag, onto whom it is to bless, or back.
#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessEquipEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSelect.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "inventory/blessings/PopBlessItemInfo.h"
#include "l10n/LangMappingKeys.h"

using ItemPlace = BlessingItemManager::ItemPlace;

static void tell(const std::string& key, float duration) {
  showRedTip(Conf::LangMappingKeys::GetString(key), duration);
}

// With null every view in the bag and both slots takes clicks again; with a view, that one alone
// does. finishDrag passes null to undo what onPress and onRelease switched off.
void HoroscopeUIRoot::takeTouches(const HoroscopeItem* only) {
  const auto set = [&](const Ref<HoroscopeItem>& view) {
    if (view) view->SetClickEnable(!only || view.get() == only);
  };
  for (const Ref<HoroscopeItem>& view : listItems) set(view);
  for (BlessEquipmentSpace* const slot : slots()) set(slot->GetEquipmentItem());
}

// Starts a drag. needMoveItem is the state the later steps share: it stays set through release,
// judging and the wait for a reply, until finishDrag clears it.
void HoroscopeUIRoot::onPress(const std::shared_ptr<NewBaseEvent>& evt) {
  auto* const view = dynamic_cast<HoroscopeItem*>(evt->target.get());
  if (!view) return;
  needMoveItem = view;
  PopHoroscopeInfo->node().active(true);
  PopHoroscopeInfo->SetInfo(view->Data());
  PopHoroscopeInfo->SetHoroscopeUI(this);
  view->SetMouseMove(SpacePanel);
  takeTouches(view);
  for (const Ref<HoroscopeSpace>& space : listSpaces) space->SetMoveItem(view);
  for (BlessEquipmentSpace* const slot : slots()) slot->SetMoveItem(view);
}

// The places below learn of the drop a little later.
void HoroscopeUIRoot::onRelease(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  // A release without a drag, for instance after a press on something other than a blessing,
  // changes nothing.
  if (!needMoveItem) return;
  // The dragged view was the last one still taking clicks, so no view does until finishDrag.
  needMoveItem->SetClickEnable(false);
  currReleaseFrame = 0;
  isReleaseDelay = true;
}

// Places that come before InHero count as the bag, the others as worn by a target. The record
// still holds the old place, because nothing in it changes before a reply.
void HoroscopeUIRoot::judgeDrop() {
  if (!needMoveItem) return;
  const bool fromBag = needMoveItem->Data()->place < static_cast<int>(ItemPlace::InHero);
  fromBag ? judgeDropFromBag() : judgeDropFromSlot();
}

// The first bag space that reports the drop, or null. It asks the spaces anew at each call, so the
// answer can differ between the drop and the reply.
HoroscopeSpace* HoroscopeUIRoot::spaceBelow() const {
  const auto space =
      std::ranges::find_if(listSpaces, [](const auto& one) { return one->IsEquipment(); });
  return space == listSpaces.end() ? nullptr : space->get();
}

// The two slots are asked before the bag. Once a slot reports the drop the matter is settled
// there, even if a bag space reports it too.
void HoroscopeUIRoot::judgeDropFromBag() {
  for (int position = 0; position < 2; ++position) {
    if (!slots()[position]->IsEquipment()) continue;
    return canEquip() ? equip(position) : giveBack();
  }
  const HoroscopeSpace* const space = spaceBelow();
  if (!space) return giveBack();
  const Ref<HoroscopeItem> there = space->GetEquipmentItem();
  // Dropped on its own space: without this check the blessing would be offered for composing with
  // itself.
  if (there == needMoveItem) return giveBack();
  there ? askToCompose(there.get()) : moveTo(*space);
}

// A worn blessing can go nowhere but into an empty bag space. Dropping it on the other slot, or on
// a space that holds something, gives it back.
void HoroscopeUIRoot::judgeDropFromSlot() {
  const HoroscopeSpace* const space = spaceBelow();
  const bool inBag = space && !Space_1->IsEquipment() && !Space_2->IsEquipment();
  inBag && !space->HasItem() ? takeOff(*space) : giveBack();
}

void HoroscopeUIRoot::moveTo(const HoroscopeSpace& space) {
  const auto request = std::make_shared<SendBlessBagMoveEvent>();
  // A copy carries the new position, as the record itself is shared with the store and must keep
  // the old one if the move is refused.
  BlessingItemData moved = *needMoveItem->Data();
  moved.position = space.Index();
  request->SetRequestData(moved);
  send(request, [this](SendBlessBagMoveEvent& answered) {
    const Ref<HoroscopeItem> view = needMoveItem;
    const HoroscopeSpace* const target = spaceBelow();
    // The drag may have ended while the request was under way, so view and space are checked again
    // along with the code.
    if (answered.Data()->code != 0 || !view || !target) return giveBack();
    view->Data()->position = target->Index();
    BlessingItemManager::Instance()->UpdateItem(view->Data(), ItemPlace::InBag, true);
    takeOut(view.get());
    putIntoBag(view.get(), view->Data());
    finishDrag();
  });
}

// Needs a needMoveItem. Without a table row or a chosen target it refuses silently; the two other
// refusals show a tip.
bool HoroscopeUIRoot::canEquip() const {
  const auto row = BlessingTexts::rowOf(*needMoveItem->Data());
  const HoroscopeSelect* const target = selected();
  if (!row || !target) return false;
  const auto wearers = Conf::BleesingConfigManager::Instance()->GetCategoryDatas(row->Category_1);
  if (std::ranges::find(wearers, target->CurrObjectId(),
                        &Conf::BlessingCategoryData::QELObjectID) == wearers.end()) {
    tell("BS_Warn_Bless_Unfit", 1);
    return false;
  }
  // Both slots count, whichever one the drop is on. If slot 0 wears a blessing of type 3, another
  // of type 3 is refused for slot 0 and slot 1 alike.
  for (const BlessEquipmentSpace* const slot : slots()) {
    const Ref<HoroscopeItem> worn = slot->GetEquipmentItem();
    const auto other = worn ? BlessingTexts::rowOf(*worn->Data()) : nullptr;
    if (!other || other->type != row->type) continue;
    tell("ITEM_BLESS_EQUIP_SAME_TYPE", 2);
    return false;
  }
  return true;
}

// Its old record leaves the store, the new one takes its place.
static void replace(const std::shared_ptr<BlessingItemData>& old,
                    const std::shared_ptr<BlessingItemData>& item) {
  BlessingItemManager& store = *BlessingItemManager::Instance();
  // RemoveItem searches by guid, so it has to run before the save. The other way round it could
  // erase the new record when guid and place are unchanged.
  store.RemoveItem(old, ItemPlace(old->place));
  store.SaveItem(item, ItemPlace(item->place), true);
}

void HoroscopeUIRoot::equip(int position) {
  const auto request = std::make_shared<SendBlessEquipEvent>();
  request->SetRequestData(needMoveItem->Data()->item_guid, static_cast<int>(targetPlace()),
                          position, targetId());
  send(request, [this](SendBlessEquipEvent& answered) {
    const auto reply = answered.Data();
    const Ref<HoroscopeItem> view = needMoveItem;
    if (reply->code != 0 || !view || !reply->equip_item) return giveBack();
    takeOut(view.get());
    // The view must still hold its old record here, since that record's place names the list to
    // remove it from.
    replace(view->Data(), reply->equip_item);
    // What was pushed out leaves first: returnToBag finds those views through the slots, and the
    // next lines fill one of them.
    for (const ItemPtr& item : reply->be_unequip_item) returnToBag(item);
    // Keeps the index within the two slots whatever the reply says: -1 becomes 0, and 5 becomes 1.
    const int slot = num::clamp(reply->equip_item->position, 0, 1);
    putInto(*slots()[slot], view.get(), reply->equip_item);
    finishDrag();
  });
}

void HoroscopeUIRoot::takeOff(const HoroscopeSpace& space) {
  const auto request = std::make_shared<SendBlessUnEquipEvent>();
  const BlessingItemData& item = *needMoveItem->Data();
  request->SetRequestData(item.item_guid, item.place, space.Index());
  send(request, [this](SendBlessUnEquipEvent& answered) {
    const auto reply = answered.Data();
    if (reply->code != 0) return giveBack();
    for (const ItemPtr& taken : reply->be_unequip_item) returnToBag(taken);
    finishDrag();
  });
}

// What the target wore until now.
void HoroscopeUIRoot::returnToBag(const ItemPtr& item) {
  for (const BlessEquipmentSpace* const slot : slots()) {
    const Ref<HoroscopeItem> view = slot->GetEquipmentItem();
    // Matched by guid, because the reply brings a new record object for the same blessing.
    if (!view || view->Data()->item_guid != item->item_guid) continue;
    replace(view->Data(), item);
    takeOut(view.get());
    return putIntoBag(view.get(), item);
  }
  // No slot shows it, so there is no view to move and the record is just stored.
  BlessingItemManager::Instance()->SaveItem(item, ItemPlace::InBag, true);
}

// The common end of every drag, whether it worked or not. It also copes with needMoveItem being
// null already.
void HoroscopeUIRoot::finishDrag() {
  takeTouches(nullptr);
  needMoveItem = nullptr;
  showInfos();
}

void HoroscopeUIRoot::giveBack() {
  // Has to happen before finishDrag, which forgets the view. The store needs no undoing, as it is
  // not touched before a reply agrees.
  if (needMoveItem) needMoveItem->SetMouseMoveOver(needMoveItem->OriginalParent());
  finishDrag();
}
