// What a frame of a full screen costs: 500 images of ten pictures, found, sorted, placed and drawn
// by the engine, beside a bare loop that copies the same pictures to the same places.
#include <SDL.h>

#include "compare.h"
#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"

namespace {

constexpr int width = 1136, height = 640, count = 500;
const std::vector<std::string> pictures{"IconGold", "IconFood", "IconIron", "IconClock",
                                        "BtnGreen", "BtnRed",   "IconBox",  "IconArmor",
                                        "dialogBg", "vip"};

struct Place {
  std::string picture;
  float x, y, size;  // from the middle of the screen, y up
};
std::vector<Place> places() {
  std::vector<Place> all;
  for (int i = 0; i < count; ++i) {
    all.push_back({pictures[i % pictures.size()], static_cast<float>(i % 25) * 44 - 528,
                   static_cast<float>(i / 25) * 30 - 285, 40});
  }
  return all;
}

void buildScreen() {
  Node* root = Node::create("UI");
  root->add<UiRoot>();
  Node* view = Node::create("Camera", root);
  view->localPosition({0, 0, -100});
  view->add<Camera>();
  for (const Place& place : places()) {
    Node* node = Node::create("Image", root);
    node->localPosition({place.x, place.y});
    auto* image = node->add<Image>();
    image->picture(place.picture);
    image->size({place.size, place.size});
  }
}

// The same pictures at the size in which they are shown.
class Bare {
 public:
  Bare()
      : surface_(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32)),
        renderer_(SDL_CreateSoftwareRenderer(surface_)) {
    for (const std::string& name : pictures) {
      const Texture& texture = *Atlas::standIn(name)->texture;
      SDL_Texture* copy =
          SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC,
                            texture.width, texture.height);
      SDL_UpdateTexture(copy, nullptr, texture.pixels.data(), 4 * texture.width);
      SDL_SetTextureBlendMode(copy, SDL_BLENDMODE_BLEND);
      SDL_SetTextureScaleMode(copy, SDL_ScaleModeLinear);
      copies_[name] = copy;
    }
  }
  void draw() {
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    SDL_RenderClear(renderer_);
    for (const Place& place : all_) {
      const SDL_FRect to{width / 2 + place.x - place.size / 2,
                         height / 2 - place.y - place.size / 2, place.size, place.size};
      SDL_RenderCopyF(renderer_, copies_[place.picture], nullptr, &to);
    }
    SDL_RenderPresent(renderer_);
  }

 private:
  SDL_Surface* surface_;
  SDL_Renderer* renderer_;
  std::unordered_map<std::string, SDL_Texture*> copies_;
  const std::vector<Place> all_ = places();
};

}  // namespace

int main() {
  Display::open(width, height, false);
  buildScreen();
  Bare bare;
  bench::compare(
      "a frame of 500 images", [] { Display::draw(); }, [&] { bare.draw(); });
}
