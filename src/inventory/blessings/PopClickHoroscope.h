// The small pop-up of a blessing on the tray: sell it or pick it up.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Button;
class HoroscopeItem;
class Label;

class PopClickHoroscope : public NewEventDispatcher {
 public:
  Ref<Label> txtInfo;
  Ref<Button> BtnSell, BtnPickUp;

  void init(HoroscopeItem* item);
  void OnBackgroundClick();
  void OnSellClick();
  void OnPickUpClick();
  Ref<HoroscopeItem> Item() const { return item; }

 private:
  Ref<HoroscopeItem> item;
  Vec3 BtnSellPos;  // while both buttons are shown
  DESCRIBED(PopClickHoroscope)
};
