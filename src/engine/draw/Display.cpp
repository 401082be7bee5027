#include "engine/draw/Display.h"

#include <SDL.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Canvas.h"
#include "engine/draw/Drawable.h"
#include "engine/draw/PictureTarget.h"
#include "engine/draw/Repainter.h"
#include "engine/draw/TextureCopies.h"
#include "engine/store/Files.h"
#include "engine/widgets/DebugGui.h"

namespace {

// Where the processor plays the graphics card, drawing into memory is several times as fast.
bool isPlayed(SDL_Renderer* renderer) {
  SDL_RendererInfo info;
  if (SDL_GetRendererInfo(renderer, &info) != 0) return false;
  if (!std::string_view(info.name).starts_with("opengl")) return false;
  using GetString = const char* (*)(unsigned);
  const auto getString = reinterpret_cast<GetString>(SDL_GL_GetProcAddress("glGetString"));
  constexpr unsigned cardName = 0x1F01;  // GL_RENDERER
  const char* const name = getString ? getString(cardName) : nullptr;
  const std::string card = text::lower(name ? name : "");
  return std::ranges::any_of(std::array{"llvmpipe", "softpipe", "swrast", "software"},
                             [&](const char* played) { return card.find(played) != card.npos; });
}

struct Screen {
  int width = 1136, height = 640;
  bool open = false;
  SDL_Window* window = nullptr;
  SDL_Renderer* renderer = nullptr;  // of a graphics card
  // The picture where there is none; RGBA, rows from the top.
  std::vector<std::uint8_t> memory;
  std::optional<Repainter> painter;
  std::vector<Box> changed;  // since the window last showed it

  ~Screen() { close(); }

  void close() {
    TextureCopies::clear();
    if (renderer) SDL_DestroyRenderer(renderer);
    if (window) SDL_DestroyWindow(window);
    renderer = nullptr;
    window = nullptr;
    painter.reset();
    open = false;
  }

  // Stays without one where there is no screen to open it on.
  void openWindow(const std::string& title) {
    // An input method shows the sign that is being put together, too.
    SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
      return Log::warning("no window: {}", SDL_GetError());
    // Where it finds no screen, the library offers windows that nobody sees.
    const std::string_view system = SDL_GetCurrentVideoDriver();
    if (system == "offscreen" && !SDL_getenv("SDL_VIDEODRIVER")) return;
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    // Some desktops would show no shadows or effects anywhere as long as the window is open.
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
    // No card helps to show memory; other systems than X11 know no other way.
    if (system == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    window = makeWindow(title);
    if (!window) return Log::warning("no window: {}", SDL_GetError());
    renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED | SDL_RENDERER_PRESENTVSYNC);
    if (renderer && isPlayed(renderer)) {
      SDL_DestroyRenderer(std::exchange(renderer, nullptr));
      SDL_DestroyWindow(window);  // it was made for the card
      window = makeWindow(title);
    }
    if (window) SDL_ShowWindow(window);
    if (window && !renderer && !SDL_GetWindowSurface(window))
      Log::error("the window stays empty: {}", SDL_GetError());
  }

  // On a screen without room for it and its frame it takes all there is.
  SDL_Window* makeWindow(const std::string& title) const {
    constexpr int frame = 40;
    SDL_Rect room{0, 0, width, height + frame};
    SDL_GetDisplayUsableBounds(0, &room);
    const bool fits = room.w >= width && room.h >= height + frame;
    return SDL_CreateWindow(
        title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, std::min(width, room.w),
        std::min(height, room.h - frame),
        SDL_WINDOW_RESIZABLE | SDL_WINDOW_HIDDEN | (fits ? 0 : SDL_WINDOW_MAXIMIZED));
  }

  // Calls back with a canvas for the whole picture.
  template <class Call>
  void draw(Call call) {
    if (renderer) {
      Canvas canvas(renderer);
      call(canvas);
      return;
    }
    if (!painter || painter->width() != width || painter->height() != height) {
      memory.assign(std::size_t{4} * width * height, 0);
      painter.emplace(memory.data(), width, height);
    }
    Canvas canvas(*painter);
    call(canvas);
    const std::vector<Box> now = painter->finish();
    changed.insert(changed.end(), now.begin(), now.end());
  }

  void present() {
    if (renderer) return SDL_RenderPresent(renderer);
    std::vector<Box> boxes = std::exchange(changed, {});
    SDL_Surface* const shown = window ? SDL_GetWindowSurface(window) : nullptr;
    if (!shown) return;
    SDL_Surface* const picture = SDL_CreateRGBSurfaceWithFormatFrom(
        memory.data(), width, height, 32, 4 * width, SDL_PIXELFORMAT_RGBA32);
    SDL_SetSurfaceBlendMode(picture, SDL_BLENDMODE_NONE);
    // The window's own picture is a new one after each resize.
    if (!std::exchange(shown->userdata, this)) boxes = {{0, 0, width, height}};
    for (const Box& box : boxes) {
      SDL_Rect part{box.left, box.top, box.right - box.left, box.bottom - box.top};
      SDL_BlitSurface(picture, &part, shown, &part);
    }
    SDL_FreeSurface(picture);
    SDL_UpdateWindowSurface(window);
  }

  Ref<Texture> read() const {
    const Ref<Texture> made = Texture::create("drawn", width, height);
    if (!renderer) {
      made->pixels = memory;
    } else if (SDL_RenderReadPixels(renderer, nullptr, SDL_PIXELFORMAT_RGBA32, made->pixels.data(),
                                    4 * width) != 0) {
      Log::error("the drawn picture cannot be read back: {}", SDL_GetError());
    }
    return made;
  }
};

Static<Screen> screen_;

void drawCameras(Canvas& canvas) {
  const std::vector<Drawable*> drawables = Drawable::all();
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
  screen.open = true;
  if (window) screen.openWindow(title);
}

void Display::close() { screen_->close(); }

void Display::icon(const Texture& picture) {
  if (!screen_->window) return;
  auto* const pixels = const_cast<std::uint8_t*>(picture.pixels.data());  // they are only read
  SDL_Surface* const shown = SDL_CreateRGBSurfaceWithFormatFrom(
      pixels, picture.width, picture.height, 32, picture.width * 4, SDL_PIXELFORMAT_RGBA32);
  SDL_SetWindowIcon(screen_->window, shown);
  SDL_FreeSurface(shown);
}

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
  screen.width = std::max(width, 1);
  screen.height = std::max(height, 1);
}

void Display::draw() {
  if (!isOpen()) return;
  size();
  // Nobody sees the picture of a window that is minimized.
  if (screen_->window && SDL_GetWindowFlags(screen_->window) & SDL_WINDOW_MINIMIZED) return;
  screen_->draw(drawCameras);
  screen_->present();
}

Ref<Texture> Display::picture() {
  size();
  screen_->draw(drawCameras);
  return screen_->read();
}

bool Display::savePicture(const std::string& file) {
  const Ref<Texture> drawn = picture();
  const std::string bytes = drawn->png();
  drawn->unload();
  return !bytes.empty() && Files::write(file, bytes);
}
