#include "tutorial/QelTutorialSkeletonUI.h"

namespace QelTut {

DESCRIBE(QelTutorialSkeletonUI, Component, Gof::IQelObserver, IMissionDataObserver) {
  PARTS(maxMission, pfbCard, moveArrow, is_left_hide, sprLeftArrow, sprRightArrow, goHintBar,
        hintDuration);
  HANDLERS(OnHideHint, OnCloseClick, OnMoveArrowClick, OnShowDetailClick);
}

void QelTutorialSkeletonUI::OnDataChanged() { NOT_BUILT(); }

void QelTutorialSkeletonUI::OnMissionDataChanged(const std::shared_ptr<QelMissionData>& /*dt*/) {
  NOT_BUILT();
}

void QelTutorialSkeletonUI::onFrame() { NOT_BUILT(); }

std::vector<std::shared_ptr<QelMissionData>> QelTutorialSkeletonUI::ActivityMissions() {
  NOT_BUILT();
}

void QelTutorialSkeletonUI::SetData(const std::shared_ptr<QelTutorialData>& /*dt*/) { NOT_BUILT(); }

void QelTutorialSkeletonUI::RefreshUI() { NOT_BUILT(); }

void QelTutorialSkeletonUI::RefreshHint() { NOT_BUILT(); }

void QelTutorialSkeletonUI::OnHideHint() { NOT_BUILT(); }

void QelTutorialSkeletonUI::OnCloseClick() { NOT_BUILT(); }

void QelTutorialSkeletonUI::OnMoveArrowClick() { NOT_BUILT(); }

void QelTutorialSkeletonUI::OnShowDetailClick() { NOT_BUILT(); }

void QelTutorialSkeletonUI::onStart() { NOT_BUILT(); }

void QelTutorialSkeletonUI::onDestroy() { NOT_BUILT(); }

QelTutorialSkeletonUI* QelTutorialSkeletonUI::Open(const Type& /*type*/,
                                                   const std::shared_ptr<QelTutorialData>& /*dt*/,
                                                   const std::string& /*resName*/,
                                                   Node* /*tRoot*/) {
  NOT_BUILT();
}

QelTutorialSkeletonUI* QelTutorialSkeletonUI::Instance(const Type& /*type*/) { NOT_BUILT(); }

const std::vector<Ref<QelSkeletonTutorialCard>>& QelTutorialSkeletonUI::CachedCards() {
  NOT_BUILT();
}

void QelTutorialSkeletonUI::ClearCardsData() { NOT_BUILT(); }

void QelTutorialSkeletonUI::HideAllCards(int /*start*/) { NOT_BUILT(); }

void QelTutorialSkeletonUI::RearrangeCards() { NOT_BUILT(); }

DESCRIBE_ENUM(QelTutorialSkeletonUI::HandSk) { MEMBERS(Show, Hide); }

DESCRIBE(QelTutorialUI, QelTutorialSkeletonUI) {}

void QelTutorialUI::Close() { NOT_BUILT(); }

}  // namespace QelTut
