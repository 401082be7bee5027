/*
 * Describes two components, UnitPlane and RotateHelper, and the mesh helper; only RotateHelper
 * lists parts.
 */
#include "game/ZVMeshHelper.h"

DESCRIBE(UnitPlane, Component) {}

void UnitPlane::onWake() { NOT_BUILT(); }

namespace ZVTools {

DESCRIBE(RotateHelper, Component) { PARTS(AttackPoint, OrgPoint, angle); }

void RotateHelper::onFrame() { NOT_BUILT(); }

DESCRIBE(ZVMeshHelper) {}

Ref<Mesh> ZVMeshHelper::NewQuadMesh(float /*size*/) { NOT_BUILT(); }

}  // namespace ZVTools
