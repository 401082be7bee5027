#include "engine/draw/PictureTarget.h"

#include <SDL.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/draw/Drawable.h"

DESCRIBE(PictureTarget, Asset) { FIELDS(picture); }

namespace {

// The renderer draws into a texture of its own for as long as this lives.
class Redirected {
 public:
  Redirected(SDL_Renderer* renderer, const Texture& start)
      : renderer_(renderer),
        previous_(SDL_GetRenderTarget(renderer)),
        target_(SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET,
                                  start.width, start.height)) {
    if (!target_)
      throw std::runtime_error(fmt::format("no picture to draw into: {}", SDL_GetError()));
    SDL_UpdateTexture(target_, nullptr, start.pixels.data(), 4 * start.width);
    SDL_SetRenderTarget(renderer, target_);
  }
  Redirected(const Redirected&) = delete;
  ~Redirected() {
    SDL_SetRenderTarget(renderer_, previous_);
    SDL_DestroyTexture(target_);
  }

 private:
  SDL_Renderer* renderer_;
  SDL_Texture *previous_, *target_;
};

}  // namespace

Ref<PictureTarget> PictureTarget::create(std::string name, int width, int height) {
  auto made = std::make_unique<PictureTarget>();
  made->name = std::move(name);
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
  SDL_Renderer* const renderer = Display::renderer();
  const Redirected redirected(renderer, *picture);
  Canvas canvas(renderer);
  paint(canvas);
  while (canvas.clips() > 0) canvas.popClip();
  SDL_RenderReadPixels(renderer, nullptr, SDL_PIXELFORMAT_RGBA32, picture->pixels.data(),
                       4 * picture->width);
  picture->changed();
}

void PictureTarget::draw(const std::vector<Camera*>& cameras) {
  const std::vector<Drawable*> drawables = Drawable::all();
  draw([&](Canvas& canvas) {
    for (Camera* camera : cameras) {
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
      to[3] = 255;
      if (fromX < 0 || fromX >= width() || fromY < 0 || fromY >= height()) continue;
      std::copy_n(picture->pixels.data() + 4 * (std::size_t{1} * fromY * width() + fromX), 3, to);
    }
  }
  return part;
}
