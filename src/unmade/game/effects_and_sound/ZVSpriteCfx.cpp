/*
 * Draws an image with the look of a material mixed in, by changing its own values for the length
 * of one draw.
 */
#include "unmade/game/effects_and_sound/ZVSpriteCfx.h"

namespace QuvUI {

DESCRIBE(ZVSpriteCfx, Image) { PARTS(cfxMat); }

void ZVSpriteCfx::onDestroy() {
  Image::onDestroy();
  if (cfxMat) cfxMat->unload();
}

// The look of the material lies over that of the image itself.
void ZVSpriteCfx::draw(Canvas& canvas, const Camera& camera) {
  if (!cfxMat) return Image::draw(canvas, camera);
  const Material::Look look = cfxMat->look();
  // Colours are multiplied, while grey and brightness take the larger value: an own grey of 0.2
  // under a look of 0.5 is drawn as 0.5.
  const Color ownColor = std::exchange(color, color * look.color);
  const float ownGrey = std::exchange(grey, std::max(grey, look.grey));
  const float ownBrightness = std::exchange(brightness, std::max(brightness, look.light));
  Image::draw(canvas, camera);
  // Put back, or the next draw would lay the look over values that already contain it.
  color = ownColor;
  grey = ownGrey;
  brightness = ownBrightness;
}

void ZVSpriteCfx::SetCfxMaterial(const Ref<Material>& material) {
  // An empty reference is ignored, so this can replace a material but not take it away.
  if (material) cfxMat = material;
}

}  // namespace QuvUI
