// Letters of every script that the game speaks. Sizes are told in letter heights, so that a text
// takes the same room in a window, in a test and on every device.
#pragma once

#include "engine/draw/Canvas.h"

class Font : public Asset {
 public:
  Ref<Font> replacement;  // another font that stands in for this one everywhere

  // The font that everything uses unless told otherwise: Latin, Cyrillic, Chinese and Korean.
  static Ref<Font> standard();
  static Ref<Font> load(const std::string& file);

  bool has(char32_t character) const;
  float advance(char32_t character) const;  // in letter heights
  // Draws one letter with its baseline start at a point; size is the letter height in pixels.
  void draw(Canvas& canvas, char32_t character, Vec2 baseline, float size, Color color,
            float grey = 0) const;
  float ascent() const;  // of the line above its baseline, in letter heights

  DESCRIBED(Font)
};
