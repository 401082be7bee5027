// Draws whole frames into memory and looks at their pixels.
#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/draw/Drawable.h"
#include "engine/draw/Painter.h"
#include "engine/object/Node.h"
#include "tests/engine/store/Logged.h"

namespace {

// A flat picture of its node's size that faces the camera.
struct Patch : Drawable {
  Ref<Texture> texture;
  Color color;
  float grey = 0;
  Rect clip;  // none when empty
  void draw(Canvas& canvas, const Camera& camera) override {
    if (clip.width > 0) canvas.pushClip(clip);
    // The corners run from -0.5 to 0.5 in the node's own space, so the node's scale is the patch's
    // size in the world, and a negative scale swaps the sides and so mirrors the picture.
    const auto corner = [&](float x, float y) { return camera.toCanvas(node().toWorld({x, y})); };
    canvas.quad(
        texture,
        texture
            ? Rect{0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)}
            : Rect{},
        {corner(-0.5f, 0.5f), corner(0.5f, 0.5f), corner(0.5f, -0.5f), corner(-0.5f, -0.5f)}, color,
        grey);
  }
  DESCRIBED(Patch)
};
DESCRIBE(Patch, Drawable) {}

const Color red{1, 0, 0, 1}, green{0, 1, 0, 1}, blue{0, 0, 1, 1};

// A screen of 80 x 40 pixels on which one unit of the world is 10 pixels.
class Frame : public testing::Test {
 protected:
  void SetUp() override {
    Display::open(80, 40, false);
    camera = Node::create("Camera")->add<Camera>();
    // The size is half the height of the view: 4 units fill 40 pixels. With the camera at the
    // origin, x lands at pixel 40 + 10x and y at row 20 - 10y.
    camera->size = 2;
    camera->background = Color::black();
  }
  Patch& patch(Vec3 place, Vec3 size, Color color) {
    Node* node = Node::create("Patch");
    node->localPosition(place);
    node->localScale(size);
    auto* made = node->add<Patch>();
    made->color = color;
    return *made;
  }
  // The colour of a pixel, counted from the top left.
  static std::string at(const Ref<Texture>& picture, int x, int y) {
    // Four bytes a pixel, rows from the top. The alpha byte is left out of the text.
    const std::uint8_t* p = picture->pixels.data() + 4 * (y * picture->width + x);
    return fmt::format("{:02X}{:02X}{:02X}", p[0], p[1], p[2]);
  }
  static Ref<Texture> redAndBlue() {  // side by side
    const Ref<Texture> halves = Texture::create("halves", 20, 10);
    for (std::size_t i = 0; i < halves->pixels.size(); i += 4) {
      // i / 4 is the number of the pixel and % 20 its column: columns 0 to 9 get 255 in the red
      // byte i, columns 10 to 19 in the blue byte i + 2.
      halves->pixels[i / 4 % 20 < 10 ? i : i + 2] = 255;
      halves->pixels[i + 3] = 255;
    }
    return halves;
  }
  Camera* camera = nullptr;
};

// Each x holds one contest. At pixel 10 the nearer red covers green, though green was made later;
// at 30 red wins by its depth of 1; at 50 nothing differs but the order in the tree, so the later
// green wins; at 70 both greens are nearer than red but must stay out.
TEST_F(Frame, DrawsFarToNearThenByDepthThenByTree) {
  patch({-3, 0, 5}, {1, 1, 1}, red);
  patch({-3, 0, 9}, {1, 1, 1}, green);
  patch({-1, 0, 5}, {1, 1, 1}, red).depth = 1;
  patch({-1, 0, 5}, {1, 1, 1}, green);
  patch({1, 0, 5}, {1, 1, 1}, red);
  patch({1, 0, 5}, {1, 1, 1}, green);
  patch({3, 0, 5}, {1, 1, 1}, red);
  patch({3, 0, 4}, {1, 1, 1}, green).node().layer = 3;
  patch({3, 0, 3}, {1, 1, 1}, green).shown = false;
  // Lets through layer 0 but not layer 3, whose bit would be 8.
  camera->layerMask = 1;
  const Ref<Texture> drawn = Display::picture();
  EXPECT_EQ(at(drawn, 10, 20), "FF0000");
  EXPECT_EQ(at(drawn, 30, 20), "FF0000");
  EXPECT_EQ(at(drawn, 50, 20), "00FF00");
  EXPECT_EQ(at(drawn, 70, 20), "FF0000");
  // Row 10 is one unit above the middle, and the patches reach half a unit, so the background
  // shows.
  EXPECT_EQ(at(drawn, 70, 10), "000000");
}

TEST_F(Frame, CamerasDrawOverEachOtherInTheirParts) {
  auto* over = Node::create("Over")->add<Camera>();
  over->depth = -1;
  camera->depth = -2;
  camera->background = blue;
  over->background = red;
  // The lower left quarter: pixels 0 to 39 across and rows 20 to 39 from the top. So red is looked
  // for at row 30, and blue above it and beside it.
  over->viewport = {0, 0, 0.5f, 0.5f};
  auto* clear = Node::create("Clear")->add<Camera>();
  // This camera has nothing to show and clears nothing, so what the others painted must survive
  // it.
  clear->clear = Camera::Clear::Nothing;
  const Ref<Texture> drawn = Display::picture();
  EXPECT_EQ(at(drawn, 10, 30), "FF0000");
  EXPECT_EQ(at(drawn, 10, 10), "0000FF");
  EXPECT_EQ(at(drawn, 50, 30), "0000FF");
}

TEST_F(Frame, MirrorsClipsAndTakesColourOut) {
  const Ref<Texture> halves = redAndBlue();
  patch({-3, 0, 5}, {2, 1, 1}, Color::white()).texture = halves;
  patch({-1, 0, 5}, {-2, 1, 1}, Color::white()).texture = halves;
  Patch& grey = patch({1, 0, 5}, {2, 1, 1}, Color::white());
  grey.texture = halves;
  grey.grey = 1;
  // The patch covers pixels 60 to 80 and rows 10 to 30, and the clip cuts it at 70: 65 is painted,
  // 75 is not. The clip's height reaches past the screen, which must do no harm.
  patch({3, 0, 5}, {2, 2, 1}, green).clip = {60, 10, 10, 100};
  const Ref<Texture> drawn = Display::picture();
  EXPECT_EQ(at(drawn, 3, 20), "FF0000");
  EXPECT_EQ(at(drawn, 17, 20), "0000FF");
  EXPECT_EQ(at(drawn, 23, 20), "0000FF");
  EXPECT_EQ(at(drawn, 37, 20), "FF0000");
  // Red weighs 0.299 in the usual grey, and 0.299 * 255 is 76, which is 4C.
  EXPECT_EQ(at(drawn, 43, 20), "4C4C4C");
  EXPECT_EQ(at(drawn, 65, 15), "00FF00");
  EXPECT_EQ(at(drawn, 75, 15), "000000");
}

TEST_F(Frame, LargePicturesReachBeyondTheScreen) {
  Patch& large = patch({}, {60, 45, 1}, Color::white());
  large.texture = redAndBlue();
  for (const float end : {3.0f, 3.02f, 3.04f, 3.06f, 3.08f}) {  // of its blue half
    // Puts the right edge at the end: 3 is pixel 70 and 3.08 is 70.8, so 68 stays inside and 72
    // outside while the edge creeps on by a fifth of a pixel. The blue half begins 30 units
    // further left, far off the screen.
    large.node().localPosition({end - 30, end, 5});
    const Ref<Texture> drawn = Display::picture();
    EXPECT_EQ(at(drawn, 0, 0), "0000FF") << end;
    EXPECT_EQ(at(drawn, 68, 39), "0000FF") << end;
    EXPECT_EQ(at(drawn, 72, 20), "000000") << end;
  }
}

// Only what changes is painted again, and nobody can tell.
TEST_F(Frame, LaterFramesLookLikeFirstOnes) {
  const Ref<Texture> halves = redAndBlue();
  Patch& still = patch({0.3f, 0, 9}, {5, 3, 1}, Color::white());
  still.texture = halves;
  Patch& moving = patch({-3, 0, 5}, {1.7f, 0.9f, 1}, {1, 1, 1, 0.5f});
  moving.texture = halves;
  Patch& turning = patch({2, 0.5f, 4}, {2, 1, 1}, green);
  turning.clip = {50, 5, 25, 30};
  for (int i = 0; i < 12; ++i) {
    moving.node().localPosition({-3 + 0.37f * static_cast<float>(i), 0.1f, 5});
    if (i % 3 == 0) turning.node().localAngles({0, 0, 20.0f * static_cast<float>(i)});
    if (i == 5) still.grey = 0.5f;
    // Byte 1 is the green of the first pixel, which turns from red to yellow. changed() names the
    // 1 by 1 part that was written.
    if (i == 7) halves->pixels[1] = 255;
    if (i == 7) halves->changed({0, 0, 1, 1});
    if (i == 9) moving.shown = false;
    // Copied before open() makes the display start afresh. From the second round on, this picture
    // follows the one drawn at the end of the round before, while the one it is compared with is
    // the first after open().
    const std::vector<std::uint8_t> later = Display::picture()->pixels;
    Display::open(80, 40, false);
    EXPECT_EQ(later, Display::picture()->pixels) << i;
  }
}

TEST_F(Frame, TrianglesMixTheColoursOfTheirCorners) {
  constexpr int size = 9;  // pixels are painted by pairs, and one is left
  std::vector<std::uint8_t> pixels(4 * size * size);
  Painter painter(pixels.data(), size, size);
  // The legs are twice the picture's side, so the slanted edge just touches the far corner. The
  // last pixel's centre has 8.5 + 8.5 = 17, less than 18, and so each pixel is covered.
  const Vertex corner{{0, 0}, {}, Color::black()}, right{{2 * size, 0}, {}, red},
      below{{0, 2 * size}, {}, green};
  painter.triangle(nullptr, {corner, right, below}, Painter::Mix::Over);
  const auto share = [](int place) {
    // Colours are taken at the middle of a pixel: place 0 gives 255 * 0.5 / 18, about 7, and place
    // 8 gives about 120.
    return 255 * (static_cast<float>(place) + 0.5f) / (2 * size);
  };
  for (int i = 0; i < size * size; ++i) {
    EXPECT_NEAR(pixels[4 * i], share(i % size), 1) << i;
    EXPECT_NEAR(pixels[4 * i + 1], share(i / size), 1) << i;
  }
}

TEST_F(Frame, PicturesSurviveAsPngAndBrokenOnesAreNamed) {
  const Ref<Texture> drawn = Display::picture();
  drawn->pixels[5] = 77;
  const std::string bytes = drawn->png();
  const Ref<Texture> again = Texture::decode("again", bytes);
  // Stops here on failure, since the next line reads through the reference.
  ASSERT_TRUE(again);
  EXPECT_EQ(again->pixels, drawn->pixels);

  const Logged log;
  // A PNG opens with 8 bytes of signature and 25 of header, so 60 bytes look like a picture at
  // first and break off later.
  EXPECT_FALSE(Texture::decode("cut.png", std::string_view(bytes).substr(0, 60)));
  EXPECT_FALSE(Texture::decode("none.png", ""));
  EXPECT_GT(log.count("cut.png"), 0);
  EXPECT_GT(log.count("none.png"), 0);
}

}  // namespace
