#include "inventory/PopClickHoroscope.h"

DESCRIBE(PopClickHoroscope, NewEventDispatcher) {
  PARTS(txtInfo, BtnSell, BtnPickUp);
  HANDLERS(OnBackgroundClick, OnSellClick, OnPickUpClick);
}

void PopClickHoroscope::init(HoroscopeItem* /*item*/) { NOT_BUILT(); }

void PopClickHoroscope::OnBackgroundClick() { NOT_BUILT(); }

void PopClickHoroscope::OnSellClick() { NOT_BUILT(); }

void PopClickHoroscope::OnPickUpClick() { NOT_BUILT(); }
