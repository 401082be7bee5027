/*
 * Shows a soul with two numbers and lets the player pick more or fewer of it. The numbers live in
 * a shared RequiredSoulData, so the card and its owner see the same curNum, and Notify tells
 * observers after a click has changed it. SetMode, SetCheckObserver and SetRequiredData prepare
 * the card; the mode should be set before the data, because setting the data draws at once.
 */
#include "pet_modes/cards/UIRequiredSoulCard.h"

#include "core/patterns/QelObserverProxy.h"
#include "engine/widgets/Label.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetSoul.h"

namespace QelPet {

DESCRIBE(UIRequiredSoulCard::RequiredSoulData) { FIELDS(item, curNum); }

// The worth of a single soul, not multiplied by curNum; 0 without an item or a soul row.
int UIRequiredSoulCard_RequiredSoulData::Exp() const {
  const auto row = item ? std::dynamic_pointer_cast<PetSoulConf>(item->ItCf()) : nullptr;
  return row ? row->exp : 0;
}

// Made on first use, so entries that nobody watches or notifies carry no proxy.
const std::shared_ptr<Gof::QelObserverProxy>& UIRequiredSoulCard_RequiredSoulData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void UIRequiredSoulCard_RequiredSoulData::Notify() { Observer()->OnDataChanged(); }

DESCRIBE(UIRequiredSoulCard, Component) {
  PARTS(soulRef, txtReq);
  HANDLERS(OnSoulRefClick, OnRemoveClick);
}

void UIRequiredSoulCard::SetRequiredData(const std::shared_ptr<RequiredSoulData>& data) {
  mData = data;
  RefreshUI();
}

// The check goes too, so a card used again needs SetCheckObserver as well as new data.
void UIRequiredSoulCard::ClearData() {
  mCkDlg = nullptr;
  mData = nullptr;
}

// Chosen of those owned, or asked for of those owned.
void UIRequiredSoulCard::RefreshUI() {
  if (!mData) return;
  soulRef->useDrag = false;
  soulRef->itRef = mData->item;
  soulRef->evtOnBagRefClick = {this, &UIRequiredSoulCard::OnSoulRefClick};
  soulRef->refresh();
  const int stack = mData->item->stack;
  // When picking, 2 chosen of 5 owned reads "2/5". Otherwise the stack is the amount asked for and
  // curNum the amount owned: 3 needed with 2 there reads "3/2", in the exception colour because 2
  // < 3.
  const int first = mIsSelectedMode ? mData->curNum : stack;
  const int second = mIsSelectedMode ? stack : mData->curNum;
  std::string colour = "[ffffff]";
  if (const Ref<UIPetCultivateManager> screen = UIPetCultivateManager::Instance()) {
    colour = (second < first ? screen->exceptionColor : screen->normalColor).PlixHintColor();
  }
  txtReq->text(fmt::format("{}/{}{}[-]", first, colour, second));
}

void UIRequiredSoulCard::OnSoulRefClick(UIItemRef* /*icon*/) {
  // The check sees the data before the increase and can veto it; without a check only the stack
  // limits the picking.
  if (!mData || !mIsSelectedMode || (mCkDlg && !mCkDlg(mData))) return;
  mData->curNum = std::min(mData->curNum + 1, mData->item->stack);
  mData->Notify();
  RefreshUI();
}

void UIRequiredSoulCard::OnRemoveClick() {
  if (!mData) return;
  mData->curNum = std::max(mData->curNum - 1, 0);
  mCkDlg(mData);
  mData->Notify();
  RefreshUI();
}

}  // namespace QelPet
