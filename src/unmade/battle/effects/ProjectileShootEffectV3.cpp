/*
 * Changes two steps of the V2 flight: the aim is raised by 0.5, and the node's forward axis
 * follows the motion. V4 inherits that aim but turns differently.
 */
#include "unmade/battle/effects/ProjectileShootEffectV3.h"

#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(ProjectileShootEffectV3, ProjectileShootEffectV2) {}

Vec3 ProjectileShootEffectV3::Aim() const {
  return ProjectileShootEffectV2::Aim() + Vec3(0, 0.5f, 0);
}

void ProjectileShootEffectV3::Turn(Vec3 motion) { node().forward(motion); }

DESCRIBE(ProjectileShootEffectV4, ProjectileShootEffectV3) {}

void ProjectileShootEffectV4::Turn(Vec3 motion) {
  // Forward stays fixed on s_VectorBack and the motion serves as the up direction, so the node
  // turns only around that axis.
  node().rotation(Quat::look(QELCamera::s_VectorBack(), motion));
}
