/*
 * Scales a node to the display in one of two ways and then switches itself off. onWake asks for
 * the update, and the first onFrame carries it out and disables the component, so later changes of
 * the display size are not followed. The size comes from the nearest UiRoot above, which is kept
 * once found.
 */
#include "unmade/ui/display/FullScreenHelper.h"

#include "engine/draw/Texture.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiRoot.h"

DESCRIBE(FullScreenHelper, Component) { PARTS(mode); }

void FullScreenHelper::SetFullScreenSize() {
  const Vec3 size = ActiveSize();
  node().localScale({size.x + 2, size.y + 2, 1});
}

void FullScreenHelper::SetFixedSize() {
  const TextureImage* const image = get<TextureImage>();
  if (!image || !image->texture) return;
  const float width = float(image->texture->width) * image->source.width;
  const float height = float(image->texture->height) * image->source.height;
  if (width <= 0 || height <= 0) return;
  const Vec3 size = ActiveSize();
  // The smaller factor keeps the whole picture in view: 200 by 100 on a display of 1000 by 800
  // gives min(5, 8) = 5, so 1000 by 500.
  const float factor = std::min(size.x / width, size.y / height);
  node().localScale({width * factor, height * factor, 1});
}

Ref<UiRoot> FullScreenHelper::TopUIRoot() {
  if (!mUIRoot) mUIRoot = node().nearestAbove<UiRoot>();
  return mUIRoot;
}

Vec3 FullScreenHelper::ActiveSize() {
  // Without a UiRoot above, the display counts as 1 by 1.
  const Vec2 size = TopUIRoot() ? mUIRoot->size() : Vec2(1, 1);
  return {size.x, size.y, 1};
}

void FullScreenHelper::onWake() {
  enabled(true);
  bNeedUpdate = true;
}

void FullScreenHelper::onFrame() {
  if (std::exchange(bNeedUpdate, false)) {
    if (mode == ImgMode::FixedSize) SetFixedSize();
    if (mode == ImgMode::Fullscreen) SetFullScreenSize();
  }
  enabled(false);
}

void PixelPerfecter::onStart() {
  if (Image* const image = get<Image>()) image->naturalSize();
  if (TextureImage* const image = get<TextureImage>()) image->naturalSize();
}

DESCRIBE_ENUM(FullScreenHelper::ImgMode) { MEMBERS(None, Fullscreen, FixedSize); }

DESCRIBE(PixelPerfecter, Component) {}
