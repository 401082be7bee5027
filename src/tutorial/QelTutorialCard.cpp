#include "tutorial/QelTutorialCard.h"

namespace QelTut {

DESCRIBE(QelSkeletonTutorialCard, Component, Gof::IQelObserver) {
  PARTS(txtDesc);
  HANDLERS(OnClick);
}

void QelSkeletonTutorialCard::RefreshUI() { NOT_BUILT(); }

void QelSkeletonTutorialCard::OnClick() { NOT_BUILT(); }

void QelSkeletonTutorialCard::SetData(const std::shared_ptr<QelMissionData>& /*dt*/) {
  NOT_BUILT();
}

void QelSkeletonTutorialCard::Clear() { NOT_BUILT(); }

void QelSkeletonTutorialCard::onDestroy() { NOT_BUILT(); }

DESCRIBE(QelTutorialCard, QelSkeletonTutorialCard) {
  PARTS(txtName, iconBox, sprIcon, pfbReward, progressBar, txtProgress, btnIntro, btnClaim,
        txtIntro);
  HANDLERS(OnIntroClick, OnClaimClick);
}

void QelTutorialCard::RefreshUI() { NOT_BUILT(); }

void QelTutorialCard::OnIntroClick() { NOT_BUILT(); }

void QelTutorialCard::OnClaimClick() { NOT_BUILT(); }

void QelTutorialCard::SetRewards() { NOT_BUILT(); }

bool QelTutorialCard::CheckIntroAvalible() { NOT_BUILT(); }

int QelTutorialCard::GetBuildWithUpgradeNumber(const QelTutorialConf& /*tCfg*/) { NOT_BUILT(); }

}  // namespace QelTut
