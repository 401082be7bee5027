#include "heroes/crafting/UIConditionView.h"

namespace QuvUI {

DESCRIBE(UIConditionView) { FIELDS(viewName); }

void UIConditionView::InitConditionViewLinks(Steps& /*steps*/, const ConditionDlg& /*listener*/) {
  NOT_BUILT();
}

UIConditionView* UIConditionView::FindConditionView(Steps& /*steps*/, const std::string& /*name*/) {
  NOT_BUILT();
}

UIConditionView* UIConditionView::SetCondition(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

void UIConditionView::ClearCondition() { NOT_BUILT(); }

DESCRIBE_ENUM(UIConditionView::cConditionSK) { MEMBERS(None, Enter, Set, Exit, Clear); }

}  // namespace QuvUI
