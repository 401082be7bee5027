/*
 * Turns the time within a cycle into a share from 0 to 1 and reads position, width and brightness
 * from the curves there.
 */
#include "tutorial/TutArrow.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Widget.h"

DESCRIBE(TutArrow, Component) {
  PARTS(m_PositionCurve, m_ScaleCurve, m_BrightnessCurve, m_Duration, m_ArrowWidget);
}

void TutArrow::onFrame() {
  mTime += Clock::frameTime();
  if (mTime > m_Duration) mTime = 0;
  // A duration of 0 holds the arrow at the curves' start.
  const float share = m_Duration > 0 ? mTime / m_Duration : 0;
  node().localPosition({m_PositionCurve.at(share), 0, 0});
  node().localScale({m_ScaleCurve.at(share), 1, 1});
  if (m_ArrowWidget) m_ArrowWidget->brightness = m_BrightnessCurve.at(share);
}
