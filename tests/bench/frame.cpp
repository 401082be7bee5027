// What a frame costs where no graphics card draws: of the game, as its players see it, and of 500
// images of ten pictures, found, sorted, placed and drawn by the engine, beside a bare loop that
// copies the same pictures to the same places.
#include <SDL.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "net/session/SnsGameManager.h"
#include "tests/api/RunningGame.h"
#include "tests/battle/Battlefield.h"
#include "tests/bench/compare.h"

namespace {

constexpr int width = 1136, height = 640, count = 500;
const std::vector<std::string> pictures{"IconGold", "IconFood", "IconIron", "IconClock",
                                        "BtnGreen", "BtnRed",   "IconBox",  "IconArmor",
                                        "dialogBg", "vip"};

struct Place {
  std::string picture;
  float x, y, size;  // from the middle of the screen, y up
};
// A grid of 25 columns and 20 rows around the middle, x from -528 to 528 and y from -285 to 285.
// Image 26 has picture 6, column 1 and row 1, so it lies at -484, -255. Rows are 30 apart but
// images 40 high, so neighbouring rows overlap and blending has work to do.
std::vector<Place> places() {
  std::vector<Place> all;
  for (int i = 0; i < count; ++i) {
    all.push_back({pictures[i % pictures.size()], static_cast<float>(i % 25) * 44 - 528,
                   static_cast<float>(i / 25) * 30 - 285, 40});
  }
  return all;
}

// Puts the places into the engine's own tree of nodes, one node with an image for each, so that a
// frame includes all the work the engine does to find and sort them.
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
    // Each picture is copied once, before any timing, so that draw() measures nothing but the
    // drawing.
    for (const std::string& name : pictures) {
      const Texture& texture = *Atlas::standIn(name)->texture;
      SDL_Texture* copy =
          SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC,
                            texture.width, texture.height);
      // The last argument is the length of a row in bytes, four for each pixel.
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
      // Turns a place measured from the middle with y up into a corner measured from the top left
      // with y down. The first place, -528, -285 with size 40, gives 568 - 528 - 20 = 20 and 320 +
      // 285 - 20 = 585.
      const SDL_FRect to{width / 2 + place.x - place.size / 2,
                         height / 2 - place.y - place.size / 2, place.size, place.size};
      SDL_RenderCopyF(renderer_, copies_[place.picture], nullptr, &to);
    }
    SDL_RenderPresent(renderer_);
  }

 private:
  // Must stay declared before the renderer, which is made from it: members are initialised in the
  // order of their declaration.
  SDL_Surface* surface_;
  SDL_Renderer* renderer_;
  std::unordered_map<std::string, SDL_Texture*> copies_;
  const std::vector<Place> all_ = places();
};

void compareImages() {
  Statics::reset();
  Display::open(width, height, false);
  buildScreen();
  Bare bare;
  Camera& camera = *Camera::all().front();
  const auto draw = [&] {  // what stands still would not be drawn again
    // Swaps the shift between 0 and 0.01 from one frame to the next, too little to see but enough
    // to count as a change.
    camera.shift = {0.01f - camera.shift.x, 0};
    Display::draw();
  };
  bench::compare("a frame of 500 images", draw, [&] { bare.draw(); });
}

// While the view moves, all of the picture is new in each frame.
void measure(const char* what, bool viewMoves = false) {
  // At a thirtieth of a second each, 90 frames are three seconds of play.
  constexpr int frames = 90;
  const double time = bench::milliseconds([&] {
    for (int i = 0; i < frames; ++i) {
      // Runs from 0 to 0.9 in ten frames and jumps back, so two frames in a row never have the
      // same shift.
      if (viewMoves) Camera::main()->shift = {0.1f * static_cast<float>(i % 10), 0};
      FrameLoop::frame(1.0 / 30);
    }
  });
  std::printf("%-32s %4.1f ms a frame\n", what, time / frames);
}

void playAtHome() {
  const RunningBackend server;
  const std::string folder = "/tmp/bench-frame";
  const RunningGame game(server, folder);
  game.name("Julia");
  for (const Vec2 size : {Vec2{1280, 720}, Vec2{1920, 1080}}) {
    Display::open(num::toInt(size.x), num::toInt(size.y), false);
    std::printf("%.0f x %.0f\n", size.x, size.y);
    // Lets the game run for a second after each change, so that the first frames at a new size or
    // with a new window stay out of the measurement.
    Driver::wait(1);
    measure("the home base");
    measure("the home base, the view moves", true);
    Driver::click("Shop");
    Driver::wait(1);
    measure("the shop");
    // The shop has to be closed again, or it would cover the home base when the next size is
    // measured.
    Driver::click("X");
    Driver::wait(1);
  }
  Files::removeFolder(folder);
}

struct OpenField : Attack {
  void TestBody() override {}
};

void fight() {
  // The parts share one process, so what the game at home has left behind must go before the
  // battle is set up.
  Statics::reset();
  OpenField::SetUpTestSuite();
  {
    // Lives in a block of its own, so that the field is gone before the suite is torn down.
    OpenField field;
    SnsGameManager::instance()->enabled(false);  // nobody answers its uploads
    const std::vector<Attack::Wave> waves = {{AID_Titan, 50, {60, 127}},
                                             {AID_Archer, 60, {80, 127}}};
    BattleSceneManager& battle = field.begin("town10", waves);
    // begin() gets the waves as the army at hand; only this sends them into the field, 50 and 60
    // units.
    for (const Attack::Wave& wave : waves) Attack::send(battle, wave);
    Display::resize(1280, 720);
    std::printf("1280 x 720, %d units\n", battle.aliveArmyCount());
    // Both measurements run in the same battle, so the second sees it three seconds further on,
    // perhaps with fewer units.
    measure("a battle");
    measure("a battle, the view moves", true);
  }
  OpenField::TearDownTestSuite();
}

}  // namespace

int main() {
  compareImages();
  playAtHome();
  fight();
}
