// Letters of every script that the game speaks. Sizes are told in letter heights, so that a text
// takes the same room in a window, in a test and on every device.
#pragma once

#include "engine/draw/Canvas.h"

class Font : public Asset {
 public:
  // A letter as a part of a texture that it shares with others: white, with the shape in alpha.
  struct Glyph {
    Ref<Texture> texture;  // none when there is nothing to see
    Rect source;
    Vec2 offset;  // from the baseline's start to the top left corner, y down
  };

  Ref<Font> replacement;  // another font that stands in for this one everywhere

  // The font that everything uses unless told otherwise: Latin, Cyrillic, Chinese and Korean.
  static Ref<Font> standard();
  static Ref<Font> load(const std::string& file);

  Font();
  ~Font() override;

  bool has(char32_t character) const;
  float advance(char32_t character) const;  // in letter heights
  // Draws one letter with its baseline start at a point; size is the letter height in pixels. With
  // an outline, in pixels, it draws the wider shape that belongs behind the letter.
  void draw(Canvas& canvas, char32_t character, Vec2 baseline, float size, Color color,
            float grey = 0, float outline = 0) const;
  // Of the line above its baseline, in letter heights; capitals then stand in the line's middle.
  float ascent() const;
  Glyph glyph(char32_t character, int size, int outline = 0) const;

 private:
  class Faces;
  static Ref<Font> make(std::string name, const std::vector<std::string>& files);
  const Faces& faces() const;

  std::unique_ptr<Faces> faces_;
  DESCRIBED(Font)
};
