#include "inventory/HoroscopeSelect.h"

DESCRIBE(HoroscopeSelect, NewEventDispatcher) { PARTS(BG, TxtName, TxtLv); }

void HoroscopeSelect::init(HoroscopeUIRoot_ModelType /*type*/,
                           const std::shared_ptr<ObjectData>& /*data*/) {
  NOT_BUILT();
}

void HoroscopeSelect::SetClick(bool /*clicked*/) { NOT_BUILT(); }

void HoroscopeSelect::onClick() { NOT_BUILT(); }
