// Moves, stretches and lights up the arrow that points at a widget, over and over.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Widget;

class TutArrow : public Component {
 public:
  // Over the share of a cycle.
  Curve m_PositionCurve, m_ScaleCurve, m_BrightnessCurve;
  float m_Duration = 0;  // of a cycle, in seconds
  Ref<Widget> m_ArrowWidget;

  void onFrame() override;

 private:
  float mTime = 0;
  DESCRIBED(TutArrow)
};
