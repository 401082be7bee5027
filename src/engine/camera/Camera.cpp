/*
 * Maps between world and pixels and paints the drawables that a camera shows. The mappings combine
 * a View, built from the node's matrix and the shift, with the viewport in pixels of the target or
 * display. Enabled cameras stand in one shared list; all sorts them by depth, and main and drawing
 * choose from its result.
 */
#include "engine/camera/Camera.h"

#include "engine/draw/Display.h"
#include "engine/draw/Drawable.h"
#include "engine/draw/PictureTarget.h"
#include "engine/object/Node.h"

DESCRIBE_ENUM(Camera::Clear) { MEMBERS(Color, Nothing); }
DESCRIBE(Camera, Component) {
  FIELDS(size, nearPlane, farPlane, viewport, layerMask, background, clear, depth, target, shift);
}

namespace {

Static<std::vector<Ref<Camera>>> cameras_;

// The view as unit directions. The node's scale counts for its children only.
struct View {
  Vec3 right, up, forward, origin;

  // The first three columns of the matrix are the axes and the fourth is the place. The shift is
  // added along the turned axes, so it moves the picture sideways whichever way the camera looks.
  View(const Mat4& m, Vec2 shift)
      : right(Vec3(m.m[0][0], m.m[1][0], m.m[2][0]).unit()),
        up(Vec3(m.m[0][1], m.m[1][1], m.m[2][1]).unit()),
        forward(Vec3(m.m[0][2], m.m[1][2], m.m[2][2]).unit()),
        origin(Vec3(m.m[0][3], m.m[1][3], m.m[2][3]) + right * shift.x + up * shift.y) {}
};

}  // namespace

void Camera::onEnable() { cameras_->push_back(this); }
void Camera::onDisable() { std::erase(*cameras_, Ref<Camera>(this)); }

Rect Camera::pixels() const {
  const Vec2 whole =
      target ? Vec2{static_cast<float>(target->width()), static_cast<float>(target->height())}
             : Display::size();
  return {viewport.x * whole.x, viewport.y * whole.y, viewport.width * whole.x,
          viewport.height * whole.y};
}

float Camera::aspect() const {
  const Rect area = pixels();
  return area.height > 0 ? area.width / area.height : 1;
}

Vec3 Camera::toScreen(Vec3 world) const {
  const View view(node().toWorld(), shift);
  const Rect area = pixels();
  const Vec3 away = world - view.origin;
  // Pixels for one world unit. With 600 pixels of height and a size of 5 that is 60, so a point 2
  // units to the right lands 120 pixels right of the middle.
  const float scale = area.height / 2 / size;
  const Vec2 middle = area.center();
  return {middle.x + Vec3::dot(away, view.right) * scale,
          middle.y + Vec3::dot(away, view.up) * scale, Vec3::dot(away, view.forward)};
}

Vec3 Camera::toWorld(Vec3 screen) const {
  const View view(node().toWorld(), shift);
  const Rect area = pixels();
  // The inverse of the scale in toScreen; an area without height gives 0 instead of a division by
  // zero.
  const float scale = area.height > 0 ? size * 2 / area.height : 0;
  const Vec2 away = (screen.xy() - area.center()) * scale;
  return view.origin + view.right * away.x + view.up * away.y + view.forward * screen.z;
}

// A finger that rests on the screen stays on its place while the picture shakes.
Ray Camera::ray(Vec2 screen) const {
  const View view(node().toWorld(), shift);
  // toWorld counts from the shifted origin, so the same shift is taken off again.
  const Vec3 shaken = view.right * shift.x + view.up * shift.y;
  return {toWorld({screen.x, screen.y, nearPlane}) - shaken, view.forward};
}

float Camera::distance(Vec3 world) const {
  constexpr float steps = 16384;  // of a world unit
  const float exact = Vec3::dot(world - node().position(), node().forward());
  // Rounding to a grid lets draw compare distances for equality: 10.00001 and 10 both become 10,
  // and depth decides. A tolerance within the comparison would not give a consistent order for
  // sorting.
  return std::floor(exact * steps + 0.5f) / steps;
}

Vec2 Camera::toCanvas(Vec3 world) const {
  const Vec3 screen = toScreen(world);
  const float height = target ? static_cast<float>(target->height()) : Display::size().y;
  return {screen.x, height - screen.y};
}

// The shift is not taken over, so a shake of the other camera does not carry across.
void Camera::copySettings(const Camera& other) {
  size = other.size;
  nearPlane = other.nearPlane;
  farPlane = other.farPlane;
  viewport = other.viewport;
  layerMask = other.layerMask;
  background = other.background;
  clear = other.clear;
  depth = other.depth;
  node().position(other.node().position());
  node().rotation(other.node().rotation());
}

void Camera::drawOnce() {
  if (target) target->draw({this});
}

void Camera::draw(Canvas& canvas, const std::vector<Drawable*>& drawables) const {
  struct Item {
    float distance;
    int depth;
    Drawable* drawable;
  };
  std::vector<Item> items;
  for (Drawable* drawable : drawables) {
    if (shows(drawable->node().layer))
      items.push_back({drawable->distance(*this), drawable->depth, drawable});
  }
  // The farthest come first, so that nearer ones paint over them. At equal distance the lower
  // depth comes first, and full ties keep the order of the given list.
  std::ranges::stable_sort(items, [](const Item& a, const Item& b) {
    return a.distance != b.distance ? a.distance > b.distance : a.depth < b.depth;
  });

  const Rect area = pixels();
  // Remembered so that clips which a drawable leaves open, perhaps by throwing, are popped before
  // the next one draws.
  const int clips = canvas.clips();
  // The canvas counts from the top: on a canvas 720 high, an area from 0 to 360 starts at y = 360.
  canvas.pushClip(
      {area.x, static_cast<float>(canvas.height()) - area.top(), area.width, area.height});
  if (clear == Clear::Color) canvas.clear(background);
  for (const Item& item : items) {
    try {
      item.drawable->draw(canvas, *this);
    } catch (...) {
      Log::exception("drawing " + item.drawable->node().path());
    }
    while (canvas.clips() > clips + 1) canvas.popClip();
  }
  canvas.popClip();
}

std::vector<Camera*> Camera::all() {
  std::vector<Camera*> found;
  for (const Ref<Camera>& one : *cameras_) {
    if (one) found.push_back(one);
  }
  // Cameras of equal depth stay in the order in which they were enabled.
  std::ranges::stable_sort(found, {}, &Camera::depth);
  return found;
}

Camera* Camera::main() {
  for (Camera* camera : all()) {
    if (camera->node().tag == "MainCamera") return camera;
  }
  return nullptr;
}

Camera* Camera::drawing(int layer) {
  Camera* front = nullptr;
  for (Camera* camera : all()) {
    // The list is in draw order, so the last match is the one painted on top.
    if (camera->shows(layer)) front = camera;
  }
  return front;
}
