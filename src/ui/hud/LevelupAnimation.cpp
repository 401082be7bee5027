/*
 * Play resets the look and the clock and switches the node on. Each frame then reads three curves,
 * each over its own offset and duration, until the longest has ended and the node switches itself
 * off. Playing again midway starts over.
 */
#include "ui/hud/LevelupAnimation.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"

DESCRIBE(LevelupAnimation, Component) {
  PARTS(m_IconRoot, m_LevelIconBig, m_Background, m_LevelText, m_LevelPrefix, m_ZoomCurve,
        m_ShineCurve, m_FadeCurve, m_ZoomDuration, m_ShineDuration, m_ShineOffset, m_FadeDuration,
        m_FadeOffset);
}

void LevelupAnimation::Play(int level) {
  mInit = true;
  node().active(true);
  m_IconRoot->localScale({0.01f, 0.01f, 1});
  m_Background->alpha(0);
  m_LevelIconBig->brightness = 0;
  Fade(m_FadeCurve.at(0));  // the last time has left them faded
  m_LevelText->text(std::to_string(level));
  mTime = 0;
  // With zoom 0.5, shine 0.3 after 0.4 and fade 0.5 after 1, the total is 1.5.
  mTotalTime =
      std::max({m_ZoomDuration, m_ShineDuration + m_ShineOffset, m_FadeDuration + m_FadeOffset});
}

void LevelupAnimation::Fade(float alpha) {
  m_LevelIconBig->alpha(alpha);
  m_LevelText->alpha(alpha);
  m_LevelPrefix->alpha(alpha);
}

// The value of a phase that has begun; at its end the last one holds.
static std::optional<float> phase(const Curve& curve, float time, float offset, float duration) {
  // Before its offset a phase gives nothing, and what Play has set stays. A duration of 0 jumps to
  // the curve's end without dividing.
  if (time < offset) return {};
  return curve.at(duration > 0 ? std::min((time - offset) / duration, 1.0f) : 1);
}

void LevelupAnimation::onFrame() {
  if (!mInit) return;
  mTime += Clock::frameTime();
  if (const auto zoom = phase(m_ZoomCurve, mTime, 0, m_ZoomDuration)) {
    const float scale = *zoom == 0 ? 0.01f : *zoom;
    m_IconRoot->localScale({scale, scale, 1});
  }
  if (const auto shine = phase(m_ShineCurve, mTime, m_ShineOffset, m_ShineDuration)) {
    m_Background->alpha(*shine);
    m_LevelIconBig->brightness = *shine;
  }
  if (const auto fade = phase(m_FadeCurve, mTime, m_FadeOffset, m_FadeDuration)) Fade(*fade);
  if (mTime >= mTotalTime) node().active(false);
}
