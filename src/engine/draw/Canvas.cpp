#include "engine/draw/Canvas.h"

#include <SDL.h>

#include <span>

#include "engine/draw/TextureCopies.h"

namespace {

SDL_Color stored(Color color) {
  const auto part = [](float value) {
    return static_cast<Uint8>(num::clamp(value, 0.0f, 1.0f) * 255 + 0.5f);
  };
  return {part(color.r), part(color.g), part(color.b), part(color.a)};
}

float area(Vec2 a, Vec2 b, Vec2 c) {
  return std::fabs((b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y));
}

// How often a texture is to be halved so that about one of its pixels meets one on the screen.
int halvingsFor(const Texture& texture, const Vertex& a, const Vertex& b, const Vertex& c) {
  const float source = area(a.texture, b.texture, c.texture) * static_cast<float>(texture.width) *
                       static_cast<float>(texture.height);
  float shown = std::max(area(a.point, b.point, c.point), 1.0f);
  int halvings = 0;
  for (; source > shown * 3 && std::min(texture.width, texture.height) >> (halvings + 1) > 0;
       shown *= 4) {
    ++halvings;
  }
  return halvings;
}

// Moves a corner of a rectangle into what can be seen, with its place on the texture.
void crop(SDL_Vertex& corner, SDL_FPoint low, SDL_FPoint high, SDL_FPoint from, SDL_FPoint to,
          Rect visible) {
  SDL_FPoint& at = corner.position;
  at = {num::clamp(at.x, visible.x, visible.right()), num::clamp(at.y, visible.y, visible.top())};
  corner.tex_coord = {from.x + (to.x - from.x) * (at.x - low.x) / (high.x - low.x),
                      from.y + (to.y - from.y) * (at.y - low.y) / (high.y - low.y)};
}

// Without a window a rectangle is copied four times as fast as its two triangles are filled, but it
// is taken for one only when they meet between the top left and the bottom right and its sides are
// exactly upright and level. They are put on whole pixels, or there would be gaps to its
// neighbours. A copy takes whole pixels of the texture and loses what shows less than one, so small
// sources and rectangles that are cut off stay triangles, which meet the other way.
void straighten(std::vector<SDL_Vertex>& vertices, std::vector<int>& indices, Rect visible,
                const Texture* texture) {
  constexpr float nearly = 0.01f;  // pixels
  // Triangles of that size that are cut off would be filled from beyond their texture.
  constexpr float large = 400 * 400;  // pixels
  for (std::size_t i = 0; i + 6 <= indices.size(); i += 6) {
    const std::span<int, 6> pair(indices.data() + i, 6);
    SDL_FPoint low = vertices[pair[0]].position, high = low;
    for (const int index : pair) {
      const SDL_FPoint at = vertices[index].position;
      low = {std::min(low.x, at.x), std::min(low.y, at.y)};
      high = {std::max(high.x, at.x), std::max(high.y, at.y)};
    }
    int corners[4] = {-1, -1, -1, -1};  // top left, top right, bottom left, bottom right
    bool upright = true;
    for (const int index : pair) {
      const SDL_FPoint at = vertices[index].position;
      const bool right = high.x - at.x < nearly, bottom = high.y - at.y < nearly;
      upright &= (right || at.x - low.x < nearly) && (bottom || at.y - low.y < nearly);
      int& corner = corners[(right ? 1 : 0) + (bottom ? 2 : 0)];
      upright &= corner < 0 || corner == index;
      corner = index;
    }
    if (!upright || std::ranges::find(corners, -1) != std::end(corners)) continue;
    low = {std::floor(low.x + 0.5f), std::floor(low.y + 0.5f)};
    high = {std::floor(high.x + 0.5f), std::floor(high.y + 0.5f)};
    for (int corner = 0; corner < 4; ++corner) {
      vertices[corners[corner]].position = {corner % 2 == 0 ? low.x : high.x,
                                            corner < 2 ? low.y : high.y};
    }
    const auto [topLeft, topRight, bottomLeft, bottomRight] = corners;
    const SDL_FPoint from = vertices[topLeft].tex_coord, to = vertices[bottomRight].tex_coord;
    const bool small =
        texture && (std::fabs(to.x - from.x) * static_cast<float>(texture->width) < 1 ||
                    std::fabs(to.y - from.y) * static_cast<float>(texture->height) < 1);
    bool cut = low.x < visible.x || low.y < visible.y || high.x > visible.right() ||
               high.y > visible.top();
    if (cut && indices.size() == 6 && (high.x - low.x) * (high.y - low.y) > large) {
      for (const int index : corners) crop(vertices[index], low, high, from, to, visible);
      cut = false;
    }
    std::ranges::copy(
        small || cut ? std::array{topLeft, topRight, bottomLeft, topRight, bottomRight, bottomLeft}
                     : std::array{topLeft, topRight, bottomRight, topLeft, bottomRight, bottomLeft},
        pair.begin());
  }
}

SDL_Rect whole(Rect rect) {
  const int left = num::toInt(std::floor(rect.x + 0.5f)),
            top = num::toInt(std::floor(rect.y + 0.5f));
  return {left, top, num::toInt(std::floor(rect.right() + 0.5f)) - left,
          num::toInt(std::floor(rect.top() + 0.5f)) - top};
}

}  // namespace

Color greyed(Color color, float amount) {
  if (amount <= 0) return color;
  const float light = color.r * 0.3f + color.g * 0.59f + color.b * 0.11f;
  return Color::lerp(color, {light, light, light, color.a}, amount);
}

Canvas::Canvas(SDL_Renderer* renderer) : renderer_(renderer) {
  SDL_RendererInfo info;
  software_ = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_SOFTWARE);
  applyClip();
}

int Canvas::width() const {
  int width = 0;
  SDL_GetRendererOutputSize(renderer_, &width, nullptr);
  return width;
}

int Canvas::height() const {
  int height = 0;
  SDL_GetRendererOutputSize(renderer_, nullptr, &height);
  return height;
}

void Canvas::clear(Color color) {
  const SDL_Color c = stored(color);
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_NONE);
  SDL_SetRenderDrawColor(renderer_, c.r, c.g, c.b, c.a);
  SDL_RenderFillRect(renderer_, nullptr);  // within the clip
}

void Canvas::triangles(const Texture* texture, const std::vector<Vertex>& vertices,
                       const std::vector<int>& indices, float grey, float light) {
  if (indices.size() < 3 || outside(vertices)) return;
  const auto known = [&](int i) { return i >= 0 && i < static_cast<int>(vertices.size()); };
  if (!std::ranges::all_of(indices, known))
    throw std::out_of_range("a triangle has a corner that is not among the points given");
  SDL_Texture* copy = nullptr;
  if (texture) {
    const int halvings =
        halvingsFor(*texture, vertices[indices[0]], vertices[indices[1]], vertices[indices[2]]);
    copy = TextureCopies::get(renderer_, *texture, halvings, grey);
    if (!copy) return;
  }
  std::vector<SDL_Vertex> converted;
  converted.reserve(vertices.size());
  for (const Vertex& v : vertices) {
    converted.push_back(
        {{v.point.x, v.point.y}, stored(greyed(v.color, grey)), {v.texture.x, v.texture.y}});
  }
  std::vector<int> order = indices;
  if (software_) straighten(converted, order, visible_, texture);
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_BLEND);
  const auto draw = [&] {
    SDL_RenderGeometry(renderer_, copy, converted.data(), static_cast<int>(converted.size()),
                       order.data(), static_cast<int>(order.size()));
  };
  draw();
  if (light <= 0) return;
  for (SDL_Vertex& v : converted) {
    v.color.a = static_cast<Uint8>(static_cast<float>(v.color.a) * std::min(light, 1.0f));
  }
  SDL_SetRenderDrawBlendMode(renderer_, SDL_BLENDMODE_ADD);
  if (copy) SDL_SetTextureBlendMode(copy, SDL_BLENDMODE_ADD);
  draw();
  if (copy) SDL_SetTextureBlendMode(copy, SDL_BLENDMODE_BLEND);
}

void Canvas::quad(const Texture* texture, Rect source, const std::array<Vec2, 4>& corners,
                  Color color, float grey, float light) {
  if (color.a <= 0) return;
  const float width = texture ? static_cast<float>(std::max(texture->width, 1)) : 1;
  const float height = texture ? static_cast<float>(std::max(texture->height, 1)) : 1;
  const float left = source.x / width, right = source.right() / width;
  const float top = source.y / height, bottom = source.top() / height;
  static const std::vector<int> indices{0, 1, 2, 0, 2, 3};
  triangles(texture,
            {{corners[0], {left, top}, color},
             {corners[1], {right, top}, color},
             {corners[2], {right, bottom}, color},
             {corners[3], {left, bottom}, color}},
            indices, grey, light);
}

void Canvas::pushClip(Rect pixels) {
  if (!clips_.empty()) {
    const Rect outer = clips_.back();
    const float left = std::max(outer.x, pixels.x), top = std::max(outer.y, pixels.y);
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
  visible_ = {0, 0, static_cast<float>(width()), static_cast<float>(height())};
  if (clips_.empty()) {
    SDL_RenderSetClipRect(renderer_, nullptr);
    return;
  }
  visible_ = clips_.back();
  const SDL_Rect clip = whole(visible_);
  SDL_RenderSetClipRect(renderer_, &clip);
}

bool Canvas::outside(const std::vector<Vertex>& vertices) const {
  bool left = true, right = true, above = true, below = true;
  for (const Vertex& v : vertices) {
    left &= v.point.x < visible_.x;
    right &= v.point.x > visible_.right();
    above &= v.point.y < visible_.y;
    below &= v.point.y > visible_.top();
  }
  return left || right || above || below;
}

Ref<Texture> Canvas::read(Rect pixels) const {
  const SDL_Rect part = whole(pixels);
  const Ref<Texture> made = Texture::create("drawn", part.w, part.h);
  if (made->pixels.empty()) return made;
  if (SDL_RenderReadPixels(renderer_, &part, SDL_PIXELFORMAT_RGBA32, made->pixels.data(),
                           4 * part.w) != 0) {
    Log::error("the drawn picture cannot be read back: {}", SDL_GetError());
  }
  return made;
}
