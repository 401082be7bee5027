/*
 * Describes ZVSpriteCfx with the part cfxMat, beside its waking, destroying, drawing and material
 * methods.
 */
#include "game/ZVSpriteCfx.h"

namespace QuvUI {

DESCRIBE(ZVSpriteCfx, Image) { PARTS(cfxMat); }

void ZVSpriteCfx::onWake() { NOT_BUILT(); }

void ZVSpriteCfx::onDestroy() { NOT_BUILT(); }

void ZVSpriteCfx::draw(Canvas& /*canvas*/, const Camera& /*camera*/) { NOT_BUILT(); }

void ZVSpriteCfx::SetCfxMaterial(const Ref<Material>& /*material*/) { NOT_BUILT(); }

}  // namespace QuvUI
