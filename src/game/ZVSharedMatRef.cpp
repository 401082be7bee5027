/*
 * Describes ZVSharedMatRef with two materials and its renderers; adding and removing a renderer
 * each answer with a bool.
 */
#include "game/ZVSharedMatRef.h"

DESCRIBE(ZVSharedMatRef) { FIELDS(orginalMat, dstMat, renderers); }

bool ZVSharedMatRef::AddRenderer(Renderer* /*renderer*/) { NOT_BUILT(); }

bool ZVSharedMatRef::RemoveRenderer(Renderer* /*renderer*/) { NOT_BUILT(); }

void ZVSharedMatRef::SetMats(const Ref<Material>& /*material*/, const std::string& /*shaderName*/) {
  NOT_BUILT();
}
