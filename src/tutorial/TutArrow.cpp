#include "tutorial/TutArrow.h"

DESCRIBE(TutArrow, Component) {
  PARTS(m_PositionCurve, m_ScaleCurve, m_BrightnessCurve, m_Duration, m_ArrowWidget);
}

void TutArrow::onFrame() { NOT_BUILT(); }
