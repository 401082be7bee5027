/*
 * Lists the parts of HoroscopeSelect, a background and two texts, and its one click handler.
 */
#include "inventory/HoroscopeSelect.h"

DESCRIBE(HoroscopeSelect, NewEventDispatcher) {
  PARTS(BG, TxtName, TxtLv);
  HANDLERS(OnClick);
}

void HoroscopeSelect::init(HoroscopeUIRoot_ModelType /*type*/,
                           const std::shared_ptr<ObjectData>& /*data*/) {
  NOT_BUILT();
}

void HoroscopeSelect::SetClick(bool /*clicked*/) { NOT_BUILT(); }

void HoroscopeSelect::OnClick() { NOT_BUILT(); }
