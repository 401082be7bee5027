#include "ui/texts_and_pictures/UIRotateObject.h"

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"

DESCRIBE(UIRotateObject, Component) {
  PARTS(target, scale);
  HANDLERS(OnDrag);
}

// A flat picture stays: turned, it would be seen from its edge.
void UIRotateObject::OnDrag(Vec2 delta) {
  if (!target || target->firstBelow<Sprite2D>(true)) return;
  target->localAngles(target->localAngles() - scale * delta.x);
}
