// A beam that stays on its target for a while and hits at its end.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class Line;
class Node;
class QELObject;

class BeamShootEffect : public QELShootEffectBase {
 public:
  float beamLength = std::numeric_limits<float>::infinity();
  float duration = 0.7f;  // seconds
  Ref<Line> lineRenderer;

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  Ref<Node> sEffectT;   // the effect at its start
  float mDuration = 0;  // left
  DESCRIBED(BeamShootEffect)
};
