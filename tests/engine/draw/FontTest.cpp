/*
 * Measures letters by the pixels a font hands out. A helper scans the glyph's part of its texture
 * and returns the box of its visible pixels, moved by the glyph's offset, and the tests compare
 * such boxes between letters and between outline widths. The second half uses a font whose file
 * can't be found: it must leave a picture untouched, log once and still give widths.
 */
#include "engine/draw/Font.h"

#include <gtest/gtest.h>

#include "engine/draw/PictureTarget.h"
#include "tests/engine/store/Logged.h"

namespace {

// Where the visible part of a letter lies about its baseline's start.
Rect shape(const Font::Glyph& glyph) {
  Bounds bounds;
  for (int y = 0; y < num::toInt(glyph.source.height); ++y) {
    for (int x = 0; x < num::toInt(glyph.source.width); ++x) {
      const int place =
          (num::toInt(glyph.source.y) + y) * glyph.texture->width + num::toInt(glyph.source.x) + x;
      // The fourth byte is alpha. Less than 100 of 255 counts as empty, so a letter's soft rim
      // doesn't widen the box.
      if (glyph.texture->pixels[4 * place + 3] < 100) continue;
      const Vec2 corner = glyph.offset + Vec2{static_cast<float>(x), static_cast<float>(y)};
      bounds.add(corner);
      // A pixel covers a whole unit, so its far corner counts too: a single pixel gives a box of 1
      // by 1, not 0 by 0.
      bounds.add(corner + Vec2{1, 1});
    }
  }
  return {bounds.min.x, bounds.min.y, bounds.size().x, bounds.size().y};
}

TEST(FontTest, SpeaksEveryScriptAndStandsOnItsBaseline) {
  const Ref<Font> font = Font::standard();
  for (const char32_t letter : text::characters("AåЖя王战한국★")) EXPECT_TRUE(font->has(letter));
  EXPECT_NEAR(font->advance(U'王'), 1, 0.05);
  EXPECT_EQ(font->advance(U'\n'), 0);

  for (const char32_t letter : text::characters("HjÅ王")) {
    const Rect plain = shape(font->glyph(letter, 40)), wide = shape(font->glyph(letter, 40, 2));
    // An outline of 2 adds 2 pixels on each side, so the box starts 2 earlier and grows by 4.
    EXPECT_EQ(wide, (Rect{plain.x - 2, plain.y - 2, plain.width + 4, plain.height + 4}));
  }
  // Rows count downwards, so top() is the lowest edge seen: H ends on the baseline at 0, and the
  // tail of j hangs more than 5 pixels beneath it.
  EXPECT_EQ(shape(font->glyph(U'H', 40)).top(), 0);
  EXPECT_GT(shape(font->glyph(U'j', 40)).top(), 5);
}

TEST(FontTest, AMissingFileIsToldOnceAndDrawsNothing) {
  const Logged log;
  const Ref<Font> font = Font::load("assets/none.ttf");
  const Ref<PictureTarget> target = PictureTarget::create("text", 20, 20);
  const std::vector<std::uint8_t> before = target->picture->pixels;
  target->draw([&](Canvas& canvas) { font->draw(canvas, U'A', {2, 18}, 16, Color::white()); });
  EXPECT_EQ(target->picture->pixels, before);
  EXPECT_GT(font->advance(U'A'), 0);
  EXPECT_EQ(log.lines.size(), 1u);

  font->replacement = Font::standard();
  EXPECT_EQ(font->advance(U'W'), Font::standard()->advance(U'W'));
}

}  // namespace
