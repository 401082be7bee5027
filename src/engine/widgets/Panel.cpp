#include "engine/widgets/Panel.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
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
  if (clipSize.x <= 0 || clipSize.y <= 0) return true;
  const Vec2 away = node().toLocal(world).xy() - clipCenter;
  return std::fabs(away.x) <= clipSize.x / 2 && std::fabs(away.y) <= clipSize.y / 2;
}

bool ClipPanel::widgetsChanged() const {
  if (std::exchange(measuredAt_, Clock::realNow()) == Clock::realNow()) return changed_;
  const Bounds now = Widget::boundsBelow(node());
  changed_ = now.empty != measured_.empty || now.min != measured_.min || now.max != measured_.max;
  measured_ = now;
  return changed_;
}
