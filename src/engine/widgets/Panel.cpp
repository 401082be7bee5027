/*
 * Decides what can be seen below a panel and how content lies in its window. shows() walks up from
 * a node and asks the panels on the way, while ClipPanel answers from its own window.
 */
#include "engine/widgets/Panel.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

DESCRIBE(Panel, Component) { FIELDS(alpha); }
DESCRIBE(ClipPanel, Panel) { FIELDS(clipCenter, clipSize, softness); }

bool Panel::shows(const Node& node, Vec3 world) {
  for (const Node* at = &node; at; at = at->parent()) {
    const Panel* panel = at->get<Panel>();
    if (panel && !(panel->enabled() && panel->inside(world))) return false;
  }
  return true;
}

bool ClipPanel::inside(Vec3 world) const {
  // One side of 0 is enough to let everything through, though window() fills in the screen side by
  // side.
  if (clipSize.x <= 0 || clipSize.y <= 0) return true;
  const Vec2 away = node().toLocal(world).xy() - clipCenter;
  return std::fabs(away.x) <= clipSize.x / 2 && std::fabs(away.y) <= clipSize.y / 2;
}

Rect ClipPanel::window() const {
  Vec2 size = clipSize;
  if (const auto* root = node().nearestAbove<UiRoot>()) {
    if (size.x == 0) size.x = root->size().x;
    if (size.y == 0) size.y = root->size().y;
  }
  return {clipCenter.x - size.x / 2, clipCenter.y - size.y / 2, size.x, size.y};
}

Vec3 ClipPanel::wayInside(const Bounds& content) const {
  if (content.empty) return {};
  const auto way = [](float low, float high, float from, float to) {
    // What is longer than the window may stick out by this much. Content from -250 to 50 in a
    // window from 0 to 100 has a surplus of 200 and must move by 50.
    const float surplus = std::max((high - low) - (to - from), 0.0f);
    return std::max(from - surplus - low, 0.0f) - std::max(high - to - surplus, 0.0f);
  };
  const Rect view = window();
  return {way(content.min.x, content.max.x, view.x + softness.x, view.right() - softness.x),
          way(content.min.y, content.max.y, view.y + softness.y, view.top() - softness.y)};
}

bool ClipPanel::widgetsChanged() const {
  // A second question in the same frame gets the first answer; measuring again would compare the
  // box with itself.
  if (std::exchange(measuredAt_, Clock::realNow()) == Clock::realNow()) return changed_;
  const Bounds now = Widget::boundsBelow(node());
  changed_ = now.empty != measured_.empty || now.min != measured_.min || now.max != measured_.max;
  measured_ = now;
  return changed_;
}
