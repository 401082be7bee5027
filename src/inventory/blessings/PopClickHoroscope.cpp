/*
 * Shows what a blessing does and turns clicks into events for the window; it neither sells nor
 * picks up by itself. init() may be called again for another item while the pop-up is open.
 */
#include "inventory/blessings/PopClickHoroscope.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingTexts.h"
#include "inventory/blessings/BlessingUI.h"
#include "ui/events/HoroscopeItemEvent.h"

DESCRIBE(PopClickHoroscope, NewEventDispatcher) {
  PARTS(txtInfo, BtnSell, BtnPickUp);
  HANDLERS(OnBackgroundClick, OnSellClick, OnPickUpClick);
}

void PopClickHoroscope::init(HoroscopeItem* item) {
  this->item = item;
  Node& sell = BtnSell->node();
  Node& pickUp = BtnPickUp->node();
  // Remembered only while both buttons are shown. With the pick-up button hidden, the sell button
  // stands at x 0, and saving that would lose its real place.
  if (pickUp.active()) BtnSellPos = sell.localPosition();
  const bool keeps =
      item->Data() && BlessingItemManager::Instance()->CanToBag(item->Data()->quality);
  pickUp.active(keeps);
  sell.localPosition(keeps ? BtnSellPos : Vec3{0, BtnSellPos.y, BtnSellPos.z});
  // Without data the text and colour stay as they were.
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
