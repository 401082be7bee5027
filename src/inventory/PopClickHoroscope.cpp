#include "inventory/PopClickHoroscope.h"

DESCRIBE(PopClickHoroscope, NewEventDispatcher) { PARTS(txtInfo, BtnSell, BtnPickUp); }

void PopClickHoroscope::init(HoroscopeItem* /*item*/) { NOT_BUILT(); }

void PopClickHoroscope::onBackgroundClick() { NOT_BUILT(); }

void PopClickHoroscope::onSellClick() { NOT_BUILT(); }

void PopClickHoroscope::onPickUpClick() { NOT_BUILT(); }
