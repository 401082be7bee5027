#include "engine/draw/Display.h"

#include <SDL.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Canvas.h"
#include "engine/draw/Drawable.h"
#include "engine/draw/PictureTarget.h"
#include "engine/draw/TextureCopies.h"
#include "engine/store/Files.h"
#include "engine/widgets/DebugGui.h"

namespace {

struct Screen {
  int width = 1136, height = 640;
  bool open = false;
  SDL_Window* window = nullptr;
  SDL_Surface* memory = nullptr;  // the picture when there is no window
  SDL_Renderer* renderer = nullptr;

  ~Screen() { close(); }

  void close() {
    TextureCopies::clear();
    if (renderer) SDL_DestroyRenderer(renderer);
    if (window) SDL_DestroyWindow(window);
    SDL_FreeSurface(memory);
    renderer = nullptr;
    window = nullptr;
    memory = nullptr;
    open = false;
  }

  // False where there is no screen to open a window on.
  bool openWindow(const std::string& title) {
    const char* const driver = SDL_getenv("SDL_VIDEODRIVER");
    if (driver && std::string_view(driver) == "dummy") return false;
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
      Log::warning("no window, drawing into memory: {}", SDL_GetError());
      return false;
    }
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                              height, SDL_WINDOW_RESIZABLE);
    if (window) renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_PRESENTVSYNC);
    if (renderer) return true;
    Log::warning("no window, drawing into memory: {}", SDL_GetError());
    close();
    return false;
  }

  void openMemory() {
    memory = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
    renderer = memory ? SDL_CreateSoftwareRenderer(memory) : nullptr;
    if (!renderer) throw std::runtime_error(fmt::format("nothing to draw on: {}", SDL_GetError()));
  }
};

Static<Screen> screen_;

void drawCameras() {
  const std::vector<Drawable*> drawables = Drawable::all();
  Canvas canvas(screen_->renderer);
  canvas.clear(Color::black());
  for (Camera* camera : Camera::all()) {
    if (camera->target) {
      camera->target->draw({camera});
    } else {
      camera->draw(canvas, drawables);
    }
  }
  DebugGui::draw(canvas);
}

}  // namespace

void Display::open(int width, int height, bool window, const std::string& title) {
  Screen& screen = *screen_;
  screen.close();
  screen.width = std::max(width, 1);
  screen.height = std::max(height, 1);
  if (!window || !screen.openWindow(title)) screen.openMemory();
  screen.open = true;
}

void Display::close() { screen_->close(); }
bool Display::isOpen() { return screen_->open; }
bool Display::inWindow() { return screen_->window != nullptr; }

Vec2 Display::size() {
  Screen& screen = *screen_;
  if (screen.window) SDL_GetWindowSize(screen.window, &screen.width, &screen.height);
  return {static_cast<float>(screen.width), static_cast<float>(screen.height)};
}

void Display::resize(int width, int height) {
  Screen& screen = *screen_;
  if (screen.window) {
    SDL_SetWindowSize(screen.window, width, height);
    return;
  }
  const bool open = screen.open;
  screen.close();
  screen.width = std::max(width, 1);
  screen.height = std::max(height, 1);
  if (open) screen.openMemory();
  screen.open = open;
}

void Display::draw() {
  if (!isOpen()) return;
  drawCameras();
  SDL_RenderPresent(screen_->renderer);
}

Ref<Texture> Display::picture() {
  renderer();
  drawCameras();
  return Canvas(screen_->renderer).read({{}, {}, size().x, size().y});
}

bool Display::savePicture(const std::string& file) {
  const Ref<Texture> drawn = picture();
  const std::string bytes = drawn->png();
  drawn->unload();
  return !bytes.empty() && Files::write(file, bytes);
}

SDL_Renderer* Display::renderer() {
  if (!screen_->renderer) screen_->openMemory();
  return screen_->renderer;
}
