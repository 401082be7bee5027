/*
 * Turns parts of a widget's picture into coloured triangles on the canvas. The constructor
 * projects the node's axes, then walks up through the panels to gather their fading and their clip
 * windows. Callers add rectangles, or corners and triangles, whose colours already hold that
 * fading, and paint() hands them all over in one call.
 */
#include "engine/widgets/Brush.h"

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/Widget.h"

namespace {

// The upright box around the points, so a turned widget is measured by its outer extent.
Rect around(std::initializer_list<Vec2> points) {
  Bounds bounds;
  for (const Vec2 point : points) bounds.add(point);
  return {bounds.min.x, bounds.min.y, bounds.size().x, bounds.size().y};
}

bool apart(const Rect& a, const Rect& b) {
  // Rectangles that only touch count as apart.
  return a.right() <= b.x || b.right() <= a.x || a.top() <= b.y || b.top() <= a.y;
}

// From 0 at the edge to 1 where the soft part ends.
float ramp(float depth, float softness) {
  // Depth 3 with softness 12 gives 0.25; a negative depth, outside the edge, gives 0. Without
  // softness it is 1 even outside, since the canvas clip does the cutting there.
  return softness > 0 ? num::clamp(depth / softness, 0.0f, 1.0f) : 1;
}

}  // namespace

Brush::Brush(const Widget& widget, Canvas& canvas, const Camera& camera)
    : canvas_(canvas), color_(widget.color), grey_(widget.grey), light_(widget.brightness) {
  const Mat4& toWorld = widget.node().toWorld();
  origin_ = camera.toCanvas(toWorld.point({}));
  right_ = camera.toCanvas(toWorld.point({1, 0})) - origin_;
  up_ = camera.toCanvas(toWorld.point({0, 1})) - origin_;
  // Needs the three vectors above, as it calls toCanvas(), and must run before seen_ is settled,
  // as it lowers the alpha.
  lookThrough(widget, camera);
  const bool folded = right_ == Vec2() || up_ == Vec2();  // letters keep their height and width
  seen_ = seen_ && color_.a > 0 && !folded;
}

void Brush::lookThrough(const Widget& widget, const Camera& camera) {
  const Rect own = widget.localRect();
  const Rect pixels = around({toCanvas({own.x, own.y}), toCanvas({own.right(), own.y}),
                              toCanvas({own.x, own.top()}), toCanvas({own.right(), own.top()})});
  for (const Node* at = &widget.node(); at; at = at->parent()) {
    const Panel* panel = at->get<Panel>();
    if (!panel) continue;
    // Panels multiply: two at 0.5 leave 0.25. One that is switched off hides everything below it.
    color_.a *= panel->enabled() ? panel->alpha : 0;
    const auto* clip = dynamic_cast<const ClipPanel*>(panel);
    // A clip panel without a size still fades but cuts nothing off.
    if (!clip || clip->clipSize.x <= 0 || clip->clipSize.y <= 0) continue;
    const Vec2 half = clip->clipSize / 2, middle = clip->clipCenter;
    const auto place = [&](Vec2 local) { return camera.toCanvas(at->toWorld(local)); };
    const Window window{around({place(middle - half), place(middle + half)}),
                        {(place({clip->softness.x, 0}) - place({})).length(),
                         (place({0, clip->softness.y}) - place({})).length()}};
    canvas_.pushClip(window.pixels);
    // The canvas cuts at the hard edge; soft windows are also kept for colorAt() and cuts().
    if (window.softness != Vec2()) soft_.push_back(window);
    if (apart(window.pixels, pixels)) seen_ = false;
  }
}

float Brush::Window::shareAt(Vec2 p) const {
  return ramp(std::min(p.x - pixels.x, pixels.right() - p.x), softness.x) *
         ramp(std::min(p.y - pixels.y, pixels.top() - p.y), softness.y);
}

Color Brush::colorAt(Vec2 canvasPoint, Color color) const {
  color.a *= color_.a;
  for (const Window& window : soft_) color.a *= window.shareAt(canvasPoint);
  return color;
}

Color Brush::lit(Color color) const {
  const float factor = 1 + light_;
  return {color.r * factor, color.g * factor, color.b * factor, color.a};
}

// Returns the index that triangle() expects. The texture size is held at 1 or more to avoid
// dividing by zero.
int Brush::corner(const Texture& texture, Vec2 source, Vec2 place) {
  const Vec2 point = toCanvas(place);
  vertices_.push_back({point,
                       {source.x / static_cast<float>(std::max(texture.width, 1)),
                        source.y / static_cast<float>(std::max(texture.height, 1))},
                       colorAt(point)});
  return static_cast<int>(vertices_.size()) - 1;
}

// Where a soft edge begins or ends between two places on an axis, with those places themselves.
std::vector<float> Brush::cuts(float from, float to, float Vec2::*axis) const {
  std::vector<float> places{from};
  const float start = origin_.*axis, step = (axis == &Vec2::x ? right_ : up_).*axis;
  for (const Window& window : soft_) {
    const Vec2 low{window.pixels.x, window.pixels.y};
    const Vec2 high{window.pixels.right(), window.pixels.top()};
    for (const float edge : {low.*axis, low.*axis + window.softness.*axis,
                             high.*axis - window.softness.*axis, high.*axis}) {
      // Undoes toCanvas() on one axis: with start 100 and step 2, an edge at 140 lies at place 20.
      // A step of 0 yields from, which the next test drops.
      const float place = step != 0 ? (edge - start) / step : from;
      if (place > from && place < to) places.push_back(place);
    }
  }
  places.push_back(to);
  std::ranges::sort(places);
  return places;
}

void Brush::rectangle(const Texture& texture, Rect source, Rect place) {
  if (place.width <= 0 || place.height <= 0) return;
  // Alpha is worked out only at corners, so there must be corners wherever a soft edge begins or
  // ends; four corners alone could miss a fade in the middle.
  const std::vector<float> xs = cuts(place.x, place.right(), &Vec2::x);
  const std::vector<float> ys = cuts(place.y, place.top(), &Vec2::y);
  // Earlier parts may have left vertices, so the indices of this grid start behind them.
  const int first = static_cast<int>(vertices_.size()), width = static_cast<int>(xs.size());
  for (const float y : ys) {
    for (const float x : xs) {
      // Places have y up but the source counts down from its top, so the top of the place takes
      // source.y.
      corner(texture,
             {source.x + (x - place.x) / place.width * source.width,
              source.y + (place.top() - y) / place.height * source.height},
             {x, y});
    }
  }
  for (int row = 0; row + 1 < static_cast<int>(ys.size()); ++row) {
    for (int column = 0; column + 1 < width; ++column) {
      // With 4 columns, row 1 and column 2 give first + 6, and the opposite corner is first + 11.
      const int at = first + row * width + column;
      triangle(at, at + 1, at + width + 1);
      triangle(at, at + width + 1, at + width);
    }
  }
}

void Brush::paint(const Texture& texture) {
  canvas_.triangles(&texture, vertices_, indices_, grey_, light_);
}
