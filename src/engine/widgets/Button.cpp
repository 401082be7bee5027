/*
 * Passes clicks, presses and drags on to handlers named in templates or to delegates set by code,
 * and shifts a node while it is pressed.
 */
#include "engine/widgets/Button.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(HandlerLink) { FIELDS(target, handler); }
DESCRIBE(Button, Component) {
  PARTS(click);
  HANDLERS(OnClick);
}
DESCRIBE(PressOffset, Component) {
  FIELDS(offset, light);
  HANDLERS(OnPress);
}
DESCRIBE(ClickListener, Component) {
  FIELDS(click, press, drag, drop);
  HANDLERS(OnClick, OnPress, OnDrag, OnDrop);
}

void HandlerLink::call(const Value& argument) const {
  const Ref<Component> bound = target;  // the handler may change the link
  // An unbound link ends quietly here; only a bound component that lacks the handler reaches the
  // log.
  if (!bound || handler.empty() || bound->call(handler, argument)) return;
  Log::error("{} of {} has no handler {}", bound->type().name, bound->node().path(), handler);
}

void Button::OnClick() {
  if (enabled()) click.call(instanceOf(&node()));
}

void PressOffset::OnPress(bool down) {
  // A second press is ignored while shifted, or rest_ would take the shifted place. From (10, 10)
  // the default offset leads to (12, 8).
  if (down && enabled() && !shifted_) {
    rest_ = node().localPosition();
    shifted_ = *rest_ + offset;
    node().localPosition(*shifted_);
    for (Image* picture : node().allBelow<Image>()) picture->brightness += light;
  } else if (!down && shifted_) {
    // Whoever has placed the node elsewhere meanwhile is right.
    if (node().localPosition() == *shifted_) node().localPosition(*rest_);
    shifted_.reset();
    for (Image* picture : node().allBelow<Image>(true)) {
      // Brightness may have been lowered meanwhile, so it stops at 0.
      picture->brightness = std::max(picture->brightness - light, 0.0f);
    }
  }
}

// Ends a press under way, so the node does not stay shifted and lit.
void PressOffset::onDisable() { OnPress(false); }

ClickListener& ClickListener::of(Node& node) { return *node.getOrAdd<ClickListener>(); }

void ClickListener::OnClick() { click(&node()); }
void ClickListener::OnPress(bool down) { press(&node(), down); }
void ClickListener::OnDrag(Vec2 pixels) { drag(&node(), pixels); }
void ClickListener::OnDrop(Node* dropped) { drop(&node(), dropped); }
