/*
 * Gives cameras and callbacks a texture to paint into. Both forms of draw() end in the one with
 * the callback, which wraps the pixels in a Painter and a Canvas and reports the change
 * afterwards. Resizing replaces the texture, and read() copies a rectangle into a new one.
 */
#include "engine/draw/PictureTarget.h"

#include "engine/camera/Camera.h"
#include "engine/draw/Drawable.h"
#include "engine/draw/Painter.h"

DESCRIBE(PictureTarget, Asset) { FIELDS(picture); }

Ref<PictureTarget> PictureTarget::create(std::string name, int width, int height) {
  auto made = std::make_unique<PictureTarget>();
  made->name = std::move(name);
  // Comes after the name is set, because resize() passes it on to the texture.
  made->resize(width, height);
  return Asset::own(std::move(made));
}

PictureTarget::~PictureTarget() {
  if (picture) picture->unload();
}

void PictureTarget::resize(int width, int height) {
  if (picture) picture->unload();
  picture = Texture::create(name, width, height);
}

void PictureTarget::draw(const std::function<void(Canvas&)>& paint) {
  if (!picture || picture->pixels.empty()) return;
  Painter painter(picture->pixels.data(), picture->width, picture->height);
  Canvas canvas(painter);
  paint(canvas);
  picture->changed();
}

void PictureTarget::draw(const std::vector<Camera*>& cameras) {
  const std::vector<Drawable*> drawables = Drawable::all();
  draw([&](Canvas& canvas) {
    for (Camera* camera : cameras) {
      // The camera points here just while it draws and then gets its former target back.
      const Ref<PictureTarget> own = std::exchange(camera->target, this);
      camera->draw(canvas, drawables);
      camera->target = own;
    }
  });
}

Ref<Texture> PictureTarget::read(Rect pixels) const {
  const int left = num::toInt(pixels.x), top = num::toInt(pixels.y);
  const Ref<Texture> part =
      Texture::create(name, num::toInt(pixels.width), num::toInt(pixels.height));
  for (int y = 0; y < part->height; ++y) {
    for (int x = 0; x < part->width; ++x) {
      const int fromX = left + x, fromY = top + y;
      std::uint8_t* const to = part->pixels.data() + 4 * (std::size_t{1} * y * part->width + x);
      // Set before the range check, so pixels outside the picture come out opaque black: with left
      // = -2 the first two columns do.
      to[3] = 255;
      if (fromX < 0 || fromX >= width() || fromY < 0 || fromY >= height()) continue;
      std::copy_n(picture->pixels.data() + 4 * (std::size_t{1} * fromY * width() + fromX), 3, to);
    }
  }
  return part;
}
