/*
 * Paints shapes into an array of float colours and turns them into a texture at the end. Points
 * and lengths first go through the current place and the density to become pixels. Box, ellipse,
 * polygon and line each supply a distance to their outline, negative inside, and the shared fill()
 * derives soft edges, border, gradient and relief from it. Text bypasses that and blends glyph
 * pixels directly. Later shapes lie over earlier ones, so the order of calls matters.
 */
#include "engine/draw/ShapePainter.h"

#include "engine/draw/Font.h"

// White takes the colour's own alpha, so the amount shifts the tone and leaves the opacity.
Color lighter(Color color, float amount) { return Color::lerp(color, {1, 1, 1, color.a}, amount); }
Color darker(Color color, float amount) { return Color::lerp(color, {0, 0, 0, color.a}, amount); }

// The gradient runs from a lighter tone at the top to a darker one at the bottom. For the edge, a
// red of 1 first drops to 0.38 and then, a third of the way to dark blue, to about 0.28.
Paint Paint::solid(Color color, float edgeWidth, float relief) {
  // Lines in a deep tone of the colour look softer than black ones.
  const Color edge = Color::lerp(darker(color, 0.62f), {0.1f, 0.09f, 0.2f, 1}, 0.35f);
  return {lighter(color, 0.14f), darker(color, 0.1f), edge, edgeWidth, relief};
}

// The picture starts out clear. The array's size uses width_ and height_, which must therefore
// stay declared before colors_.
ShapePainter::ShapePainter(Vec2 size, float density)
    : width_(num::round(size.x * density)),
      height_(num::round(size.y * density)),
      density_(density),
      colors_(std::size_t{1} * width_ * height_, Color::clear()) {}

// Mirroring comes before scale and origin: with origin 10, scale 2 and mirroring, an x of 3 lands
// at 4.
Vec2 ShapePainter::at(Vec2 point) const {
  return place_.origin + Vec2{place_.mirrored ? -point.x : point.x, point.y} * place_.scale;
}

// Lays a colour over another with alpha kept apart from the channels. Half opaque over half opaque
// gives an alpha of 0.75, and the new colour gets two thirds of the mix. The caller keeps x and y
// within the picture.
void ShapePainter::blend(int x, int y, Color color) {
  Color& below = colors_[std::size_t{1} * y * width_ + x];
  if (color.a >= 1) {
    below = color;
    return;
  }
  const float alpha = color.a + below.a * (1 - color.a);
  if (alpha <= 0) return;
  const float share = color.a / alpha;
  below = {below.r + (color.r - below.r) * share, below.g + (color.g - below.g) * share,
           below.b + (color.b - below.b) * share, alpha};
}

// Bounds and distance are in pixels. The distance should not grow faster than about one per pixel,
// since the loop skips ahead by it.
template <class Distance>
void ShapePainter::fill(Rect bounds, const Paint& paint, const Distance& distance) {
  const float edge = pixels(paint.edgeWidth), relief = pixels(paint.relief);
  // At least one pixel wide, which smooths the outline even without blur.
  const float soft = std::max(pixels(paint.blur), 1.0f);
  const float more = edge + soft + 1;
  const int left = std::max(num::toInt(bounds.x - more), 0);
  const int right = std::min(num::toInt(bounds.right() + more) + 1, width_);
  const int top = std::max(num::toInt(bounds.y - more), 0);
  // The top() of a rectangle is its side with the larger y, which is the lower one here.
  const int bottom = std::min(num::toInt(bounds.top() + more) + 1, height_);
  // Half covered right on the outline. With a softness of 1, cover is full from half a pixel
  // inside and gone half a pixel outside.
  const auto cover = [soft](float d) { return num::clamp(0.5f - d / soft, 0.0f, 1.0f); };
  for (int y = top; y < bottom; ++y) {
    // Runs from 0 to 1 down the shape; the minimum of 1 avoids dividing by zero for a flat one.
    const float height = (static_cast<float>(y) + 0.5f - bounds.y) / std::max(bounds.height, 1.0f);
    const Color level = Color::lerp(paint.top, paint.bottom, height);
    for (int x = left; x < right; ++x) {
      const Vec2 p{static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f};
      const float d = distance(p);
      // Far from the outline the next pixels are like this one.
      int alike = static_cast<int>((std::fabs(d) - std::max(more, relief)) * 0.7f);
      // Outside, the run is skipped. With d = 20 and a margin of 5, 10 further pixels are passed
      // over, and even the last of them is still at least 10 away.
      if (d > 0 && alike > 0) {
        x += alike;
        continue;
      }
      // The border lies outside the outline but starts up to a pixel inside, so that the fill's
      // soft rim blends over it and not over the background.
      if (edge > 0 && d > -1 && cover(d - edge) > 0)
        blend(x, y, paint.edge.withAlpha(paint.edge.a * cover(d - edge)));
      if (cover(d) <= 0) continue;
      Color color = level;
      if (relief > 0 && d > -relief) {
        // The rim is lit by how far its slope faces the light.
        const Vec2 slope{distance({p.x + 1, p.y}) - d, distance({p.x, p.y + 1}) - d};
        // Is 1 at the outline and 0 at the depth of the relief. Squared below, it fades quickly:
        // halfway in, a quarter of the light is left.
        const float rim = 1 + std::min(d, 0.0f) / relief;
        // The slope points outwards. At a top edge it is (0, -1), which gives 0.9 and a lighter
        // rim; at a bottom edge it gives -0.9 and a darker one.
        const float light = (slope.x * -0.45f + slope.y * -0.9f) * rim * rim;
        color = light > 0 ? lighter(color, light * 0.45f) : darker(color, light * -0.3f);
      }
      color.a *= cover(d);
      blend(x, y, color);
      // Inside, beyond border and relief, the colour depends on the row alone, so the run is
      // filled without measuring again.
      for (; alike > 0 && x + 1 < right; --alike) blend(++x, y, color);
    }
  }
}

// How far a pixel is from a box with round corners; below zero inside.
static auto fromBox(Vec2 center, Vec2 half, float round) {
  return [=](Vec2 p) {
    // Measures against the box shrunk by the rounding, which is taken off again at the end. With
    // half sizes of 10 and a rounding of 2, a pixel 12 right of the centre gives 4 - 2 = 2.
    const float x = std::fabs(p.x - center.x) - half.x + round;
    const float y = std::fabs(p.y - center.y) - half.y + round;
    return Vec2{std::max(x, 0.0f), std::max(y, 0.0f)}.length() + std::min(std::max(x, y), 0.0f) -
           round;
  };
}

void ShapePainter::box(Rect box, float radius, const Paint& paint) {
  const Vec2 center = pixel(box.center());
  const Vec2 half{pixels(box.width / 2), pixels(box.height / 2)};
  // The radius is held to half the shorter side, so a larger one gives fully round ends.
  fill({center.x - half.x, center.y - half.y, half.x * 2, half.y * 2}, paint,
       fromBox(center, half, std::min({pixels(radius), half.x, half.y})));
}

void ShapePainter::cut(Rect box, float radius) {
  const Vec2 half{pixels(box.width / 2), pixels(box.height / 2)};
  const auto distance = fromBox(pixel(box.center()), half, pixels(radius));
  // Visits the whole picture, since it is the pixels outside the box that lose their alpha.
  for (int y = 0; y < height_; ++y) {
    for (int x = 0; x < width_; ++x) {
      const float away = distance({float(x) + 0.5f, float(y) + 0.5f});
      colors_[std::size_t{1} * y * width_ + x].a *= num::clamp(0.5f - away, 0.0f, 1.0f);
    }
  }
}

void ShapePainter::ellipse(Vec2 center, Vec2 radii, const Paint& paint) {
  const Vec2 middle = pixel(center), r{pixels(radii.x), pixels(radii.y)};
  // An estimate that is exact for circles: with radius 10 and a pixel 12 away, near is 1.2 and
  // slope 0.12, which gives 2. At the centre the slope is 0, so the shorter radius stands in.
  fill({middle.x - r.x, middle.y - r.y, r.x * 2, r.y * 2}, paint, [=](Vec2 p) {
    const Vec2 away = p - middle;
    const float near = Vec2{away.x / r.x, away.y / r.y}.length();
    const float slope = Vec2{away.x / (r.x * r.x), away.y / (r.y * r.y)}.length();
    return slope > 0 ? near * (near - 1) / slope : -std::min(r.x, r.y);
  });
}

namespace {

Rect around(const std::vector<Vec2>& points, float more) {
  Bounds bounds;
  for (const Vec2 point : points) bounds.add(point);
  return {bounds.min.x - more, bounds.min.y - more, bounds.size().x + 2 * more,
          bounds.size().y + 2 * more};
}

// The square of the distance.
float toSegment(Vec2 p, Vec2 a, Vec2 b) {
  const Vec2 way = b - a, away = p - a;
  const float size = way.x * way.x + way.y * way.y;
  // Held to the segment, so past an end the distance is to that end: from (0, 0) to (10, 0), the
  // point (13, 4) gives 25. Two equal points count as one.
  const float share =
      size > 0 ? num::clamp((away.x * way.x + away.y * way.y) / size, 0.0f, 1.0f) : 0;
  const Vec2 rest = away - way * share;
  return rest.x * rest.x + rest.y * rest.y;
}

}  // namespace

void ShapePainter::polygon(const std::vector<Vec2>& points, const Paint& paint, float rounding) {
  std::vector<Vec2> corners;
  for (const Vec2 point : points) corners.push_back(pixel(point));
  // Moves the outline outwards by this much, which rounds the corners and makes the shape a little
  // larger.
  const float round = pixels(rounding);
  fill(around(corners, round), paint, [&](Vec2 p) {
    float nearest = 1e9f;
    bool inside = false;
    for (std::size_t i = 0, before = corners.size() - 1; i < corners.size(); before = i++) {
      const Vec2 a = corners[i], b = corners[before];
      nearest = std::min(nearest, toSegment(p, a, b));
      // Counts the edges crossed on the way to the right; an odd number means inside. The first
      // test rules out level edges, so the division never meets zero.
      if ((a.y > p.y) != (b.y > p.y) && p.x < (b.x - a.x) * (p.y - a.y) / (b.y - a.y) + a.x)
        inside = !inside;
    }
    return (inside ? -std::sqrt(nearest) : std::sqrt(nearest)) - round;
  });
}

void ShapePainter::line(const std::vector<Vec2>& points, float width, const Paint& paint) {
  std::vector<Vec2> corners;
  for (const Vec2 point : points) corners.push_back(pixel(point));
  const float half = pixels(width) / 2;
  fill(around(corners, half), paint, [&](Vec2 p) {
    float nearest = 1e9f;
    // Open, with round ends and joints. A single point has no segment and draws nothing.
    for (std::size_t i = 1; i < corners.size(); ++i)
      nearest = std::min(nearest, toSegment(p, corners[i - 1], corners[i]));
    return std::sqrt(nearest) - half;
  });
}

void ShapePainter::text(std::string_view utf8, Vec2 center, float height, float width, Color color,
                        float outline) {
  const Ref<Font> font = Font::standard();
  const std::u32string letters = text::characters(utf8);
  float length = 0;
  for (const char32_t letter : letters) length += font->advance(letter);
  if (length <= 0) return;
  // Advances are in units of the letter height. A text 4 long in a width of 40 gets a height of at
  // most 10.
  height = std::min(height, width / length);
  const int size = num::round(pixels(height)), border = num::round(pixels(outline));
  const Vec2 middle = pixel(center);
  // Outlines of the whole text come first, so that none covers the letter before it. A mirrored
  // place moves the centre but leaves the letters readable.
  for (const bool behind : {true, false}) {
    if (behind && border == 0) continue;
    Vec2 pen = middle - Vec2{length / 2, 0.5f - font->ascent()} * static_cast<float>(size);
    for (const char32_t letter : letters) {
      const Font::Glyph glyph = font->glyph(letter, size, behind ? border : 0);
      const int left = num::round(pen.x + glyph.offset.x), top = num::round(pen.y + glyph.offset.y);
      for (int y = 0; glyph.texture && y < num::toInt(glyph.source.height); ++y) {
        for (int x = 0; x < num::toInt(glyph.source.width); ++x) {
          const int at = (num::toInt(glyph.source.y) + y) * glyph.texture->width +
                         num::toInt(glyph.source.x) + x;
          const float alpha = static_cast<float>(glyph.texture->pixels[4 * at + 3]) / 255;
          // Letters may reach past the picture, and blend() does not check.
          if (left + x < 0 || left + x >= width_ || top + y < 0 || top + y >= height_) continue;
          const Color ink = behind ? Color{0.1f, 0.08f, 0.16f, 0.85f} : color;
          blend(left + x, top + y, ink.withAlpha(ink.a * alpha));
        }
      }
      pen.x += font->advance(letter) * static_cast<float>(size);
    }
  }
}

void ShapePainter::fade(float alpha) {
  for (Color& color : colors_) color.a *= alpha;
}

Ref<Texture> ShapePainter::finish(std::string name) const {
  const Ref<Texture> texture = Texture::create(std::move(name), width_, height_);
  std::uint8_t* to = texture->pixels.data();
  for (const Color& color : colors_) {
    // Adding a half rounds to the nearest step: 0.5 becomes 128.
    for (const float part : {color.r, color.g, color.b, color.a})
      *to++ = static_cast<std::uint8_t>(num::clamp(part, 0.0f, 1.0f) * 255 + 0.5f);
  }
  return texture;
}
