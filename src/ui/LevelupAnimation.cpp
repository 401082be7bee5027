/*
 * Describes the level-up animation. Zoom, shine and fade each have a curve and a duration; shine
 * and fade also have an offset.
 */
#include "ui/LevelupAnimation.h"

DESCRIBE(LevelupAnimation, Component) {
  PARTS(m_IconRoot, m_LevelIconBig, m_Background, m_LevelText, m_LevelPrefix, m_ZoomCurve,
        m_ShineCurve, m_FadeCurve, m_ZoomDuration, m_ShineDuration, m_ShineOffset, m_FadeDuration,
        m_FadeOffset);
}

void LevelupAnimation::Play(int /*level*/) { NOT_BUILT(); }

void LevelupAnimation::onFrame() { NOT_BUILT(); }
