/*
 * Links choices into a chain and tells a listener of each change. SetCondition empties its step
 * and those after it, stores the new choice, and moves on to the next step if the listener agrees.
 */
#include "heroes/crafting/UIConditionView.h"

namespace QuvUI {

DESCRIBE(UIConditionView) { FIELDS(viewName); }

void UIConditionView::InitConditionViewLinks(Steps& steps, const ConditionDlg& listener) {
  if (steps.size() < 2) return;
  for (std::size_t i = 0; i < steps.size(); ++i) {
    // Points into the vector itself, so steps must not be added or removed afterwards without
    // linking anew.
    steps[i].nextConditionView = i + 1 < steps.size() ? &steps[i + 1] : nullptr;
    steps[i].mConditionChanged = listener;
  }
}

UIConditionView* UIConditionView::FindConditionView(Steps& steps, const std::string& name) {
  const auto step = std::ranges::find(steps, name, &UIConditionView::viewName);
  return step == steps.end() ? nullptr : &*step;
}

UIConditionView* UIConditionView::SetCondition(const std::shared_ptr<Inv::Item>& item) {
  const auto chosen = item;  // it may be that of a step that is now emptied
  ClearCondition();
  if (!mConditionChanged) return this;
  mConditionChanged(cConditionSK::Enter, this);
  mData = chosen;
  // The choice is kept even if the listener returns false or this is the last step; only the move
  // onwards is left out. Otherwise the order is Enter, Set, Exit, then Enter for the next step.
  if (!mConditionChanged(cConditionSK::Set, this) || !nextConditionView) return this;
  mConditionChanged(cConditionSK::Exit, this);
  mConditionChanged(cConditionSK::Enter, nextConditionView);
  return nextConditionView;
}

void UIConditionView::ClearCondition() {
  for (UIConditionView* step = this; step; step = step->nextConditionView) {
    // Called before the data is dropped, so the listener can still read the old choice.
    if (step->mConditionChanged) step->mConditionChanged(cConditionSK::Clear, step);
    step->mData = nullptr;
  }
}

DESCRIBE_ENUM(UIConditionView::cConditionSK) { MEMBERS(None, Enter, Set, Exit, Clear); }

}  // namespace QuvUI
