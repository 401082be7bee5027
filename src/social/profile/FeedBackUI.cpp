#include "social/profile/FeedBackUI.h"

DESCRIBE(FeedBackInfo, Component) {
  PARTS(titleLabel, newLabel);
  HANDLERS(OnSelectClick);
}

void FeedBackInfo::InitTitle(int /*index*/, const std::string& /*title*/, bool /*isRead*/,
                             bool /*isDealed*/, Node* /*parent*/) {
  NOT_BUILT();
}

void FeedBackInfo::ChangeTextColor(bool /*isSelect*/) { NOT_BUILT(); }

void FeedBackInfo::OnSelectClick() { NOT_BUILT(); }

DESCRIBE(FeedBackUI, Component) {
  PARTS(CommitFeedBack, HistoryFeedBack, inputName, inputContext, popupList, displayContext,
        displayDealResult, displayTime, unReadNum, newLogo, pfbInfo, HistoryParent, goGdbRoot);
  HANDLERS(OnClickClose, OnClickBack, OnClickHistory, OnClickSubmit, OnSelectionChange,
           OnClearInput, OnUpArrow, OnDownArrow);
}

void FeedBackUI::onStart() { NOT_BUILT(); }

void FeedBackUI::onDestroy() { NOT_BUILT(); }

bool FeedBackUI::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void FeedBackUI::FeedbackInfoClick(int /*titleIndex*/) { NOT_BUILT(); }

void FeedBackUI::SetColliderBoxSize() { NOT_BUILT(); }

void FeedBackUI::OnClickClose() { NOT_BUILT(); }

void FeedBackUI::OnClickBack() { NOT_BUILT(); }

void FeedBackUI::OnClickHistory() { NOT_BUILT(); }

void FeedBackUI::OnClickSubmit() { NOT_BUILT(); }

bool FeedBackUI::IsInvaildString(const std::string& /*str*/) const { NOT_BUILT(); }

void FeedBackUI::OnSelectionChange(const std::string& /*item*/) { NOT_BUILT(); }

void FeedBackUI::OnClearInput() { NOT_BUILT(); }

void FeedBackUI::OnUpArrow() { NOT_BUILT(); }

void FeedBackUI::OnDownArrow() { NOT_BUILT(); }
