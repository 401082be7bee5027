// The small pop-up of a blessing on the tray: sell it or pick it up.
#pragma once

#include "ui/NewEventDispatcher.h"

class Button;
class HoroscopeItem;
class Label;

namespace Inv {
struct Item;
}  // namespace Inv

class PopClickHoroscope : public NewEventDispatcher {
 public:
  Ref<Label> txtInfo;
  Ref<Button> BtnSell, BtnPickUp;

  void init(HoroscopeItem* item);
  void onBackgroundClick();
  void onSellClick();
  void onPickUpClick();
  Ref<HoroscopeItem> Item() const { return item; }

 private:
  Ref<HoroscopeItem> item;
  Vec3 BtnSellPos;  // while both buttons are shown
  DESCRIBED(PopClickHoroscope)
};
