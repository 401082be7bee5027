/*
 * Shows the effect of one blessing and offers to sell it or pick it up. init fills the pop-up for
 * a view and hides the pick-up button when the bag does not take that quality. The click handlers
 * carry out nothing themselves: each dispatches a HoroscopeItemEvent of its own kind, and Item()
 * tells which view it concerns.
 */
#include "inventory/PopClickHoroscope.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "inventory/BlessingItemData.h"
#include "inventory/BlessingItemManager.h"
#include "inventory/BlessingTexts.h"
#include "inventory/BlessingUI.h"
#include "inventory/HoroscopeItem.h"
#include "ui/HoroscopeItemEvent.h"

DESCRIBE(PopClickHoroscope, NewEventDispatcher) {
  PARTS(txtInfo, BtnSell, BtnPickUp);
  HANDLERS(OnBackgroundClick, OnSellClick, OnPickUpClick);
}

// The view must not be null, but its Data() may be.
void PopClickHoroscope::init(HoroscopeItem* item) {
  this->item = item;
  Node& sell = BtnSell->node();
  Node& pickUp = BtnPickUp->node();
  // Saves the place only while pick-up is still active, because an earlier call may have moved the
  // sell button. Say it stands at x 80: a call that hides pick-up saves 80 and sets x to 0, and
  // the next call skips the save and can put 80 back. So pick-up has to be active at the first
  // call, and this line has to run before its state changes.
  if (pickUp.active()) BtnSellPos = sell.localPosition();
  const bool keeps =
      item->Data() && BlessingItemManager::Instance()->CanToBag(item->Data()->quality);
  pickUp.active(keeps);
  // Alone, the sell button goes to x 0 of its parent; height and depth stay as saved.
  sell.localPosition(keeps ? BtnSellPos : Vec3{0, BtnSellPos.y, BtnSellPos.z});
  // Comes after the buttons are set, so a view without data still gets pick-up hidden, while text
  // and colour stay as they were.
  if (!item->Data()) return;
  txtInfo->color = BlessingUI::GetBlessingColor(item->Data()->quality);
  txtInfo->text(BlessingTexts::effectOf(*item->Data()));
}

void PopClickHoroscope::OnBackgroundClick() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(HoroscopeItemEvent::CLICK_BG));
}

void PopClickHoroscope::OnSellClick() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(HoroscopeItemEvent::SELL));
}

void PopClickHoroscope::OnPickUpClick() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(HoroscopeItemEvent::PICK_UP));
}
