#include "engine/draw/Font.h"

DESCRIBE(Font, Asset) { FIELDS(replacement); }

Ref<Font> Font::standard() { NOT_BUILT(); }
Ref<Font> Font::load(const std::string&) { NOT_BUILT(); }
bool Font::has(char32_t) const { NOT_BUILT(); }
float Font::advance(char32_t) const { NOT_BUILT(); }
void Font::draw(Canvas&, char32_t, Vec2, float, Color, float) const { NOT_BUILT(); }
float Font::ascent() const { NOT_BUILT(); }
