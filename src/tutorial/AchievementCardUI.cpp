#include "tutorial/AchievementCardUI.h"

DESCRIBE(AchievementCardUI, InboxCardUI) {
  PARTS(m_Stars, m_Title, m_Description, m_ProgressRoot, m_Progress, m_ProgressDesc, m_BtnClaimRoot,
        m_Rewards, reward, rewardExpNum, rewardGemNum, complete);
  HANDLERS(OnClaimClick, OnMissionReceived);
}

char AchievementCardUI::Init(EmpireAndRankUI* /*window*/,
                             const std::shared_ptr<Conf::AchievementConf>& /*achievement*/) {
  NOT_BUILT();
}

char AchievementCardUI::Refresh(bool /*play*/) { NOT_BUILT(); }

void AchievementCardUI::OnClaimClick() { NOT_BUILT(); }

void AchievementCardUI::OnMissionReceived() { NOT_BUILT(); }

void AchievementCardUI::GemCheckComplete() { NOT_BUILT(); }

DESCRIBE(AchievementCardUI::Reward) { FIELDS(root, count, icon, background); }

DESCRIBE(AchievementRewardCardUI, Component) { PARTS(rewardExpNum, rewardGemNum); }

void AchievementRewardCardUI::Init(EmpireAndRankUI* /*window*/,
                                   const std::shared_ptr<Conf::AchievementConf>& /*achievement*/,
                                   int /*index*/) {
  NOT_BUILT();
}

void AchievementRewardCardUI::onFrame() { NOT_BUILT(); }

DESCRIBE(AchievementStarAnimation, Component) { PARTS(m_ZoomCurve, m_Duration); }

void AchievementStarAnimation::Play() { NOT_BUILT(); }

void AchievementStarAnimation::onFrame() { NOT_BUILT(); }
