/*
 * Describes a card for a required soul and the data record it is given. The record holds an item
 * with a count and has an observer proxy, while the card names an icon and a text and handles
 * clicks on the icon and on removal.
 */
#include "pet_modes/UIRequiredSoulCard.h"

namespace QelPet {

// The name here is the header's alias for UIRequiredSoulCard_RequiredSoulData, whose methods
// follow.
DESCRIBE(UIRequiredSoulCard::RequiredSoulData) { FIELDS(item, curNum); }

int UIRequiredSoulCard_RequiredSoulData::Exp() const { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& UIRequiredSoulCard_RequiredSoulData::Observer() {
  NOT_BUILT();
}

void UIRequiredSoulCard_RequiredSoulData::Notify() { NOT_BUILT(); }

DESCRIBE(UIRequiredSoulCard, Component) {
  PARTS(soulRef, txtReq);
  HANDLERS(OnSoulRefClick, OnRemoveClick);
}

void UIRequiredSoulCard::SetRequiredData(const std::shared_ptr<RequiredSoulData>& /*data*/) {
  NOT_BUILT();
}

void UIRequiredSoulCard::ClearData() { NOT_BUILT(); }

void UIRequiredSoulCard::RefreshUI() { NOT_BUILT(); }

void UIRequiredSoulCard::OnSoulRefClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIRequiredSoulCard::OnRemoveClick() { NOT_BUILT(); }

}  // namespace QelPet
