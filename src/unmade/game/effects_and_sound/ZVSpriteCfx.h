// An image that is drawn with a material of its own.
#pragma once

#include "engine/widgets/Image.h"

namespace QuvUI {

class ZVSpriteCfx : public Image {
 public:
  Ref<Material> cfxMat;  // none: drawn like any other; freed with it

  void onDestroy() override;
  void draw(Canvas& canvas, const Camera& camera) override;
  void SetCfxMaterial(const Ref<Material>& material);
  DESCRIBED(ZVSpriteCfx)
};

}  // namespace QuvUI
