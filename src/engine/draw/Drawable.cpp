/*
 * Gathers what can be drawn in this frame by walking the node trees from their roots, parents
 * before their children.
 */
#include "engine/draw/Drawable.h"

#include "engine/camera/Camera.h"
#include "engine/object/World.h"

DESCRIBE(Drawable, Component) { FIELDS(shown, depth); }

float Drawable::distance(const Camera& camera) const { return camera.distance(node().position()); }

namespace {
void collect(const Node& node, std::vector<Drawable*>& found) {
  // Ends the walk for the whole branch, so nothing below an inactive node is looked at.
  if (!node.activeInScene()) return;
  for (Component* component : node.components()) {
    auto* const drawable = dynamic_cast<Drawable*>(component);
    if (drawable && drawable->shown && drawable->running()) found.push_back(drawable);
  }
  for (int i = 0; i < node.childCount(); ++i) collect(*node.child(i), found);
}
}  // namespace

std::vector<Drawable*> Drawable::all() {
  std::vector<Drawable*> found;
  collect(World::get().sceneRoot(), found);
  // The kept nodes come after those of the scene in the list.
  collect(World::get().keptRoot(), found);
  return found;
}
