#include "battle_session/hud/BattleStarAnimation.h"

DESCRIBE(BattleStarAnimation, Component) {
  PARTS(m_Star, m_Shine, m_ZoomCurve, m_ShineCurve, m_FadeCurve, m_ZoomDuration, m_ShineDuration,
        m_ShineOffset, m_FadeDuration, m_FadeOffset, mBattleUI);
}

void BattleStarAnimation::Init() { NOT_BUILT(); }

bool BattleStarAnimation::Play(int /*star*/) { NOT_BUILT(); }

void BattleStarAnimation::onFrame() { NOT_BUILT(); }

void BattleStarAnimation::StartStar(int /*star*/) { NOT_BUILT(); }
