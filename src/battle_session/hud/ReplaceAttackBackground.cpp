#include "battle_session/hud/ReplaceAttackBackground.h"

DESCRIBE(ReplaceAttackBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_BtnClose, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, mUIRoot);
}

void ReplaceAttackBackground::Replace() { NOT_BUILT(); }

void ReplaceAttackBackground::onFrame() { NOT_BUILT(); }
