/*
 * Plays won stars one after the other on a single node, which takes the place and scale of the
 * star that it stands for. Play notes the highest star asked for and starts only when nothing
 * runs; onFrame then follows the curves and goes on to the next star until that one is reached.
 * BattleUI must have called Init first, and it hears of each star when its growing is over.
 */
#include "battle_session/hud/BattleStarAnimation.h"

#include "battle_session/hud/BattleUI.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"

DESCRIBE(BattleStarAnimation, Component) {
  PARTS(m_Star, m_Shine, m_ZoomCurve, m_ShineCurve, m_FadeCurve, m_ZoomDuration, m_ShineDuration,
        m_ShineOffset, m_FadeDuration, m_FadeOffset);
}

namespace {

constexpr float smallest = 0.01f;  // a size of 0 would lose the picture's shape

// How far a stretch of the animation has come; none outside of it.
std::optional<float> shareOf(float time, float offset, float duration) {
  // A duration of 0 counts as outside, which also keeps the division below from it.
  if (duration <= 0 || time < offset || time > offset + duration) return {};
  // At 1.5 seconds, a stretch of 2 that begins at 1 has come to 0.25.
  return (time - offset) / duration;
}

}  // namespace

void BattleStarAnimation::Init() {
  mMaxStar = mPlayStar = -1;
  mTime = 0;
  node().active(false);
}

bool BattleStarAnimation::Play(int star) {
  ZVTools::ZVGdb::L(fmt::format("Play Star Inside: {} {} {}", star, mPlayStar, mMaxStar));
  if (!mBattleUI) mBattleUI = node().nearestAbove<BattleUI>();
  const bool playing = mTime > 0;
  // While one runs, those that wait count as well: with star 0 running and star 2 noted, a call
  // for star 1 is refused.
  if ((playing ? mMaxStar : mPlayStar) >= star) return false;
  mMaxStar = std::max(mMaxStar, star);
  if (!playing) StartStar(star);
  return true;
}

void BattleStarAnimation::StartStar(int star) {
  const Node& target = mBattleUI->m_OverallDamageStars[star]->node();
  node().active(true);
  mTsfStar = &m_Star->node();
  mTsfStar->localScale({smallest, smallest, 1});
  m_Star->alpha(1);
  m_Shine->alpha(0);
  mTargetStarScale = target.localScale();
  node().localPosition(target.localPosition());
  mReported = false;
  mPlayStar = star;
  // Just above 0, because 0 means that nothing runs.
  mTime = 0.001f;
  mTotalTime =
      std::max({m_ZoomDuration, m_ShineDuration + m_ShineOffset, m_FadeDuration + m_FadeOffset});
}

void BattleStarAnimation::onFrame() {
  if (mTime <= 0) return;
  mTime += Clock::frameTime();
  if (const auto share = shareOf(mTime, 0, m_ZoomDuration)) {
    const float zoom = m_ZoomCurve.at(*share), used = zoom == 0 ? smallest : zoom;
    mTsfStar->localScale({used * mTargetStarScale.x, used * mTargetStarScale.y, 1});
  } else if (!std::exchange(mReported, true)) {
    // Told once, in the first frame after the growing; shining and fading may still go on.
    mBattleUI->StarAnimationEnd(mPlayStar);
  }
  if (const auto share = shareOf(mTime, m_ShineOffset, m_ShineDuration)) {
    const float shine = m_ShineCurve.at(*share);
    m_Shine->alpha(shine);
    m_Star->brightness = shine;
  }
  if (const auto share = shareOf(mTime, m_FadeOffset, m_FadeDuration)) {
    m_Star->alpha(m_FadeCurve.at(*share));
  }
  if (mTime < mTotalTime) return;
  mTime = 0;
  if (mPlayStar < mMaxStar) {
    StartStar(mPlayStar + 1);
  } else {
    node().active(false);
  }
}
