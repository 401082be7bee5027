#include "tutorial/RecAchievementCardUI.h"

DESCRIBE(RecAchievementCardUI, InboxCardUI) {
  PARTS(m_Title, m_Description, m_ProgressRoot, m_Progress, m_ProgressDesc, m_BtnClaimRoot, m_BtnGo,
        rewardGoldIcon, rewardFoodIcon, rewardResourceNum, rewardGemNum, m_PopBubble, m_PopCurve,
        m_PopDuration);
  HANDLERS(OnClaimClick, OnGoClick, OnMissionReceived);
}

void RecAchievementCardUI::Init(EmpireAndRankUI* /*root*/,
                                const std::shared_ptr<Conf::RecAchievementConf>& /*preData*/,
                                const std::shared_ptr<QELAchievementData>& /*data*/) {
  NOT_BUILT();
}

void RecAchievementCardUI::Refresh() { NOT_BUILT(); }

void RecAchievementCardUI::OnClaimClick() { NOT_BUILT(); }

void RecAchievementCardUI::OnGoClick() { NOT_BUILT(); }

void RecAchievementCardUI::OnMissionReceived() { NOT_BUILT(); }

void RecAchievementCardUI::onFrame() { NOT_BUILT(); }
