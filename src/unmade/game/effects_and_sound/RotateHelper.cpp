/*
 * Moves AttackPoint 45 degrees further around OrgPoint in each frame, so its pace depends on the
 * frame rate.
 */
#include "unmade/game/effects_and_sound/RotateHelper.h"

#include "engine/object/Node.h"

namespace ZVTools {

DESCRIBE(RotateHelper, Component) { PARTS(AttackPoint, OrgPoint, angle); }

void RotateHelper::onFrame() {
  // Runs through 45, 90 and so on to 315 and then back to 0.
  angle = (angle + 45) % 360;
  // Just the difference to the present heading is turned: from 315 to 0 that is -315, which ends
  // at the same place as +45.
  const float turn = static_cast<float>(angle) - AttackPoint->localAngles().y;
  AttackPoint->rotateAround(OrgPoint->position(), Vec3::up(), turn);
  // Set outright, so that rounding in the turns can't add up.
  AttackPoint->localAngles({0, static_cast<float>(angle), 0});
}

}  // namespace ZVTools
