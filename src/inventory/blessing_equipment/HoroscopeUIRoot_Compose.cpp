// Two blessings become one: one dragged onto another, or all in the bag up to a quality.
#include "api/items/GetBlessBagEvent.h"
#include "api/items/SendBlessEquipEvent.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "inventory/blessing_equipment/HoroscopeComposeSetting.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/PopBlessComposeTip.h"
#include "inventory/blessings/PopBlessItemInfo.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"

using ItemPlace = BlessingItemManager::ItemPlace;

// Made on first use and then kept until Close, so the listeners are added once for each tip. Both
// ways of composing share it, and the init that is called decides what it asks.
PopBlessComposeTip& HoroscopeUIRoot::composeTip() {
  if (!popBlessComposeTip) {
    popBlessComposeTip =
        Node::instantiate(ComposeTipPrefab.get(), PopPanel)->get<PopBlessComposeTip>();
    popBlessComposeTip->node().localScale(Vec3::one());
    popBlessComposeTip->node().localPosition({});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::COMPOSE,
                                         {this, &HoroscopeUIRoot::onCompose});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::VIP_COMPOSE,
                                         {this, &HoroscopeUIRoot::onVipCompose});
    popBlessComposeTip->AddEventListener(HoroscopeItemEvent::CLOSE,
                                         {this, &HoroscopeUIRoot::onComposeCancelled});
  }
  return *popBlessComposeTip;
}

// Can be given the code of any reply, since it speaks up for this single one and ignores the rest.
void HoroscopeUIRoot::tellHighestLevel(int code) {
  constexpr int highestLevel = -30017;
  if (code != highestLevel) return;
  showRedTip(Conf::LangMappingKeys::GetString("BS_Warn_Bless_Lvl_Max"), 2);
}

// The blessing passed in comes first and the dragged one second. needMoveItem must be set, and it
// has to stay set while the question is open, because the answer or the cancelling still needs it.
void HoroscopeUIRoot::askToCompose(HoroscopeItem* used) {
  PopBlessComposeTip& question = composeTip();
  question.node().active(true);
  question.init(used->Data(), needMoveItem->Data());
}

// Sends the two guids kept by the tip. When the reply comes, the space holding the other blessing
// is searched for among the bag spaces. If the request was refused, or the new item, the dragged
// view or that space is missing, the dragged blessing goes back and the store is not touched.
void HoroscopeUIRoot::onCompose(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const auto request = std::make_shared<SendBlessComposeEvent>();
  request->SetRequestData(popBlessComposeTip->UsedGuid(), popBlessComposeTip->TargetGuid());
  popBlessComposeTip->node().active(false);
  send(request, [this](SendBlessComposeEvent& answered) {
    const auto reply = answered.Data();
    tellHighestLevel(reply->code);
    const Ref<HoroscopeItem> dragged = needMoveItem;
    const auto space = std::ranges::find_if(
        listSpaces, [](const auto& one) { return one->IsEquipment() && one->HasItem(); });
    if (reply->code != 0 || !reply->item || !dragged || space == listSpaces.end()) {
      giveBack();
    } else {
      compose(*dragged, *(*space)->GetEquipmentItem(), **space, reply->item);
      finishDrag();
    }
    PopHoroscopeInfo->ClearInfo();
  });
}

// One of the two is left.
void HoroscopeUIRoot::compose(HoroscopeItem& dragged, HoroscopeItem& other, HoroscopeSpace& space,
                              const ItemPtr& item) {
  BlessingItemManager& store = *BlessingItemManager::Instance();
  // Both old records leave before the new one is saved, because it can carry the guid of one of
  // them. Each is removed from its own place, as the two may lie in different ones.
  store.RemoveItem(dragged.Data(), ItemPlace(dragged.Data()->place));
  store.RemoveItem(other.Data(), ItemPlace(other.Data()->place));
  store.SaveItem(item, ItemPlace(item->place), true);
  // The guid of the result tells which view survives. If A is dragged onto B and the result is B,
  // the view of B takes the new data and A's is removed. With another guid, such as A, the dragged
  // view moves into B's space.
  if (item->item_guid == other.Data()->item_guid) {
    other.Data(item);
    other.SetNameVisible(false);
    removeView(&dragged);
  } else {
    // Frees the space first, so that the dragged view can take it.
    removeView(&other);
    // Clears the old place and the old entry in listItems, so the view is not listed twice after
    // being added below.
    takeOut(&dragged);
    putInto(space, &dragged, item);
    listItems.push_back(&dragged);
  }
}

// Nothing has been sent yet, so it is enough to put the dragged blessing back.
void HoroscopeUIRoot::onComposeCancelled(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  popBlessComposeTip->node().active(false);
  giveBack();
}

// Asks with the current limit instead of two blessings. No drag is involved.
void HoroscopeUIRoot::OnClickCompound() {
  PopBlessComposeTip& question = composeTip();
  question.node().active(true);
  question.init(limitQuality);
}

// The request carries no quality. On success the reply brings the player's bag, and the views are
// built anew instead of being matched one by one. On a refusal the bag stays as it is shown.
void HoroscopeUIRoot::onVipCompose(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  popBlessComposeTip->node().active(false);
  send(std::make_shared<SendBlessVipComposeEvent>(), [this](SendBlessVipComposeEvent& answered) {
    const auto reply = answered.Data();
    tellHighestLevel(reply->code);
    if (reply->code == 0) {
      // The store has to be updated first, as showBag reads its items from there.
      BlessingItemManager::Instance()->UpdateItem(reply->player_bag, ItemPlace::InBag, true);
      showBag();
    }
    PopHoroscopeInfo->ClearInfo();
  });
}

void HoroscopeUIRoot::askForQuality() {
  send(std::make_shared<GetBlessMaxQualityEvent>(), [this](GetBlessMaxQualityEvent& answered) {
    const auto reply = answered.Data();
    if (reply->code != 0) return;
    limitQuality = reply->max_quality;
    // The pop-up may have been opened before the answer came, so its tick is brought in line.
    if (PopSetting) PopSetting->SetQuality(limitQuality);
  });
}

// The pop-up is built once and only hidden afterwards, so later clicks reuse its lines and
// listener.
void HoroscopeUIRoot::OnClickSetting() {
  if (!PopSetting) {
    PopSetting = Node::instantiate(SettingPrefab.get(), PopPanel)->get<HoroscopeComposeSetting>();
    PopSetting->node().localScale(Vec3::one());
    PopSetting->node().localPosition({});
    PopSetting->init(limitQuality);
    PopSetting->AddEventListener(HoroscopeSelectEvent::CLOSE_SETTING,
                                 {this, &HoroscopeUIRoot::onSettingClosed});
  }
  PopSetting->node().active(true);
  // Needed on the first opening too, since init ticks a line without storing the limit that
  // MaxQuality returns.
  PopSetting->SetQuality(limitQuality);
}

// An unchanged choice closes the pop-up without a request. If the limit is 1 and Blue is ticked, 3
// is sent: on success the limit becomes 3 and the pop-up closes, on a refusal it stays open with
// the tick set back to 1, which has no line.
void HoroscopeUIRoot::onSettingClosed(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  if (PopSetting->MaxQuality() == limitQuality) return PopSetting->node().active(false);
  const auto request = std::make_shared<SendBlessMaxQualityEvent>();
  request->SetRequestData(PopSetting->MaxQuality());
  send(request, [this](SendBlessMaxQualityEvent& answered) {
    // Close drops the pop-up, so it may be gone by the time of the reply.
    if (!PopSetting) return;
    // Only with the choice that still holds can he leave, and it may be none of those offered.
    if (answered.Data()->code != 0) return PopSetting->SetQuality(limitQuality);
    limitQuality = PopSetting->MaxQuality();
    PopSetting->node().active(false);
  });
}
