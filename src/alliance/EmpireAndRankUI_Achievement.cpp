/*
 * Holds the EmpireAndRankUI members for achievements and daily tasks. None of them appears in the
 * panel's HANDLERS list.
 */
#include "alliance/EmpireAndRankUI.h"

void EmpireAndRankUI::AchievementCompletes() { NOT_BUILT(); }

// Both counts are plain ints, achievements first and tasks second, so swapped arguments compile
// unnoticed.
void EmpireAndRankUI::SetCompletedAchievementAndTask(int /*achievement*/, int /*task*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnReplaceAchievementCard(
    AchievementCardUI* /*card*/, const std::shared_ptr<Conf::AchievementConf>& /*achievement*/) {
  NOT_BUILT();
}

// Differs from the method above by its card type and the extra index.
void EmpireAndRankUI::OnReplaceAchievementRewardCard(
    AchievementRewardCardUI* /*card*/,
    const std::shared_ptr<Conf::AchievementConf>& /*achievement*/, int /*index*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::InitPageAchievement() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageAchievement() { NOT_BUILT(); }

void EmpireAndRankUI::UpdateAchievementUI() { NOT_BUILT(); }

void EmpireAndRankUI::DestroyOnFlyout(CardFlyEffect* /*effect*/) { NOT_BUILT(); }
