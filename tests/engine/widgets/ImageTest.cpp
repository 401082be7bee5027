// What images put on the screen, checked by its pixels.
#include "engine/widgets/Image.h"

#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiRoot.h"

// A screen of 100 by 100 UI units, black, and a picture of 30 by 30: a red frame of 10 around a
// middle that is green on the left and blue on the right.
class ImageTest : public testing::Test {
 protected:
  // One UI unit is one pixel here, because the active height equals the display's 100 rows; at()
  // relies on that when it turns places into pixels.
  void SetUp() override {
    Display::resize(100, 100);
    root = Node::create("UI");
    root->add<UiRoot>()->activeHeight = 100;
    auto* eye = Node::create("Camera", root);
    eye->localPosition({0, 0, -50});
    eye->add<Camera>()->background = Color::black();

    const Ref<Texture> texture = Texture::create("frame", 30, 30);
    for (int y = 0; y < 30; ++y) {
      for (int x = 0; x < 30; ++x) {
        // The pattern is the same upside down but not when mirrored, so green and blue tell left
        // from right.
        const bool middle = x >= 10 && x < 20 && y >= 10 && y < 20;
        const std::uint8_t color[] = {std::uint8_t(middle ? 0 : 255),
                                      std::uint8_t(middle && x < 15 ? 255 : 0),
                                      std::uint8_t(middle && x >= 15 ? 255 : 0), 255};
        std::copy_n(color, 4, texture->pixels.data() + 4 * (30 * y + x));
      }
    }
    texture->changed();
    atlas = Atlas::named("test");
    atlas->add("frame", texture, 10);
    image = Node::create("image", root)->add<Image>();
    image->atlas = atlas;
    image->picture("frame");
    // Three times the picture's own size: a border of 10 becomes 30 wide when stretched, but stays
    // 10 when sliced.
    image->size({90, 90});
  }

  // The colours at places in UI units, one letter each: r, g, b, w for white, . for black, ? for
  // others.
  std::string at(const std::vector<Vec2>& places) {
    // Draws a frame first, so whatever a test has just changed is already in the picture that is
    // read.
    FrameLoop::frame(0.03);
    const Ref<Texture> picture = Display::picture();
    std::string letters;
    for (const Vec2 place : places) {
      // UI units start in the middle with y upwards, pixel rows at the top: {-42, 0} is column 8,
      // row 50.
      const int x = num::toInt(place.x + 50), y = num::toInt(50 - place.y);
      const std::uint8_t* p = picture->pixels.data() + 4 * (100 * y + x);
      static const std::map<std::array<bool, 3>, char> names{{{true, false, false}, 'r'},
                                                             {{false, true, false}, 'g'},
                                                             {{false, false, true}, 'b'},
                                                             {{true, true, true}, 'w'},
                                                             {{false, false, false}, '.'}};
      const auto name = names.find({p[0] > 200, p[1] > 200, p[2] > 200});
      // A part between 50 and 200 makes the letter '?', so half faded red doesn't pass for red or
      // black.
      const bool clear = std::all_of(p, p + 3, [](int part) { return part > 200 || part < 50; });
      letters += clear && name != names.end() ? name->second : '?';
    }
    return letters;
  }

  Ref<Node> root;
  Ref<Atlas> atlas;
  Image* image = nullptr;
};

TEST_F(ImageTest, FillsItsSizeByItsMode) {
  // The image reaches from -45 to 45, so the outermost places miss it. At -25 a stretched border
  // is still red, while a sliced one has ended at -35 and shows green.
  const std::vector<Vec2> row{{-49, 0}, {-42, 0}, {-25, 0}, {-7, 0},
                              {7, 0},   {25, 0},  {42, 0},  {49, 0}};
  const auto look = [&](Image::Mode mode, float fill) {
    image->mode = mode;
    image->fill(fill);
    return at(row);
  };
  EXPECT_EQ(look(Image::Mode::Plain, 1), ".rrgbrr.");
  EXPECT_EQ(look(Image::Mode::Sliced, 1), ".rggbbr.");
  EXPECT_EQ(look(Image::Mode::Filled, 0.5f), ".rgg....");
  // A fill that is not a number draws nothing, and one above 1 counts as full.
  EXPECT_EQ(look(Image::Mode::Filled, std::nanf("")), "........");
  EXPECT_EQ(look(Image::Mode::Filled, 7), ".rggbbr.");
  // A negative width mirrors the picture, so blue comes before green. The scale stays mirrored for
  // the upward fill below, which is why green is at the lower right there.
  image->node().localScale({-90, 90, 1});
  EXPECT_EQ(look(Image::Mode::Plain, 1), ".rrbgrr.");
  image->picture("");
  EXPECT_EQ(at(row), "........");

  image->picture("frame");
  const std::vector<Vec2> corners{{30, 30}, {30, -30}, {-30, -30}, {-30, 30}};
  image->mode = Image::Mode::FilledUpwards;
  image->fill(0.5f);
  EXPECT_EQ(at(corners), ".gb.");
  image->node().localScale({90, 90, 1});
  image->mode = Image::Mode::FilledRound;
  // The fill turns clockwise from the top. The corners lie at 1/8, 3/8, 5/8 and 7/8 of the turn,
  // so 0.8 reaches three of them.
  for (const auto& [fill, expected] : {std::pair(0.25f, "r..."), {0.5f, "rr.."}, {0.8f, "rrr."}}) {
    image->fill(fill);
    EXPECT_EQ(at(corners), expected);
  }
}

TEST_F(ImageTest, IsFadedAndCutOffByItsPanels) {
  const std::vector<Vec2> row{{-40, 0}, {-25, 0}, {0, 40}, {25, 0}, {40, 0}};
  auto* panel = root->add<ClipPanel>();
  // Shows x from -30 to 30, which cuts off both places at 40; the next centre moves that to 0 to
  // 60.
  panel->clipSize = {60, 100};
  EXPECT_EQ(at(row), ".rrr.");
  panel->clipCenter = {30, 0};
  EXPECT_EQ(at(row), "..rrr");
  // The edge now fades in from x = 0 to 10: 5 is half visible and 15 fully. At a height of 40 the
  // image is red all along, so only the fade can change the letters.
  panel->softness = {10, 0};
  EXPECT_EQ(at({{-5, 40}, {5, 40}, {15, 40}, {40, 40}}), ".?rr");
  panel->softness = {};
  panel->alpha = 0.5f;
  EXPECT_EQ(at(row), "..???");
  // Switching the panel off hides its image; it doesn't merely lift the clipping.
  panel->enabled(false);
  EXPECT_EQ(at(row), ".....");
}

TEST_F(ImageTest, TakesItsNaturalSizeOnRequest) {
  image->node().localScale({-90, 90, 1});
  image->picture("frame");
  EXPECT_EQ(image->size(), (Vec2{90, 90}));
  // The size reads as positive although the scale is mirrored, and the natural size of 30 keeps
  // the mirroring sign.
  image->naturalSize();
  EXPECT_EQ(image->node().localScale(), Vec3(-30, 30, 1));
}

TEST_F(ImageTest, PlaysPicturesInTurn) {
  auto* animation = image->add<FrameAnimation>();
  animation->pictures = {"a", "b", "c"};
  // A picture lasts 0.1 seconds, two of these frames. The first frame already uses up half of "a",
  // so it is seen once before "b" begins.
  animation->framesPerSecond = 10;
  std::string seen;
  for (int i = 0; i < 8; ++i) {
    FrameLoop::frame(0.05);
    seen += image->picture();
  }
  EXPECT_EQ(seen, "abbccaab");
}
