/*
 * Lists the parts of a settings panel and of a single choice, along with the enum of setting
 * types. Both are event dispatchers: the choice has a button, a label and a click handler, and the
 * panel has a title, a prefab and panel for choices, and a close handler.
 */
#include "inventory/HoroscopeComposeSetting.h"

// Eat shares the list with five colours, so not each member can be read as a colour, and White is
// the second entry, not the first.
DESCRIBE_ENUM(HoroscopeComposeSetting_SettingType) {
  MEMBERS(Eat, White, Green, Blue, Purple, Yellow);
}

DESCRIBE(HoroscopeComposeSelect, NewEventDispatcher) {
  PARTS(Btn_Clicked, Label);
  HANDLERS(OnClick);
}

void HoroscopeComposeSelect::init(HoroscopeComposeSetting_SettingType /*type*/) { NOT_BUILT(); }

void HoroscopeComposeSelect::SetClick(bool /*clicked*/) { NOT_BUILT(); }

void HoroscopeComposeSelect::OnClick() { NOT_BUILT(); }

DESCRIBE(HoroscopeComposeSetting, NewEventDispatcher) {
  PARTS(Title, TitleBG, SelectPrefab, SelectPanel);
  HANDLERS(OnCloseClick);
}

void HoroscopeComposeSetting::init(int /*maxQuality*/) { NOT_BUILT(); }

void HoroscopeComposeSetting::SetQuality(int /*quality*/) { NOT_BUILT(); }

void HoroscopeComposeSetting::OnCloseClick() { NOT_BUILT(); }

void HoroscopeComposeSetting::Clear() { NOT_BUILT(); }

void HoroscopeComposeSetting::onSettingClick(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}
