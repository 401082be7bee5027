/*
 * Turns triangles into calls of SDL or of the Painter in memory, whichever the canvas was made
 * with. quad() builds two triangles and hands them to triangles(), which drops what cannot be
 * seen, checks the indices and picks a reduced copy of the texture before render() or paint()
 * draws the batch. Both draw a second, adding pass for light. The stack of clips sets visible_,
 * which the test for unseen triangles relies on, so each change of the stack must be followed by
 * applyClip().
 */
#include "engine/draw/Canvas.h"

#include <SDL.h>

#include "engine/draw/Painter.h"
#include "engine/draw/TextureCopies.h"

// Triangles with one picture and one look.
struct Canvas::Batch {
  const Texture* texture;
  int halvings;
  std::span<const Vertex> vertices;
  std::span<const int> indices;
  float grey, light;
};

namespace {

SDL_Color stored(Color color) {
  const auto part = [](float value) {
    // Adding 0.5 rounds to the nearest step, as the cast alone would cut off: 0.5 gives 127.5 +
    // 0.5, thus 128.
    return static_cast<Uint8>(num::clamp(value, 0.0f, 1.0f) * 255 + 0.5f);
  };
  return {part(color.r), part(color.g), part(color.b), part(color.a)};
}

float area(Vec2 a, Vec2 b, Vec2 c) {
  // Twice the area of the triangle, whichever way round its corners go. The factor does no harm,
  // because these areas are only compared with each other.
  return std::fabs((b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y));
}

// How often a texture is to be halved so that about one of its pixels meets one on the screen.
int halvingsFor(const Texture& texture, const Vertex& a, const Vertex& b, const Vertex& c) {
  const float source = area(a.texture, b.texture, c.texture) * static_cast<float>(texture.width) *
                       static_cast<float>(texture.height);
  // At least 1, since a triangle without area would stay at 0 however often it is multiplied by 4
  // below.
  float shown = std::max(area(a.point, b.point, c.point), 1.0f);
  int halvings = 0;
  // Each halving leaves a quarter of the pixels, hence the factor 4. A texture of 1024 by 1024
  // shown at 256 by 256 has 16 pixels for one on the screen: 16 > 3 and 16 > 12 hold, 16 > 48 does
  // not, so it is halved twice. The second condition keeps the shorter side at one pixel or more.
  for (; source > shown * 3 && std::min(texture.width, texture.height) >> (halvings + 1) > 0;
       shown *= 4) {
    ++halvings;
  }
  return halvings;
}

SDL_Rect whole(Rect rect) {
  // The edges are rounded, not the size, so that neighbours still meet: from 10.4 to 20.8 becomes
  // 10 to 21, and a rectangle that begins at 20.8 begins at 21 too. As y grows downwards here,
  // top() is the lower edge.
  const int left = num::toInt(std::floor(rect.x + 0.5f)),
            top = num::toInt(std::floor(rect.y + 0.5f));
  return {left, top, num::toInt(std::floor(rect.right() + 0.5f)) - left,
          num::toInt(std::floor(rect.top() + 0.5f)) - top};
}

// The corners of two triangles that make an upright rectangle: top left, top right, bottom left,
// bottom right. In memory these are put on whole pixels, or there would be gaps between neighbours.
std::optional<std::array<Vertex, 4>> uprightCorners(std::span<const Vertex> vertices,
                                                    std::span<const int> pair) {
  constexpr float nearly = 0.01f;  // pixels
  Vec2 low = vertices[pair[0]].point, high = low;
  for (const int index : pair) {
    const Vec2 at = vertices[index].point;
    low = {std::min(low.x, at.x), std::min(low.y, at.y)};
    high = {std::max(high.x, at.x), std::max(high.y, at.y)};
  }
  std::array<int, 4> corners{-1, -1, -1, -1};
  for (const int index : pair) {
    const Vec2 at = vertices[index].point;
    const bool right = high.x - at.x < nearly, bottom = high.y - at.y < nearly;
    if (!(right || at.x - low.x < nearly) || !(bottom || at.y - low.y < nearly)) return {};
    // The slot is 1 for right plus 2 for bottom. The indices 0, 1, 2, 0, 2, 3 of an unturned
    // quad() fill the slots 0, 1, 3, 0, 3, 2.
    int& corner = corners[(right ? 1 : 0) + (bottom ? 2 : 0)];
    // Two different points at one corner may differ in colour or texture, so such a pair is left
    // to be drawn as triangles.
    if (corner >= 0 && corner != index) return {};
    corner = index;
  }
  // An empty slot means that a corner is missing, as with two equal triangles or a rectangle
  // thinner than the tolerance.
  if (std::ranges::find(corners, -1) != corners.end()) return {};
  low = {std::floor(low.x + 0.5f), std::floor(low.y + 0.5f)};
  high = {std::floor(high.x + 0.5f), std::floor(high.y + 0.5f)};
  std::array<Vertex, 4> found;
  for (int i = 0; i < 4; ++i) {
    found[i] = vertices[corners[i]];
    found[i].point = {i % 2 == 0 ? low.x : high.x, i < 2 ? low.y : high.y};
  }
  return found;
}

// Whether it is a rectangle on the texture too, and of one colour.
bool plain(const std::array<Vertex, 4>& corners) {
  const auto& [topLeft, topRight, bottomLeft, bottomRight] = corners;
  return topLeft.texture.x == bottomLeft.texture.x && topRight.texture.x == bottomRight.texture.x &&
         topLeft.texture.y == topRight.texture.y && bottomLeft.texture.y == bottomRight.texture.y &&
         topLeft.color == topRight.color && topLeft.color == bottomLeft.color &&
         topLeft.color == bottomRight.color;
}

void paintUpright(Painter& painter, const PaintedRef& paint, const std::array<Vertex, 4>& corners,
                  Painter::Mix mix) {
  const auto& [topLeft, topRight, bottomLeft, bottomRight] = corners;
  if (!plain(corners)) {
    // The two triangles share the diagonal from top left to bottom right and so cover the
    // rectangle once.
    painter.triangle(paint, {topLeft, topRight, bottomRight}, mix);
    painter.triangle(paint, {topLeft, bottomRight, bottomLeft}, mix);
    return;
  }
  // The size of the reduced copy, not of the original texture: the shares from 0 to 1 must become
  // pixels of what is really read.
  const float width = paint ? static_cast<float>(paint->width) : 0;
  const float height = paint ? static_cast<float>(paint->height) : 0;
  const Vec2 from = topLeft.texture, to = bottomRight.texture;
  // In a mirrored picture the texture runs backwards, and the source then has a negative width or
  // height.
  painter.rectangle(
      paint, {from.x * width, from.y * height, (to.x - from.x) * width, (to.y - from.y) * height},
      {pixelAt(topLeft.point.x), pixelAt(topLeft.point.y), pixelAt(bottomRight.point.x),
       pixelAt(bottomRight.point.y)},
      topLeft.color, mix);
}

}  // namespace

Color greyed(Color color, float amount) {
  if (amount <= 0) return color;
  // The weights add up to 1, so white and greys keep their brightness. Pure red turns into a grey
  // of 0.3.
  const float light = color.r * 0.3f + color.g * 0.59f + color.b * 0.11f;
  return Color::lerp(color, {light, light, light, color.a}, amount);
}

// applyClip() gives visible_ its first value; without it outside() would compare with an empty
// rectangle.
Canvas::Canvas(SDL_Renderer* renderer) : renderer_(renderer) { applyClip(); }
Canvas::Canvas(Painter& painter) : painter_(&painter) { applyClip(); }
// Defined here because the header only declares SDL_Vertex, and the vector needs the full type to
// be destroyed.
Canvas::~Canvas() = default;

int Canvas::width() const {
  if (painter_) return painter_->width();
  int width = 0;
  SDL_GetRendererOutputSize(renderer_, &width, nullptr);
  return width;
}

int Canvas::height() const {
  if (painter_) return painter_->height();
  int height = 0;
  SDL_GetRendererOutputSize(renderer_, nullptr, &height);
  return height;
}

void Canvas::clear(Color color) {
  if (painter_) return painter_->fill(color);
  const SDL_Color c = stored(color);
  // Without blending the colour replaces what was there, its alpha included.
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_NONE);
  SDL_SetRenderDrawColor(renderer_, c.r, c.g, c.b, c.a);
  SDL_RenderFillRect(renderer_, nullptr);  // within the clip
}

void Canvas::triangles(const Texture* texture, std::span<const Vertex> vertices,
                       std::span<const int> indices, float grey, float light) {
  if (indices.size() < 3 || outside(vertices)) return;
  const auto known = [&](int i) { return i >= 0 && i < static_cast<int>(vertices.size()); };
  // Checked before anything reads a point through an index, here or in SDL.
  if (!std::ranges::all_of(indices, known))
    throw std::out_of_range("a triangle has a corner that is not among the points given");
  if (texture && (texture->width == 0 || texture->height == 0)) return;
  // The first triangle decides for the whole batch, so triangles drawn at very different scales
  // belong in separate calls.
  const int halvings = texture ? halvingsFor(*texture, vertices[indices[0]], vertices[indices[1]],
                                             vertices[indices[2]])
                               : 0;
  const Batch batch{texture, halvings, vertices, indices, grey, light};
  painter_ ? paint(batch) : render(batch);
}

void Canvas::render(const Batch& batch) {
  SDL_Texture* copy = nullptr;
  if (batch.texture) {
    copy = TextureCopies::get(renderer_, *batch.texture, batch.halvings, batch.grey);
    if (!copy) return;
  }
  converted_.clear();
  for (const Vertex& v : batch.vertices) {
    converted_.push_back(
        {{v.point.x, v.point.y}, stored(greyed(v.color, batch.grey)), {v.texture.x, v.texture.y}});
  }
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
  const auto draw = [&] {
    SDL_RenderGeometry(renderer_, copy, converted_.data(), static_cast<int>(converted_.size()),
                       batch.indices.data(), static_cast<int>(batch.indices.size()));
  };
  draw();
  if (batch.light <= 0) return;
  for (SDL_Vertex& v : converted_) {
    // The second pass adds the same picture again, weighted by light: an opaque value of 100 with
    // light 0.5 gets 50 more and ends at 150.
    v.color.a = static_cast<Uint8>(static_cast<float>(v.color.a) * std::min(batch.light, 1.0f));
  }
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_ADD);
  // SDL takes the blend mode from the texture if there is one, else from the renderer, so both are
  // set.
  if (copy) SDL_SetTextureBlendMode(copy, SDL_BLENDMODE_ADD);
  draw();
  // The first pass sets no mode on the texture, so the next drawing with this copy relies on
  // finding the usual one.
  if (copy) SDL_SetTextureBlendMode(copy, SDL_BLENDMODE_BLEND);
}

void Canvas::paint(const Batch& batch) {
  const PaintedRef copy =
      batch.texture ? TextureCopies::paint(*batch.texture, batch.halvings, batch.grey) : nullptr;
  const auto draw = [&](Painter::Mix mix, float alpha) {
    const auto looks = [&](Vertex v) {
      v.color = greyed(v.color, batch.grey);
      v.color.a *= alpha;
      return v;
    };
    for (std::size_t i = 0; i + 3 <= batch.indices.size(); i += 3) {
      if (i + 6 <= batch.indices.size()) {
        // Six indices that form an upright rectangle are drawn in one go; the extra step of 3 then
        // skips the second triangle. Anything else is drawn one triangle at a time.
        if (auto corners = uprightCorners(batch.vertices, batch.indices.subspan(i, 6))) {
          for (Vertex& corner : *corners) corner = looks(corner);
          paintUpright(*painter_, copy, *corners, mix);
          i += 3;
          continue;
        }
      }
      const auto corner = [&](std::size_t n) {
        return looks(batch.vertices[batch.indices[i + n]]);
      };
      painter_->triangle(copy, {corner(0), corner(1), corner(2)}, mix);
    }
  };
  draw(Painter::Mix::Over, 1);
  if (batch.light > 0) draw(Painter::Mix::Add, std::min(batch.light, 1.0f));
}

void Canvas::quad(const Texture* texture, Rect source, const std::array<Vec2, 4>& corners,
                  Color color, float grey, float light) {
  if (color.a <= 0) return;
  // At least 1, to avoid dividing by zero; triangles() then refuses the empty texture. With a
  // width of 128, a source from 32 to 96 becomes 0.25 to 0.75.
  const float width = texture ? static_cast<float>(std::max(texture->width, 1)) : 1;
  const float height = texture ? static_cast<float>(std::max(texture->height, 1)) : 1;
  const float left = source.x / width, right = source.right() / width;
  const float top = source.y / height, bottom = source.top() / height;
  static constexpr int indices[]{0, 1, 2, 0, 2, 3};
  const Vertex vertices[]{{corners[0], {left, top}, color},
                          {corners[1], {right, top}, color},
                          {corners[2], {right, bottom}, color},
                          {corners[3], {left, bottom}, color}};
  triangles(texture, vertices, indices, grey, light);
}

void Canvas::pushClip(Rect pixels) {
  if (!clips_.empty()) {
    const Rect outer = clips_.back();
    const float left = std::max(outer.x, pixels.x), top = std::max(outer.y, pixels.y);
    // Clips that do not meet give a size of 0 instead of a negative one: within 0 to 100, a clip
    // from 80 to 150 leaves 20, and one from 150 to 200 leaves nothing.
    pixels = {left, top, std::max(std::min(outer.right(), pixels.right()) - left, 0.0f),
              std::max(std::min(outer.top(), pixels.top()) - top, 0.0f)};
  }
  clips_.push_back(pixels);
  applyClip();
}

void Canvas::popClip() {
  if (clips_.empty()) return;
  clips_.pop_back();
  applyClip();
}

void Canvas::applyClip() {
  visible_ = clips_.empty() ? Rect{0, 0, static_cast<float>(width()), static_cast<float>(height())}
                            : clips_.back();
  const SDL_Rect clip = whole(visible_);
  if (painter_) {
    painter_->clip({clip.x, clip.y, clip.x + clip.w, clip.y + clip.h});
  } else {
    // SDL takes null as no clipping at all, while the painter is given the whole canvas as its
    // clip.
    SDL_RenderSetClipRect(renderer_, clips_.empty() ? nullptr : &clip);
  }
}

bool Canvas::outside(std::span<const Vertex> vertices) const {
  // True only if all points lie beyond the same side. A large triangle around the canvas has
  // points on different sides and is kept; an empty list counts as outside.
  bool left = true, right = true, above = true, below = true;
  for (const Vertex& v : vertices) {
    left &= v.point.x < visible_.x;
    right &= v.point.x > visible_.right();
    above &= v.point.y < visible_.y;
    below &= v.point.y > visible_.top();
  }
  return left || right || above || below;
}
