/*
 * Shows an achievement with its stars, progress and rewards, and lets the player claim one step at
 * a time. A claim is counted locally, sent, and taken back by a second callback; when the answer
 * arrives, the card redraws itself and tells the window, its receiver. A separate reward card
 * waits for a while before it tells the window, and a small animation zooms the star just earned.
 */
#include "tutorial/AchievementCardUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/HomeBase.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "ui/hud/BuildUI.h"

using Conf::LangMappingKeys;

// Any step outside the list gives 0, so callers may pass -1 or a step past the end.
static int valueOf(const std::vector<int>& steps, int step) {
  return step >= 0 && step < std::ssize(steps) ? steps[step] : 0;
}

DESCRIBE(AchievementCardUI, InboxCardUI) {
  PARTS(m_Stars, m_Title, m_Description, m_ProgressRoot, m_Progress, m_ProgressDesc, m_BtnClaimRoot,
        m_Rewards, reward, rewardExpNum, rewardGemNum, complete);
  HANDLERS(OnClaimClick, OnMissionReceived);
}

char AchievementCardUI::Init(EmpireAndRankUI* window,
                             const std::shared_ptr<Conf::AchievementConf>& achievement) {
  mMessageReceiver = window;
  mPreData = achievement;
  const auto* const held = PlayerManager::instance()->achievements.find(achievement->id);
  // A player without a record gets a new one, so Refresh can rely on mData.
  mData = held && *held ? *held : std::make_shared<QELAchievementData>();
  return Refresh(false);
}

char AchievementCardUI::Refresh(bool play) {
  const std::vector<int>& targets = mPreData->CompleteValue();
  // Steps without a star are not counted, nor stars without a target.
  const int steps = std::min<int>(std::ssize(targets), std::ssize(m_Stars));
  const int claimed = std::min(mData->CompletedStep, steps);
  // Stays on the last step when all are claimed. With targets 10, 50, 100, three stars and one
  // claimed, step is 1 and target 50: a value of 60 can be claimed ('A'), 30 cannot yet ('B').
  // With three claimed, step is 2 and the result 'C'.
  const int step = std::min(claimed, std::max(steps - 1, 0));
  const int target = valueOf(targets, step), current = mData->CurrentValue;
  const bool done = claimed == steps, reached = !done && current >= target;
  m_Title->text(LangMappingKeys::GetString(mPreData->name));
  m_Description->text(text::format(LangMappingKeys::GetString(mPreData->description), {target}));
  reward->active(!done);
  complete->active(done);
  m_BtnClaimRoot->active(reached);
  m_ProgressRoot->active(!done && !reached);
  rewardExpNum->text(fmt::format("x{}", valueOf(mPreData->RewardExp(), step)));
  rewardGemNum->text(fmt::format("x{}", valueOf(mPreData->RewardGem(), step)));
  // A target of 0 would divide by zero, so the bar is shown full.
  m_Progress->fill(target > 0 ? float(current) / float(target) : 1);
  m_ProgressDesc->text(fmt::format("{}/{}", current, target));
  if (done && mMessageReceiver) mMessageReceiver->AchievementCompletes();
  for (int i = 0; i < std::ssize(m_Stars); ++i) m_Stars[i]->active(i < claimed);
  if (play && claimed > 0) {
    if (auto* const zoom = m_Stars[claimed - 1]->get<AchievementStarAnimation>()) zoom->Play();
  }
  return done ? 'C' : reached ? 'A' : 'B';
}

void AchievementCardUI::OnClaimClick() {
  // At the last step nothing is added, and taken stays 0 so that the undo below takes nothing away
  // either.
  const int taken = mData->CompletedStep < std::ssize(mPreData->CompleteValue()) ? 1 : 0;
  mData->CompletedStep += taken;
  if (taken > 0) mData->isDirty = true;
  SnsGameManager::instance()->SendMissionData(
      {this, &AchievementCardUI::OnMissionReceived},
      {Owner::always(), [mission = mData, taken] { mission->CompletedStep -= taken; }});
}

void AchievementCardUI::OnMissionReceived() {
  Refresh(true);
  home::hud().CheckAchievemnet();
  if (mMessageReceiver) mMessageReceiver->OnReplaceAchievementCard(this, mPreData);
}

void AchievementCardUI::GemCheckComplete() {
  Refresh(true);
  // Clears the callback, so the check is answered once.
  SnsGameManager::instance()->onGemCheckComplete = nullptr;
}

DESCRIBE(AchievementCardUI::Reward) { FIELDS(root, count, icon, background); }

DESCRIBE(AchievementRewardCardUI, Component) { PARTS(rewardExpNum, rewardGemNum); }

void AchievementRewardCardUI::Init(EmpireAndRankUI* window,
                                   const std::shared_ptr<Conf::AchievementConf>& achievement,
                                   int index) {
  mMessageReceiver = window;
  mPreData = achievement;
  mReplaceIndex = index;
  const auto* const held = PlayerManager::instance()->achievements.find(achievement->id);
  // Shows the step claimed last: with CompletedStep at 2, that is index 1. With 0 the index is -1
  // and both rewards read 0; without a record the first step is shown.
  const int step = held && *held ? (*held)->CompletedStep - 1 : 0;
  rewardExpNum->text(std::to_string(valueOf(achievement->RewardExp(), step)));
  rewardGemNum->text(std::to_string(valueOf(achievement->RewardGem(), step)));
  mWaitingDuration = 2;
  enabled(true);
}

void AchievementRewardCardUI::onFrame() {
  mWaitingDuration -= Clock::frameTime();
  if (mWaitingDuration > 0) return;
  // Switched off before the window is told, so the call is made once for each Init.
  enabled(false);
  if (mMessageReceiver) {
    mMessageReceiver->OnReplaceAchievementRewardCard(this, mPreData, mReplaceIndex);
  }
}

DESCRIBE(AchievementStarAnimation, Component) { PARTS(m_ZoomCurve, m_Duration); }

void AchievementStarAnimation::Play() {
  if (mTime > 0) return;
  mSprite = get<Image>();
  // Read before Show(0), which overwrites the scale; the other way round the star would take the
  // wrong size as its goal.
  mTargetStarScale = node().localScale();
  Show(0);
  enabled(true);
}

void AchievementStarAnimation::onFrame() {
  if (!mSprite) return enabled(false);
  mTime += Clock::frameTime();
  const bool done = mTime >= m_Duration;
  // When m_Duration is 0, done is already true and the division is skipped.
  Show(done ? 1 : mTime / m_Duration);
  if (done) enabled(false);
}

void AchievementStarAnimation::Show(float share) {
  mSprite->color.a = share;
  // The curve is left out at the end, so the star settles at exactly its own width and height
  // whatever the curve's last value is.
  const float size = share < 1 ? m_ZoomCurve.at(share) : 1;
  node().localScale({size * mTargetStarScale.x, size * mTargetStarScale.y, 1});
}
