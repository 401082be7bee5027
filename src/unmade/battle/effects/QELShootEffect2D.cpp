/*
 * Gives the arc flight of its base class the effects of a tower's bomb, at its start and at its
 * arrival.
 */
#include "unmade/battle/effects/QELShootEffect2D.h"

#include "battle/effects/EffectManager.h"
#include "engine/object/Node.h"

DESCRIBE(QELShootEffect2D, ArcShootEffect) {}

void QELShootEffect2D::Begin() { EffectManager::instance()->EffectBombStart(node().position()); }

void QELShootEffect2D::Arrive() {
  // Read before Hit, so the effect appears where the shot arrived, whatever Hit does with the
  // node.
  const Vec3 place = node().position();
  Hit();
  EffectManager::instance()->EffectTowerHit(hitEffect, place);
}
